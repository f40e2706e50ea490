/*
 * Replaces a foe by its parts in three steps, Prepare, Stay and Over, each started by setting
 * baseStatus. Prepare plays the animation or waits a fixed time, Stay creates the parts, and Over
 * removes or hides the foe. splitWhenDeath decides between a foe that is finished and one that
 * stays hidden and later goes to FoeCombine. A part can split as well; it is then deleted, since
 * only the original comes back.
 */
namespace Game.Battle;

/// <summary>
/// The foe splits into several. A dead foe is gone then; a living one waits unseen until its parts come together again.
/// </summary>
[StatusType<FoeSplitStatus>]
public partial class FoeSplit : FoeBaseState
{
    /// <summary>Seconds that this takes when the skeleton has no animation for it.</summary>
    private const float UsualTime = 1;

    public override string sourceStateType => Split;

    public override string nextStateType => "";

    public override bool canMix => false;

    public Vector2 startPos { get; private set; }

    private FoeSplitConfig? Config => enemyData.foeConfig.split;

    private bool HasAnime => !string.IsNullOrEmpty(Config?.splitAnime);

    public override void Init(StateMachine machine)
    {
        base.Init(machine);
        statusActions[FoeSplitStatus.Prepare] = runPrepareAction;
        statusActions[FoeSplitStatus.Stay] = runStayAction;
        statusActions[FoeSplitStatus.Over] = runOverAction;
        updateActions[FoeSplitStatus.Prepare] = dt => GoOn(dt, FoeSplitStatus.Stay);
        updateActions[FoeSplitStatus.Stay] = dt => GoOn(dt, FoeSplitStatus.Over);
        updateActions[FoeSplitStatus.Over] = _ =>
        {
            // If all parts are gone and have left the foe some health, nobody could hit it, and the stage would never end.
            if (enemy.avatarFoes.Count == 0)
                enemy.enterCombineState();
        };
    }

    public override void DidEnter(State? previous)
    {
        base.DidEnter(previous);
        sa?.clearTracks();
        if (enemy.splitWhenDeath)
        {
            enemy.increaseHideUI();
            enemy.ShedAll();
        }

        baseStatus = FoeSplitStatus.Prepare;
    }

    public override void WillExit(State? next, bool disposed)
    {
        if (!disposed && enemy.splitWhenDeath)
            enemy.decreaseHideUI();
        base.WillExit(next, disposed);
    }

    public override void AnimationEvent(AnimationTrack track, AnimationEvent happened)
    {
        base.AnimationEvent(track, happened);
        // The animation can release the parts before it ends. The check for Prepare keeps a
        // repeated event from splitting the foe twice.
        if (happened.Name == "event.atk.trigger" && baseStatus == FoeSplitStatus.Prepare)
            baseStatus = FoeSplitStatus.Stay;
    }

    /// <summary>A part's offset from the place where all of them come out.</summary>
    public Vector2 getSplitOffset(int i)
    {
        // Needs splitObj, and startPos as set by FallApart. Other split types put all parts on one
        // spot.
        var split = enemy.splitObj!;
        if (split.splitType is not (FoeSplitType.Fan or FoeSplitType.Round))
            return Vector2.Zero;

        // With three parts, Fan steps by 45 degrees and Round by 90. If the target is not left of
        // startPos, or there is none, the angles are 90, 135 and 180 for Fan, and 90, 180 and 270
        // for Round.
        var step = (split.splitType == FoeSplitType.Fan ? MathF.PI : MathF.Tau) / (split.foeCount + 1);
        var first = attackTarget?.footCenter.X < startPos.X ? -MathF.PI / 2 : MathF.PI / 2;
        return FloatConvert.toV2(first + step * i) * split.splitRadius;
    }

    protected internal override void OnBroken() => enemy.Vanish();

    private void runPrepareAction()
    {
        enemy.removeLinearVelocity();
        BeUntouchable(true);
        if (HasAnime)
        {
            Clock.Start(enemy.playAnime(Config!.splitAnime!, false));
            return;
        }

        Clock.Start(UsualTime);
        enemy.playHoldAnime();
        enemy.textObject.addText("foeSplit", LocalizedUtils.StringForKey("开始分身"), 1.5f);
    }

    private void runStayAction()
    {
        if (enemy.splitObj is { } split)
            FallApart(split);
        if (!enemy.splitWhenDeath)
            StepBack();
        // After an early release the animation may still be running, so this only asks whether the
        // clock is up; otherwise the update action of Stay keeps asking.
        GoOn(0, FoeSplitStatus.Over);
    }

    private void FallApart(FoeSplitObject split)
    {
        split.current++;
        split.splitCount++;
        startPos = (split.splitCenterIsHero ? attackTarget ?? enemy : enemy).footCenter;
        // Each living part draws an index and removes it, so three parts share out 0, 1 and 2 in
        // random order without repeats.
        var atkIndexes = Enumerable.Range(0, split.foeCount).ToList();
        for (var i = 0; i < split.foeCount; i++)
        {
            if (enemy.splitWhenDeath)
                enemy.createDeathSplitFoe(startPos, startPos + getSplitOffset(i));
            else
                enemy.createSplitFoe(startPos, startPos + getSplitOffset(i), atkIndexes.getRandomOneByRemove());
        }
    }

    /// <summary>Hides the foe, whose parts fight in its place.</summary>
    private void StepBack()
    {
        if (enemy.avatarType == FoeAvatarType.Avatar)
            enemy.removeSplitFoe(enemy);
        // With an animation the foe stays visible until Over, so that the rest of it can be seen.
        if (!HasAnime)
            enemy.visible = false;
        HideByState(true);
        enemy.hideDamageByState = true;
    }

    private void runOverAction()
    {
        // A foe that splits on death reports its leaving and is counted as dead here, and is then
        // deleted; its parts fight on without it.
        if (enemy.splitWhenDeath)
        {
            enemyData.triggerLeave();
            enemy.CountAsDead();
            enemy.deleteDirty();
            return;
        }

        enemy.visible = false;
        // With the attackSequence trigger the original enters the combine state at once and waits
        // there for its parts. Otherwise it stays hidden in this state, where the update action
        // watches for the last part to go.
        if (enemy.avatarType == FoeAvatarType.Avatar)
            enemy.deleteDirty();
        else if (Config?.trigger.type == FoeSplitTriggerType.attackSequence)
            enemy.enterCombineState();
    }
}

public enum FoeSplitStatus
{
    None = 0,
    Prepare = 1,
    Stay = 2,
    Over = 3,
}
