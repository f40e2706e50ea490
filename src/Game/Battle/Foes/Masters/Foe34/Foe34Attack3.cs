namespace Game.Battle;

/// <summary>The juggler throws plates straight ahead, where they spin for a moment, and catches them again.</summary>
public sealed class Foe34Attack3 : Foe34BaseThrow
{
    private const float StrikeTime = 1.3f;

    public override void runAtkAction()
    {
        base.runAtkAction();
        Clock.Start(StrikeTime);
    }

    protected override void createBullet(BulletConfig con, int index) =>
        Throw(con, new LocusData { speed = con.speed, targetRange = MathF.Abs(config.range), radian = Ahead });
}

/// <summary>Each plate flies out to a distance of its own, and circles the juggler there.</summary>
public sealed class Foe34Attack4 : Foe34BaseThrow
{
    public new Foe34Attack4Config config => (Foe34Attack4Config)base.config;

    protected override void createBullet(BulletConfig con, int index) => Throw(
        con, new LocusData { speed = con.speed, targetRange = MathF.Abs(config.circleRange[index]), radian = Ahead },
        plate => plate.duration = con.duration);
}

/// <summary>Plates that come back to the juggler. She waits for them, and the attack ends when she has caught them.</summary>
public abstract class Foe34BaseThrow : FoeEntranceAttack
{
    private const float LongestFlight = 15;

    public new Foe34Attack2Config config => (Foe34Attack2Config)base.config;

    public override bool canMix => status == FoeAttackStatus.StayOver;

    protected bool TargetIsRight => attackTarget?.bodyCenter.X > enemy.bodyCenter.X;

    protected float Ahead => TargetIsRight ? 0 : MathF.PI;

    /// <summary>The juggler catches each plate that comes back, not only the last.</summary>
    protected virtual bool CatchesEach => false;

    /// <summary>Number of plates that have come back.</summary>
    protected int Back => Shots.Made - Shots.Out.Count();

    /// <summary>Her catch can look like a strike, with the same animation events. It throws nothing.</summary>
    private bool IsThrowing => status == FoeAttackStatus.Stay;

    public override void WillExit(State? next, bool disposed)
    {
        if (!disposed)
            Shots.RemoveAll();
        base.WillExit(next, disposed);
    }

    public override void eventAtkTrigger()
    {
        if (!IsThrowing)
            return;

        base.eventAtkTrigger();
        var petals = enemy.parentNode.PutFigure("enemy34", enemy.footCenter, SortingLayer.UnitEffect);
        petals?.scaleX = enemy.direction;
        petals?.runRemoveActionByAnimationAsINode("flower1");
    }

    public override bool FoeAttackAtkObject_TriggerAttackEvent()
    {
        if (!IsThrowing)
            return false;

        foreach (var (index, con) in config.bulletConfig.Index())
            createBullet(con!, index);
        return true;
    }

    public override void runStayOverAction() => Perform(Catch());

    protected abstract void createBullet(BulletConfig con, int index);

    /// <summary>Throws a plate that moves along the ground, but is drawn at the height of the juggler's hand.</summary>
    protected void Throw(BulletConfig con, LocusData way, Action<BulletInstanceData>? fill = null) =>
        Shots.Fly(con, Shots.Hand with { Y = enemy.footCenter.Y }, way, plate =>
        {
            (plate.attackRate, plate.offset) = (con.attackRate, new Vector2(0, Shots.Hand.Y - enemy.footCenter.Y));
            fill?.Invoke(plate);
        });

    private IEnumerable<AttackStep> Catch()
    {
        bool isLost;
        var caught = 0;
        do
        {
            enemy.playAnime("hold2", true);
            yield return AttackStep.Until(ComesBack, LongestFlight);
            isLost = !ComesBack();
            LeavePhase();
            stopHurtMixAnime();
            yield return Play("catch");
            caught = Back;
        }
        while (!isLost && Shots.Out.Any());

        status = FoeAttackStatus.Over;

        bool ComesBack() => !Shots.Out.Any() || CatchesEach && Back > caught;
    }
}
