namespace Game.Battle;

/// <summary>The foe leaps away, marks the ground beside its target, and only comes down there with its strike.</summary>
public class FoeBlinkAttack : FoeBaseBlinkAttack
{
    /// <summary>The animation of a figure that hangs in the air and then drops, so that the player sees who is about to strike.</summary>
    private const string Aloft = "aloft";

    public new FoeBlinkAttackConfig config => (FoeBlinkAttackConfig)base.config;

    public FoeBlinkAttackStatus skillStatus
    {
        get => SkillPhase.Current;
        set => SkillPhase.Current = value;
    }

    private Phases<FoeBlinkAttackStatus> SkillPhase => field ??= new(EnterSkillPhase, Clock);

    public override void Update(float dt)
    {
        base.Update(dt);
        switch (skillStatus)
        {
            case FoeBlinkAttackStatus.Prepare:
                updateBlinkPrepareAction(dt);
                break;
            case FoeBlinkAttackStatus.Stay:
                updateBlinkStayAction(dt);
                break;
            case FoeBlinkAttackStatus.Over:
                updateBlinkOverAction(dt);
                break;
        }
    }

    public override void WillExit(State? next, bool disposed)
    {
        SkillPhase.Reset(FoeBlinkAttackStatus.None);
        base.WillExit(next, disposed);
    }

    /// <summary>A boss that has just got up strikes where it stands, without vanishing.</summary>
    public override void prepare()
    {
        if (canAtkNow)
            base.prepare();
        else
            skillStatus = FoeBlinkAttackStatus.Prepare;
    }

    public virtual void runBlinkPrepareAction()
    {
        HideByState(true);
        Clock.Start(Math.Max(config.disappearTime, enemy.playAnime(config.disappearAni, false)));
    }

    public virtual void updateBlinkPrepareAction(float dt)
    {
        if (Clock.Passed(dt))
            skillStatus = FoeBlinkAttackStatus.Stay;
    }

    public virtual void runBlinkStayAction() => skillStatus = FoeBlinkAttackStatus.Over;

    public virtual void updateBlinkStayAction(float dt) { }

    public virtual void runBlinkOverAction()
    {
        var distances = config.moveDistance;
        if (attackTarget != null)
            enemy.resetPosition(attackTarget, distances.AtOrLast(enemy.otherData.blinkCount), config.type);
        status = FoeAttackStatus.Prepare;
    }

    public virtual void updateBlinkOverAction(float dt) { }

    public override void runPrepareAction()
    {
        if (config.warningTime <= 0)
        {
            status = FoeAttackStatus.Stay;
            return;
        }

        WarnAhead(config.warningTime, attackRange);
        Clock.Start(config.warningTime);
        if (enemy.sa?.state.Has(Aloft) == true)
            Play(Aloft, config.warningTime);
    }

    public override void runAtkAction()
    {
        if (config.rangeType == FoeRangeType.circle)
            enemy.resetDirection();
        enemy.timeScaleRate = 1;
        base.runAtkAction();
    }

    public override bool FoeAttackAtkObject_TriggerAttackEvent()
    {
        var halfHeight = enemyData.atkSkillObj.damageRange / 2;
        return enemy.group == UnitGroup.Npc ? StrikeFoes(halfHeight) : StrikeTarget(halfHeight);
    }

    private void EnterSkillPhase(FoeBlinkAttackStatus phase)
    {
        switch (phase)
        {
            case FoeBlinkAttackStatus.Prepare:
                runBlinkPrepareAction();
                break;
            case FoeBlinkAttackStatus.Stay:
                runBlinkStayAction();
                break;
            case FoeBlinkAttackStatus.Over:
                runBlinkOverAction();
                break;
        }
    }
}

public enum FoeBlinkAttackStatus
{
    None,

    /// <summary>The foe vanishes.</summary>
    Prepare,

    Stay,
    Over,
}
