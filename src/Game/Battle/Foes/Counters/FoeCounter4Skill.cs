/*
 * Adds shots to the base class's queue at each beginMoveEvent, once the skill is armed.
 */
namespace Game.Battle;

/// <summary>The foe leaves shots behind each time that it jumps away.</summary>
public sealed class FoeCounter4Skill : FoeBaseVolleySkill
{
    public FoeCounter4Config config => enemyData.foeConfig.counter4!;

    protected override float Interval => config.interval;

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        Scope.Listen(enemy, it => it.beginMoveEvent += OnBeginMove);
    }

    protected override void Fire(HealthUnit target)
    {
        var offset = config.pos.getRandomOne();
        if (FloatConvert.toCCRandomMINUS11(1) <= 0)
            offset.X = -offset.X;
        // The shot gets no target, although the base class calls Fire only while the foe has an
        // active one. Shots that fall due without one are used up unfired.
        Shoot(config.bulletConfig, enemy.footCenter + offset, null, complete: shot => shot.dots = enemy.MakeDots(config.dot));
    }

    private void OnBeginMove()
    {
        if (Armed)
            currentCount += config.count;
    }
}
