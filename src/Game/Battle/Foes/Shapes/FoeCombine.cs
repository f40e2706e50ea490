/*
 * Brings a split foe back together, run by the original and by its parts at the same time. Each
 * goes from Wait through Stay to Over, and setting baseStatus starts the step registered in Init.
 * The parts go first: they leave the list and are deleted, which is what the original's own wait
 * looks for. The original then plays its animation, if it has one, and ends the state.
 */
namespace Game.Battle;

/// <summary>The parts of a foe wait for each other and go; the foe that they came from enters the field anew.</summary>
[StatusType<FoeCombineStatus>]
public partial class FoeCombine : FoeBaseState
{
    public override string sourceStateType => Combine;

    public override string nextStateType => enemyData.prepareStateType;

    public override bool canMix => false;

    private bool IsPart => enemy.avatarType == FoeAvatarType.Avatar;

    public override void Init(StateMachine machine)
    {
        base.Init(machine);
        validNextStates.Add(enemyData.prepareStateType);
        statusActions[FoeCombineStatus.Wait] = runWaitAction;
        statusActions[FoeCombineStatus.Stay] = runStayAction;
        statusActions[FoeCombineStatus.Over] = runOverAction;
        updateActions[FoeCombineStatus.Wait] = updateWaitAction;
        updateActions[FoeCombineStatus.Stay] = dt => GoOn(dt, FoeCombineStatus.Over);
    }

    public override void DidEnter(State? previous)
    {
        base.DidEnter(previous);
        sa?.clearTracks();
        enemy.clearBuff();
        BeUntouchable(true);
        baseStatus = FoeCombineStatus.Wait;
    }

    public override void WillExit(State? next, bool disposed)
    {
        // Without a combine animation nothing has shown the original again, so it happens here.
        if (!disposed)
            enemy.visible = true;
        base.WillExit(next, disposed);
    }

    /// <summary>
    /// An inactive foe counts as gathered, so a lost part can't hold up the others.
    /// </summary>
    private static bool Gathers(Foe foe) => !foe.active || foe.currentState?.sourceStateType == Combine;

    private void runWaitAction()
    {
        if (IsPart)
        {
            enemy.visible = false;
            HideByState(true);
        }

        enemy.removeLinearVelocity();
        enemy.playHoldAnime();
    }

    /// <summary>
    /// The original foe waits until its parts are gone. The parts wait until it and all of them are in this state.
    /// </summary>
    private void updateWaitAction(float dt)
    {
        var whole = IsPart ? enemy.mainFoe : enemy;
        // With three parts of which one still attacks, the other two wait. Once it enters this
        // state too, all three go on, and the original follows when no active split part remains.
        // If the original is missing or inactive, its parts don't wait.
        var ready = whole is not { active: true }
            || (IsPart ? Gathers(whole) && Array.TrueForAll(whole.avatarFoes.Array, Gathers) : !Array.Exists(whole.avatarFoes.Array, Remains));
        if (ready)
            baseStatus = FoeCombineStatus.Stay;

        static bool Remains(Foe part) => part is { active: true, isSplitAvatar: true };
    }

    private void runStayAction()
    {
        if (enemy.splitObj is { } split)
            split.current++;
        // A part signs off here, which the original waits for; the original takes back the
        // hideDamageByState that FoeSplit set.
        if (IsPart)
            enemy.removeSplitFoe(enemy);
        else
            enemy.hideDamageByState = false;

        if (IsPart || enemyData.foeConfig.split?.combineAnime is not { Length: > 0 } anime)
        {
            baseStatus = FoeCombineStatus.Over;
            return;
        }

        enemy.visible = true;
        Clock.Start(enemy.playAnime(anime, false));
    }

    private void runOverAction()
    {
        if (IsPart)
        {
            enemy.deleteDirty();
            return;
        }

        enemy.textObject.addText("foeCombine", LocalizedUtils.StringForKey("合体"), 1.5f);
        stateOver();
    }
}

public enum FoeCombineStatus
{
    None = 0,
    Wait = 1,
    Prepare = 2,
    Stay = 3,
    Over = 4,
}
