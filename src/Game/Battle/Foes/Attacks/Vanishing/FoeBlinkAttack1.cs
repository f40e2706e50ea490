namespace Game.Battle;

/// <summary>The foe jumps off the field and lands near its target. The landing is the strike.</summary>
[StatusType<FoeBlinkAttack1Status>]
public partial class FoeBlinkAttack1 : FoeBaseBlinkAttack
{
    public new FoeBlinkAttack1Config config => (FoeBlinkAttack1Config)base.config;

    public FoeBlinkAttack1Status skillStatus
    {
        get => baseStatus;
        set => baseStatus = value;
    }

    public override void Init(StateMachine machine)
    {
        base.Init(machine);
        statusActions[FoeBlinkAttack1Status.Prepare] = runBlinkPrepareAction;
        statusActions[FoeBlinkAttack1Status.Stay] = runBlinkStayAction;
        statusActions[FoeBlinkAttack1Status.Over] = runBlinkOverAction;
        updateActions[FoeBlinkAttack1Status.Prepare] = updateActions[FoeBlinkAttack1Status.Stay] =
            dt => GoOn(dt, baseStatus + 1);
    }

    public override void prepare() => skillStatus = FoeBlinkAttack1Status.Prepare;

    public virtual void runBlinkPrepareAction()
    {
        HideByState(true);
        Clock.Start(Math.Max(config.disappearTime, enemy.playJump1Anime()));
    }

    public virtual void runBlinkStayAction()
    {
        var offset = config.pos.getRandomOne();
        var target = (attackTarget ?? enemy).footCenter;
        var place = new Vector2(target.X + offset.X, offset.Y);
        if (!Vector2Convert.similar(enemy.getMovePosition(place), place, 0.001f))
            place.X = target.X - offset.X;
        enemy.footCenter = enemy.getMovePosition(place);
        Clock.Start(enemy.playJump2Anime());
    }

    public virtual void runBlinkOverAction() => stateOver();

    public override void eventAtkTrigger() => enemyData.addCooldownIndex();
}

public enum FoeBlinkAttack1Status
{
    None,

    /// <summary>The foe jumps off the field.</summary>
    Prepare,

    /// <summary>The foe lands.</summary>
    Stay,
    Over,
}
