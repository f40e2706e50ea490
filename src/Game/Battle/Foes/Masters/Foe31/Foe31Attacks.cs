namespace Game.Battle;

/// <summary>The hostess appears, summons guests, and vanishes to the other side of the hero.</summary>
public sealed class Foe31Attack1 : Foe31BaseInvitation
{
    public override bool IsHarmful => false;

    public override void runPrepareAction()
    {
        base.runPrepareAction();
        Invite(config.summon);
    }

    public override void runStayOverAction() => Perform(SlipAway());

    private IEnumerable<AttackStep> SlipAway()
    {
        yield return Blink.Vanish();
        LeavePhase();
        Blink.MoveTo(Shots.TargetFoot - new Vector2(Shots.Side * config.range, 0));
        yield return Blink.Appear();
        status = FoeAttackStatus.Over;
    }
}

/// <summary>
/// The hostess summons a first group of guests, and a second when the time of the first is up. Then she waits for the second.
/// </summary>
public sealed class Foe31Attack2 : Foe31BaseInvitation
{
    private AttackRoutine? evening;

    public new Foe31Attack2Config config => (Foe31Attack2Config)base.config;

    public override bool IsHarmful => false;

    public override void runPrepareAction()
    {
        base.runPrepareAction();
        evening = Perform(Parties());
    }

    public override void runStayOverAction() => enemy.playHoldAnime();

    public override void updateStayOverAction(float dt)
    {
        if (evening is not { IsRunning: true })
            status = FoeAttackStatus.Over;
    }

    private IEnumerable<AttackStep> Parties()
    {
        foreach (var guests in (FoeSummonConfig?[])[config.summon, config.summon1])
        {
            if (Invite(guests) is { } party)
                yield return AttackStep.Until(() => party.status == FoeSummonStatus.Over, float.MaxValue);
        }
    }
}

/// <summary>
/// Each strike of the hostess summons guests. At the end she comes down on the hero's place herself, and that hurts.
/// </summary>
public sealed class Foe31Attack3 : Foe31BaseInvitation
{
    private bool bringsBill;

    public new Foe31Attack3Config config => (Foe31Attack3Config)base.config;

    public override void DidEnter(State? previous)
    {
        bringsBill = false;
        base.DidEnter(previous);
    }

    public override void runStayOverAction() => Perform(BringBill());

    public override void eventAtkTrigger()
    {
        base.eventAtkTrigger();
        if (bringsBill)
            FoeEffects.Slam(enemy, attackRange);
    }

    public override bool FoeAttackAtkObject_TriggerAttackEvent() =>
        bringsBill ? StrikeWithin(attackRange, config.rangeType) : Invite(config.summon) != null;

    public override void AnimationEvent(AnimationTrack track, AnimationEvent happened)
    {
        base.AnimationEvent(track, happened);
        if (happened.Name == "event.disappear.trigger")
            HideByState(true);
    }

    protected override void TakePlace() => TakeOuterPlace();

    private IEnumerable<AttackStep> BringBill()
    {
        LeavePhase();
        yield return Play("atk2");
        enemy.footCenter = Shots.TargetFoot;
        WarnAhead(config.warningTime1, attackRange);
        yield return config.warningTime1;
        bringsBill = true;
        yield return Play("atk4");
        status = FoeAttackStatus.Over;
    }
}

/// <summary>An attack in which the hostess summons guests. Her own strikes hurt nobody.</summary>
public abstract class Foe31BaseInvitation : FoeEntranceAttack
{
    public override bool canMix => status == FoeAttackStatus.StayOver;

    public override bool FoeAttackAtkObject_TriggerAttackEvent() => true;

    protected FoeSummonObject? Invite(FoeSummonConfig? guests) => guests == null ? null : enemy.addSummonObject(guests, attackTarget);
}
