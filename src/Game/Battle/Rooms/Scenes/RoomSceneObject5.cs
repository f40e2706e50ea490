/*
 * Runs a scene whose ship is charged by upgradeHyperLevel and then attacks. Level5 plays out on
 * the clock, HyperPrepare1 waits for an animation event, HyperPrepare2 brings the fighting figure,
 * and HyperStay lasts until quitHyperStatus starts the fade back to Level0. Setting hyperStatus
 * runs EnterHyperPhase, which chooses animations, starts clocks and raises the change event. Many
 * checks compare ranges of phases, so they depend on the numeric order of the enum.
 */
namespace Game.Battle;

/// <summary>A sky ship that charges in five steps. Then its figure fights until the ability ends it.</summary>
public class RoomSceneObject5 : RoomMiddleSceneObject
{
    /// <summary>The middle layer's animation for each step.</summary>
    private static readonly Dictionary<RoomSceneObject5Status, string> MgSaDict = new()
    {
        [RoomSceneObject5Status.Level0] = "mg2",
        [RoomSceneObject5Status.Level1] = "mg2-1",
        [RoomSceneObject5Status.Level2] = "mg2-2",
        [RoomSceneObject5Status.Level3] = "mg2-3",
        [RoomSceneObject5Status.Level4] = "mg2-4",
    };

    /// <summary>
    /// Seconds left of the opening animation "3". It has its own counter because the opening can
    /// outlast the phase that started it, while the phase clock is restarted in HyperPrepare2.
    /// </summary>
    private float openingLeft;

    /// <summary>
    /// Raised at the end of EnterHyperPhase, when the animations and the figure's visibility
    /// already match the new phase.
    /// </summary>
    public event Action? hyperStatusChangeEvent;

    /// <summary>The figure that fights.</summary>
    public SkeletonAnimation kongzhouSa { get; private set; } = null!;

    public RoomSceneObject5Status hyperStatus
    {
        get => HyperPhase.Current;
        set => HyperPhase.Current = value;
    }

    private Phases<RoomSceneObject5Status> HyperPhase => field ??= new(EnterHyperPhase);

    /// <summary>
    /// True from HyperPrepare1 up to and including HyperFade. Level5 does not count, although the
    /// charge is complete by then.
    /// </summary>
    public bool inHyper => hyperStatus >= RoomSceneObject5Status.HyperPrepare1;

    public override void start()
    {
        // The base goes first because startHyperStatus needs a bone of bgSa. The figure must exist
        // before the first phase change, since EnterHyperPhase sets its visibility.
        base.start();
        startHyperStatus();
    }

    public override void stop()
    {
        stopHyperStatus();
        base.stop();
    }

    public override void update(float dt)
    {
        base.update(dt);
        updateHyperStatus(dt);
    }

    public void startHyperStatus()
    {
        var place = bgSa.getBonePosition(mgContainer, "kongzhou");
        kongzhouSa = addFigure("eft_skill_134", mgContainer, SortingLayer.MiddleGroundEffect, 0, place);
        kongzhouSa.visible = false;
    }

    public void updateHyperStatus(float dt)
    {
        // The clock is asked in each phase, but the answer matters only in the three phases below,
        // which are the ones that start it.
        var over = HyperPhase.Clock.Passed(dt);
        switch (hyperStatus)
        {
            case RoomSceneObject5Status.Level5 when over:
                hyperStatus = RoomSceneObject5Status.HyperPrepare1;
                break;
            case RoomSceneObject5Status.HyperPrepare2 when over:
                hyperStatus = RoomSceneObject5Status.HyperStay;
                break;
            case RoomSceneObject5Status.HyperFade when over:
                hyperStatus = RoomSceneObject5Status.Level0;
                break;
        }

        // After a cancelled attack some time may be left over; the inHyper test keeps it from
        // starting "4" during a new charge. HyperFade is left out because "4" would replace the
        // closing animation "5".
        if (openingLeft <= 0 || !inHyper || hyperStatus == RoomSceneObject5Status.HyperFade)
            return;

        openingLeft -= dt;
        if (openingLeft <= 0)
            Play("4", loop: true);
    }

