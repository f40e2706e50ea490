/*
 * Runs a battle scene with two statues, their warning marks and a layered background. The prepare
 * phase makes the statues rise; after that a single blow goes straight to one statue, while
 * enterStoneHyper wakes both through StonePhase, whose handler also switches the background and
 * the marks. update moves the statues on, counts the time awake and returns them to stone when it
 * is used up. start has to come first, because it creates the figures that the other methods use.
 */
namespace Game.Battle;

/// <summary>
/// Two statues of thunder gods that come alive and fight for a while, with danger marks on the half of the field that they
/// strike.
/// </summary>
public class RoomSceneObject4 : RoomMiddleSceneObject
{
    private const float WarningFade = 0.8f;
    private const float WarningOpacity = 0.6f;

    /// <summary>
    /// Seconds since the statues were woken; entering Hyper sets it back to 0.
    /// </summary>
    private float currentStoneDelay;
    private float stoneDelay;

    public RoomSceneObject4StoneObj leigongObj { get; private set; } = null!;

    public RoomSceneObject4StoneObj dianmuObj { get; private set; } = null!;

    public SkeletonAnimation lWarningSa { get; private set; } = null!;

    public SkeletonAnimation rWarningSa { get; private set; } = null!;

    /// <summary>The phase that both statues should enter.</summary>
    public RoomSceneObject4StoneStatus stoneStatus
    {
        get => StonePhase.Current;
        set => StonePhase.Current = value;
    }

    private Phases<RoomSceneObject4StoneStatus> StonePhase => field ??= new(EnterStonePhase);

    public override void start()
    {
        // The base goes first because createStone reads the position of a bone of bgSa, which this
        // class does not create itself.
        base.start();
        startStoneSa();
    }

    public override void stop()
    {
        stopStoneSa();
        base.stop();
    }

    public override void update(float dt)
    {
        base.update(dt);
        updateStoneSa(dt);
    }

    /// <summary>Wakes both statues for a number of seconds. If they are awake, only sets their total time.</summary>
    public void enterStoneHyper(float time)
    {
        stoneStatus = RoomSceneObject4StoneStatus.Hyper;
        // This is a total counted from the waking, not an extension. If the statues have been
        // awake for 3 seconds, a call with 5 leaves them 2 more.
        stoneDelay = time;
    }

    public void quitStoneHyper() => stoneStatus = RoomSceneObject4StoneStatus.Stone;

    /// <summary>
    /// Sets the statues' own phases and leaves stoneStatus alone, so stoneStatus does not tell
    /// whether they are still rising.
    /// </summary>
    public void playStoneShowAni() => leigongObj.status = dianmuObj.status = RoomSceneObject4StoneStatus.Show;

    /// <summary>
    /// Has an effect only while this statue rests as stone; playAtkAni ignores the call in other
    /// phases.
    /// </summary>
    public void playLeigongAtkAni() => leigongObj.playAtkAni();

    public void playDianmuAtkAni() => dianmuObj.playAtkAni();

    public void startStoneSa()
    {
        leigongObj = createStone("eft_skill_126", "shixiang2");
        dianmuObj = createStone("eft_skill_127", "shixiang1");
        lWarningSa = createWarningSa("Lskill2");
        rWarningSa = createWarningSa("Rskill2");
    }

    public void updateStoneSa(float dt)
    {
        leigongObj.update(dt);
        dianmuObj.update(dt);
        if (stoneStatus != RoomSceneObject4StoneStatus.Hyper)
            return;

        currentStoneDelay += dt;
        // The comparison includes equality, so a time of 0 ends the waking at the next update.
        if (stoneDelay <= currentStoneDelay)
            quitStoneHyper();
    }

    public void stopStoneSa()
    {
        leigongObj.stop();
        dianmuObj.stop();
        lWarningSa.removeFromParent();
        rWarningSa.removeFromParent();
    }

    protected override void runPrepareAction()
    {
        base.runPrepareAction();
        playStoneShowAni();
    }

    protected override void runStayAction()
    {
        if (stoneStatus != RoomSceneObject4StoneStatus.Hyper) // otherwise they were woken while they rose, and play that
            PlaySeries("2");
    }

    protected override void runOverAction()
    {
        // Comes before the base call, so that the "2" animations started by the return to stone
        // cannot replace what the base sets up for the end.
        quitStoneHyper();
        base.runOverAction();
    }

    protected override void ShowOpacity(float opacity)
    {
        base.ShowOpacity(opacity);
        // The statues multiply this by their own fade between stone and living, so a scene fade
        // does not disturb that blend.
        leigongObj.alpha = dianmuObj.alpha = opacity;
    }

    private RoomSceneObject4StoneObj createStone(string key, string bone)
    {
        var stone = new RoomSceneObject4StoneObj { saName = key, saParent = mgContainer, pos = bgSa.getBonePosition(mgContainer, bone) };
        stone.start();
        return stone;
    }

    /// <summary>Creates a mark that lies on the field itself and does not move with the background.</summary>
    private SkeletonAnimation createWarningSa(string animation)
    {
        // The mark hangs on the battle scene's container, so stopStoneSa has to remove it
        // explicitly. It stays invisible until Warn raises its opacity.
        var warning = addFigure("eft_skill_133", battleScene.container, SortingLayer.Ground, 5, new Vector2(originXY.X, 0));
        warning.setAnimation(animation, true);
        warning.alpha = 0;
        return warning;
    }

    private static void Warn(SkeletonAnimation warning, params string[] animations)
    {
        INodeAction.stopAllActions(warning); // it may still be fading
        warning.alpha = WarningOpacity;
        warning.runSeriesAnimationAsINode(animations);
    }

    /// <summary>Plays several parts in turn on all layers, and repeats the last one.</summary>
    private void PlaySeries(params string[] parts)
    {
        // The prefix selects the layer: parts "3" and "4" become bg3 and bg4 here, g3 and g4 on
        // the ground, mg3 and mg4 on the middle layer.
        bgSa.runSeriesAnimationAsINode([.. parts.Select(static part => "bg" + part)]);
        groundSa.runSeriesAnimationAsINode([.. parts.Select(static part => "g" + part)]);
        mgSa.runSeriesAnimationAsINode([.. parts.Select(static part => "mg" + part)]);
    }

    private void EnterStonePhase(RoomSceneObject4StoneStatus phase)
    {
        if (phase == RoomSceneObject4StoneStatus.Stone)
        {
            // Each statue decides for itself how to get back: one in Hyper fades to stone, one in
            // another phase only drops its flag and carries on.
            leigongObj.quitHyperStatus();
            dianmuObj.quitHyperStatus();
            PlaySeries("2");
            INodeAction.fadeTo(lWarningSa, 0, WarningFade);
            INodeAction.fadeTo(rWarningSa, 0, WarningFade);
        }
        else if (phase == RoomSceneObject4StoneStatus.Hyper)
        {
            currentStoneDelay = 0;
            leigongObj.enterHyperStatus();
            dianmuObj.enterHyperStatus();
            PlaySeries("3", "4");
            Warn(lWarningSa, "Lskill2", "Lskill3");
            Warn(rWarningSa, "Rskill2", "Rskill3");
        }
    }
}
