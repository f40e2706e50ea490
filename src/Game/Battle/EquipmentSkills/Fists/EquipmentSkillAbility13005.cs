/*
 * Casts mirrored shadows from a fixed spot while the ability lasts. startWithUnit stores the
 * hero's place once; enableUpdate adds up frame time and sends out a pair at each interval. The
 * index only grows, so each pair stands further out than the last.
 */
namespace Game.Battle;

/// <summary>Pairs of the hero's shadows step outwards from where he stood, and each one strikes once.</summary>
public sealed class EquipmentSkillAbility13005 : EquipmentSkillAbilityByDuration
{
    private const float Interval = 0.3f;
    private const float Step = 2.25f;

    private Vector2 _startVec;
    private float _currentInterval;
    private int _index;
    private int _fixAtkAniIndex;

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        _startVec = hero.footCenter;
    }

    public override void enableUpdate(float dt)
    {
        base.enableUpdate(dt);
        if ((_currentInterval += dt) < Interval)
            return;

        _currentInterval = 0;
        // With an aniMax of 3 the pairs use animations 1, 2, 3, 1 and so on; 0 occurs only before
        // the first pair.
        _fixAtkAniIndex = _fixAtkAniIndex >= hero.aniMax ? 1 : _fixAtkAniIndex + 1;
        CastShadow(-1);
        CastShadow(1);
        _index++;
    }

    /// <summary>
    /// The offsets run 0, 2.25, 4.5: both shadows of the first pair stand on the start point
    /// itself, facing opposite ways.
    /// </summary>
    private void CastShadow(float side) => hero.createMirror(new HealthUnitMirrorParameters
    {
        pos = _startVec + new Vector2(side * _index * Step, 0),
        category = HealthUnitCategory.ShadowOnlyAtk,
        propertyRate = skillIns.instance.attackRateWithoutBullet,
        scaleX = side,
        fixAtkAniIndex = _fixAtkAniIndex,
        needMoveRect = false,
    });
}
