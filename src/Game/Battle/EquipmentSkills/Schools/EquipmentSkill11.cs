/*
 * Sets an effect delay of half a second, then fires two bullets in one go, both starting at the
 * hero's body centre.
 */
namespace Game.Battle;

/// <summary>Second skill of sticks: two sticks fly out, one to each side.</summary>
public class EquipmentSkill11 : EquipmentSkillByOnce
{
    private static readonly Vector2 Aside = new(2, 0);

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        _effectDelay = 0.5f;
    }

    public override void triggerEffect()
    {
        base.triggerEffect();
        // With the body at X 10 the sticks head for 12 and 8, whichever way the hero faces.
        createBullet(hero.bodyCenter + Aside, hero.bodyCenter);
        createBullet(hero.bodyCenter - Aside, hero.bodyCenter);
    }

    public void createBullet(Vector2 point, Vector2 startPoint) => createStickBullet(SkillConfig.bulletConfig!, point, startPoint, point);
}