    public void stopHyperStatus() => kongzhouSa.removeFromParent();

    public void upgradeHyperLevel()
    {
        // From Level4 this step reaches Level5, which starts the attack. Before the charge begins
        // and from Level5 on, calls have no effect.
        if (hyperStatus is >= RoomSceneObject5Status.Level0 and <= RoomSceneObject5Status.Level4)
            hyperStatus++;
    }

    /// <summary>Ends the ship's attack, or cancels it if the fight is over before the figure has come.</summary>
    public void quitHyperStatus()
    {
        if (hyperStatus == RoomSceneObject5Status.HyperStay)
            hyperStatus = RoomSceneObject5Status.HyperFade;
        else if (hyperStatus is >= RoomSceneObject5Status.Level5 and <= RoomSceneObject5Status.HyperPrepare2)
            hyperStatus = RoomSceneObject5Status.Level0;
    }

    public void resetLevel()
    {
        // Only a charge is reset; from Level5 on the attack keeps running.
        if (hyperStatus is >= RoomSceneObject5Status.Level0 and <= RoomSceneObject5Status.Level4)
            hyperStatus = RoomSceneObject5Status.Level0;
    }

    protected override void startNode()
    {
        base.startNode();
        mgSa.state.EventReached += (_, _, news) =>
        {
            // The phase is checked too, so the same event in another phase neither starts nor
            // restarts the figure's entrance.
            if (news.Name == "event.atk.trigger" && hyperStatus == RoomSceneObject5Status.HyperPrepare1)
                hyperStatus = RoomSceneObject5Status.HyperPrepare2;
        };
    }

    protected override void startStatus()
    {
        base.startStatus();
        // When the scene leaves Stay, None ends a charge or attack in progress. Being below
        // HyperPrepare2, it also hides the figure.
        leaveActions[RoomSceneNodeStatus.Stay] = _ => hyperStatus = RoomSceneObject5Status.None;
    }

    protected override void runStayAction() => hyperStatus = RoomSceneObject5Status.Level0;

    private void EnterHyperPhase(RoomSceneObject5Status phase)
    {
        switch (phase)
        {
            case >= RoomSceneObject5Status.Level0 and <= RoomSceneObject5Status.Level4:
                mgSa.setAnimation(MgSaDict[phase], false);
                bgSa.setAnimation("bg2", true);
                groundSa.setAnimation("g2", true);
                break;
            case RoomSceneObject5Status.Level5:
                // setAnimation returns the length of the animation, so the phase lasts exactly as
                // long as it plays.
                HyperPhase.Clock.Start(mgSa.setAnimation("mg2-5", false));
                break;
            case RoomSceneObject5Status.HyperPrepare1:
                // No clock starts here: the event handler set in startNode ends this phase.
                openingLeft = Play("3", loop: false);
                break;
            case RoomSceneObject5Status.HyperPrepare2:
                HyperPhase.Clock.Start(kongzhouSa.setAnimation("skill1", false));
                break;
            case RoomSceneObject5Status.HyperStay:
                kongzhouSa.setAnimation("skill2", true);
                break;
            case RoomSceneObject5Status.HyperFade:
                HyperPhase.Clock.Start(kongzhouSa.setAnimation("skill3", false));
                Play("5", loop: false);
                break;
        }

        kongzhouSa.visible = phase >= RoomSceneObject5Status.HyperPrepare2;
        hyperStatusChangeEvent?.Invoke();
    }
}

/// <summary>The sky ship's charge and the phases of its attack.</summary>
public enum RoomSceneObject5Status
{
    None = 0,
    Level0 = 1,
    Level1 = 2,
    Level2 = 3,
    Level3 = 4,
    Level4 = 5,
    Level5 = 6,
    HyperPrepare1 = 7,
    HyperPrepare2 = 8,
    HyperStay = 9,
    HyperFade = 10,
}
