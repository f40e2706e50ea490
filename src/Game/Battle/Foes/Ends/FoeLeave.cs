/*
 * Sends the foe off through Talk, Prepare, Stay and Over, with the action tables from Init run by
 * baseStatus. DidEnter counts it out of the stage before it speaks. The dialogue's callback
 * talkEnd leads to Prepare, where a foe in the air lands, and Stay times the jump. Over collects
 * what the foe leaves and removes it.
 */
namespace Game.Battle;

/// <summary>
/// The foe has won, or its time is up: it says so and jumps off the field. One that has something to say jumps later, but is not gone later.
/// </summary>
[StatusType<FoeLeaveStatus>]
public partial class FoeLeave : FoeBaseLeave
{
    private const float LandTime = 0.3f;
    private const float AwayTime = 1;

    private bool speaks;

    public override bool canMix => false;

    public override bool stopHurtAnime => true;

    public override void Init(StateMachine machine)
    {
        base.Init(machine);
        statusActions[FoeLeaveStatus.Talk] = runTalkAction;
        statusActions[FoeLeaveStatus.Prepare] = runPrepareAction;
        statusActions[FoeLeaveStatus.Stay] = runStayAction;
        statusActions[FoeLeaveStatus.Over] = runOverAction;
        updateActions[FoeLeaveStatus.Prepare] = dt => GoOn(dt, FoeLeaveStatus.Stay);
        updateActions[FoeLeaveStatus.Stay] = dt =>
        {
            // JumpOff clears speaks, so this late jump happens once.
            if (speaks && Clock.Elapsed >= AwayTime)
                JumpOff();
            GoOn(dt, FoeLeaveStatus.Over);
        };
    }

    public override void DidEnter(State? previous)
    {
        base.DidEnter(previous);
        BeginLeaving();
        prepare();
    }

    public override void WillExit(State? next, bool disposed)
    {
        if (!disposed)
            HideByState(false);
        baseStatus = FoeLeaveStatus.None;
        base.WillExit(next, disposed);
    }

    public virtual void prepare() => baseStatus = FoeLeaveStatus.Talk;

    public virtual void talkEnd()
    {
        // Ignores a callback that comes after the state has left Talk, which would otherwise set
        // it back to Prepare.
        if (baseStatus == FoeLeaveStatus.Talk)
            baseStatus = FoeLeaveStatus.Prepare;
    }

    public virtual void runTalkAction() => enemy.startDialogue(FoeDialogueKey.HeroDead, talkEnd);

    /// <summary>A foe in the air lands first.</summary>
    public virtual void runPrepareAction()
    {
        // A foe on the ground returns early, so no landing time is started on the clock that Stay
        // uses.
        if (enemy.xyType != UnitXYType.Air)
        {
            baseStatus = FoeLeaveStatus.Stay;
            return;
        }

        Clock.Start(LandTime);
        INodeAction.moveYTo(enemyNode, enemy.groundCenter.Y, LandTime).Ease = Ease.OutQuint;
        enemy.playHoldAnime();
    }

    public virtual void runStayAction()
    {
        // The sum is the same for both cases. With a jump of 0.8 seconds the clock runs 1.8: a
        // silent foe jumps at 0, a speaking one at 1, and both are gone by 1.8. JumpOff must come
        // before speaks is set, because it clears it; for a speaking foe the hold animation then
        // replaces the jump.
        Clock.Start(JumpOff() + AwayTime);
        speaks = enemy.dialogueObj is { status: not FoeDialogueStatus.Sleep };
        if (speaks)
            enemy.playHoldAnime();
    }

    public virtual void runOverAction()
    {
        battleObject.collectStageResource(enemy, LeaveBattleType.Leave, needAni: false);
        Remove();
    }

    /// <returns>Seconds until the foe is out of sight.</returns>
    private float JumpOff()
    {
        speaks = false;
        return enemy.playLeaveAnime();
    }
}

public enum FoeLeaveStatus
{
    None = 0,
    Talk = 1,
    Prepare = 2,
    Stay = 3,
    Over = 4,
}
