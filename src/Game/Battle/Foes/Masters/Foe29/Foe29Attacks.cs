namespace Game.Battle;

/// <summary>The sergeant's noose comes down on the hero's place. The foe's own strikes hurt nobody.</summary>
public sealed class Foe29Attack1 : FoeFixedAttack
{
    public new OneBulletConfig config => (OneBulletConfig)base.config;

    public override void runPrepareAction()
    {
        base.runPrepareAction();
        Shots.Put(config.bulletConfig!, Shots.TargetFoot, noose => noose.attackRate = config.bulletConfig!.attackRate);
    }

    public override void eventAtkTrigger() => enemyData.addCooldownIndex();
}

/// <summary>
/// A member of the sergeant's queue lays a noose with each wind-up, on a line from the head of the queue towards the hero.
/// </summary>
public sealed class Foe29Attack2 : FoeFixedAttack
{
    private Vector2 _startPos;
    private int _direction;

    public new ShotSeriesConfig config => (ShotSeriesConfig)base.config;

    protected override bool WindsUpAgain => true;

    public override void prepare()
    {
        _atkCount = config.bulletCount.getRandomOne();
        (_startPos, _direction) = Shots.FrontOfCompany();
        base.prepare();
    }

    public override void runPrepareAction()
    {
        var turn = enemyData.atkSkillObj.atkIndex is not IC.NotFound and var ordered ? ordered : _currentCount;
        WindUpFor(config.prepareTimes.Cycled(turn));
        var place = config.pos.Count == 0 ? Shots.TargetFoot : _startPos + config.pos.Cycled(_currentCount) * new Vector2(_direction, 1);
        Shots.Put(config.bulletConfig.getRandomOne()!, place, noose => noose.warningTime = Capped(config.warningTimes.Cycled(turn)));
    }

    public override void eventAtkTrigger() => enemyData.addCooldownIndex();
}
