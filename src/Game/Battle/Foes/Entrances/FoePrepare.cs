/*
 * Runs a new foe through Stay, where the appearing animation plays, then StayOver, Talk and Over,
 * where the inherited runOverAction closes the state. A foe that comes from another state is sent
 * straight to Over. DidEnter hides the foe, and WillExit lifts that at the latest, unless the
 * state is disposed.
 */
namespace Game.Battle;

/// <summary>
/// The usual entrance: the foe appears, says something, and goes for the hero. A foe that changed its shape goes on at once.
/// </summary>
[StatusType<FoePrepareStatus>]
public partial class FoePrepare : FoeBasePrepare
{
    public State? previousState { get; private set; }

    public override void Init(StateMachine machine)
    {
        base.Init(machine);
        statusActions[FoePrepareStatus.Stay] = runStayAction;
        statusActions[FoePrepareStatus.StayOver] = runStayOverAction;
        statusActions[FoePrepareStatus.Talk] = runTalkAction;
        statusActions[FoePrepareStatus.Over] = runOverAction;
        updateActions[FoePrepareStatus.Stay] = updateStayAction;
    }

    public override void DidEnter(State? previous)
    {
        base.DidEnter(previous);
        // Set before any phase begins, since runTalkAction reads it, and WillExit needs it at the
        // end.
        previousState = previous;
        HideByState(true);
        enemy.removeLinearVelocity();
        enemy.textObject.clearText();
        if (previous != null)
        {
            // Leaving here skips the placing and the health skill, so the foe keeps its position
            // and the skill belongs to its first entrance only.
            baseStatus = FoePrepareStatus.Over;
            return;
        }

        resetPos();
        enemy.triggerHealthSkill();
        baseStatus = FoePrepareStatus.Stay;
    }

    public override void WillExit(State? next, bool disposed)
    {
        // Without a callback nothing waits for these words; they may go on into the next state.
        enemy.startDialogue(FoeDialogueKey.Stage(enemyData.stage), null);
        if (!disposed)
        {
            enemy.removeLinearVelocity();
            HideByState(false);
            if (previousState?.sourceStateType == Disappear)
                enemy.visible = true; // it was gone altogether
        }

        // Clears the Over that the last run left behind, so the next entry begins from None.
        baseStatus = FoePrepareStatus.None;
        base.WillExit(next, disposed);
    }

    public virtual void runStayAction()
    {
        var length = enemy.playPrepareAnime();
        Clock.Start(length);
        // An animation without length ends the phase in this call instead of at the next update.
        if (length <= 0)
            baseStatus = FoePrepareStatus.StayOver;
    }

    public virtual void runStayOverAction() => baseStatus = FoePrepareStatus.Talk;

    public virtual void runTalkAction()
    {
        if (previousState != null)
        {
            baseStatus = FoePrepareStatus.Over;
            return;
        }

        enemy.playHoldAnime();
        // Over is set by the callback, so a foe with a dialogue stays in this phase until that
        // calls back.
        enemy.startDialogue(FoeDialogueKey.Prepare, () => baseStatus = FoePrepareStatus.Over);
    }

    public virtual void updateStayAction(float dt)
    {
        if (Clock.Passed(dt))
            baseStatus = FoePrepareStatus.StayOver;
    }

    /// <summary>
    /// Replaces the moment that FoeBaseEntrance uses, "event.show.trigger"; animations for this
    /// entrance need the event named here.
    /// </summary>
    protected override bool IsShownBy(string moment) => moment == "event.appear.trigger";
}

public enum FoePrepareStatus
{
    None = 0,
    Stay = 1,
    StayOver = 2,
    Talk = 3,
    Over = 4,
}
