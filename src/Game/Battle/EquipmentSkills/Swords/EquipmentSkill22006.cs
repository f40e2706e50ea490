namespace Game.Battle;

/// <summary>A series under one foe. It follows him, and goes on at his last place after he has fallen.</summary>
public class EquipmentSkill22006 : EquipmentSkillByMore
{
    private Unit? _enemy;
    private Vector2 _enemyXY;

    protected virtual IgnoreObject? Search => null;

    public override void triggerEffectStart()
    {
        base.triggerEffectStart();
        _enemy = hero.findNearestTarget(Search);
        _enemyXY = _enemy?.groundCenter ?? hero.groundCenter + new Vector2(hero.scaleX, 0);
    }

    public override void enableUpdate(float dt)
    {
        if (_enemy is { active: true })
            _enemyXY = _enemy.groundCenter;
        else
            _enemy = null;
    }

    public override void triggerEffect() => unitMgr.createHeroBullet(ShotAt(_enemyXY));
}

/// <summary>The same series, which can also pick a foe who cannot be found at the moment.</summary>
public sealed class EquipmentSkill23011 : EquipmentSkill22006
{
    protected override IgnoreObject Search => HiddenToo;
}
