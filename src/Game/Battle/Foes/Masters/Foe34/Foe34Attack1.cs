namespace Game.Battle;

/// <summary>The juggler appears beside the hero, and swings her canes in numbered strikes.</summary>
public sealed class Foe34Attack1 : FoeEntranceAttack
{
    private const float StrikeInSeries = 0.8f;

    public override float attackRange => base.attackRange + config.speed * config.moveTime;

    protected override bool StrikesWhenSeen => true;

    public override void playAttackAnime()
    {
        var length = enemy.playAnime($"atk{_currentCount}", false);
        Clock.Start(_currentCount < config.count ? StrikeInSeries : length);
    }
}

/// <summary>
/// The juggler sends a fan of plates that bounce between the walls. Then she vanishes, and appears where one of the plates is.
/// </summary>
public sealed class Foe34Attack2 : FoeEntranceAttack
{
    private const float StrikeTime = 1.3f;

    public new Foe34Attack2Config config => (Foe34Attack2Config)base.config;

    public override float attackRange => base.attackRange + config.speed * config.moveTime;

    protected override bool StrikesWhenSeen => true;

    public override void WillExit(State? next, bool disposed)
    {
        if (!disposed)
            Shots.RemoveAll();
        base.WillExit(next, disposed);
    }

    public override void runAtkAction()
    {
        base.runAtkAction();
        Clock.Start(StrikeTime);
    }

    public override void eventAtkTrigger()
    {
        // The plates move along the ground, so that the walls stop them, but are drawn at the height of the juggler's hand.
        var from = Shots.Hand with { Y = enemy.footCenter.Y };
        var lift = Shots.Hand - from;
        var middle = FoeBounce.Slanted(Vector2Convert.radian(from, Shots.TargetFoot));
        foreach (var (index, con) in config.bulletConfig.Index())
        {
            var radian = middle + (index + 1) / 2 * (index % 2 == 1 ? FC.PI_4 : -FC.PI_4);
            Shots.Fly(
                con!, from, new LocusData { speed = con!.speed, radian = radian },
                plate => (plate.attackRate, plate.damageType, plate.count, plate.offset) =
                    (con.attackRate, DamageType.Multiple, int.MaxValue, lift));
        }
    }

    public override void runStayOverAction() => Perform(FollowPlate());

    protected override void TakePlace() => TakePlaceOnMiddleLine(Blink.Distance);

    private IEnumerable<AttackStep> FollowPlate()
    {
        yield return Blink.Vanish(config.moveTime);
        if (Shots.Out.ToList().getRandomOne() is { } plate) // without one she comes back where she vanished
            enemy.footCenter = enemy.getMovePosition(plate.footCenter);
        Shots.RemoveAll();
        yield return Blink.Appear();
        enemy.playHoldAnime();
        status = FoeAttackStatus.Over;
    }
}
