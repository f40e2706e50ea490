/*
 * Runs a scene in which a helper arrives, stays and leaves, each step lasting as long as its
 * animation. updateHyperStatus chooses the helper and enters the matching Prepare phase; update
 * then follows the clock through Stay and Fade back to the idle phase. Setting hyperStatus runs
 * EnterHyperPhase, which plays the part named by PartOf on all layers and starts the clock. The
 * front layer fgSa is visible only while a helper's part plays.
 */
namespace Game.Battle;

/// <summary>A scene in which one of two helpers appears for a while.</summary>
public class RoomSceneObject6 : RoomMiddleSceneObject
{
    private const EquipmentAbility240604HyperType Tavrin = EquipmentAbility240604HyperType.Tavrin;

    /// <summary>The layer in front of the floor.</summary>
    public SkeletonAnimation fgSa { get; private set; } = null!;

    public RoomSceneObject6Status hyperStatus
    {
        get => HyperPhase.Current;
        set => HyperPhase.Current = value;
    }

    private Phases<RoomSceneObject6Status> HyperPhase => field ??= new(EnterHyperPhase);

    /// <summary>
    /// True only in the middle phase, not while the helper arrives or leaves.
    /// </summary>
    public bool inTavrin => hyperStatus == RoomSceneObject6Status.TavrinStay;

    public bool inOlwenne => hyperStatus == RoomSceneObject6Status.OlwenneStay;

    public override void update(float dt)
    {
        base.update(dt);
        updateSceneStatus(dt);
    }

    /// <param name="hyperType">0 for Tavrin, anything else for Olwenne.</param>
    public void updateHyperStatus(EquipmentAbility240604HyperType hyperType) =>
        hyperStatus = hyperType == Tavrin ? RoomSceneObject6Status.TavrinPrepare : RoomSceneObject6Status.OlwennePrepare;

    public void updateSceneStatus(float dt)
    {
        if (hyperStatus is RoomSceneObject6Status.TavrinPrepare or RoomSceneObject6Status.OlwennePrepare)
            GoOn(dt); // may begin the stay, for which this frame counts as well
        // Reads the phase again after the step above. Going from a stay to a fade happens here, so
        // the fade begins to count only in the next update.
        if (hyperStatus is RoomSceneObject6Status.TavrinStay or RoomSceneObject6Status.OlwenneStay
            or RoomSceneObject6Status.TavrinFade or RoomSceneObject6Status.OlwenneFade)
            GoOn(dt);
    }

    protected override void startNode()
    {
        base.startNode();
        fgSa = addLayer(mgContainer, SortingLayer.GroundEffect, 100);
    }

    protected override void stopNode()
    {
        fgSa.removeFromParent();
        base.stopNode();
    }

    protected override void startStatus()
    {
        base.startStatus();
        // No part belongs to None, so no animation is started, and updateSceneStatus stops asking
        // the clock.
        leaveActions[RoomSceneNodeStatus.Stay] = _ => hyperStatus = RoomSceneObject6Status.None;
    }

    protected override void runPrepareAction()
    {
        base.runPrepareAction();
        fgSa.visible = false;
    }

    protected override void runStayAction() => hyperStatus = RoomSceneObject6Status.Stay;

    protected override void ShowOpacity(float opacity)
    {
        base.ShowOpacity(opacity);
        // This class adds the front layer itself, so it also has to pass the scene's opacity on to
        // it.
        fgSa.setAlpha(opacity);
    }

    /// <summary>
    /// The first digit is the step (3 arrives, 4 stays, 5 leaves) and the second the helper. Null
    /// means that the phase has no timed part.
    /// </summary>
    private static string? PartOf(RoomSceneObject6Status status) => status switch
    {
        RoomSceneObject6Status.TavrinPrepare => "3-2",
        RoomSceneObject6Status.TavrinStay => "4-2",
        RoomSceneObject6Status.TavrinFade => "5-2",
        RoomSceneObject6Status.OlwennePrepare => "3-1",
        RoomSceneObject6Status.OlwenneStay => "4-1",
        RoomSceneObject6Status.OlwenneFade => "5-1",
        _ => null,
    };

    private void GoOn(float dt)
    {
        if (HyperPhase.Clock.Passed(dt))
            hyperStatus = hyperStatus is RoomSceneObject6Status.TavrinFade or RoomSceneObject6Status.OlwenneFade
                ? RoomSceneObject6Status.Stay
                : hyperStatus + 1;
    }

    private void EnterHyperPhase(RoomSceneObject6Status phase)
    {
        if (phase == RoomSceneObject6Status.Stay)
        {
            fgSa.visible = false;
            Play("2", loop: true);
        }
        else if (PartOf(phase) is { } part)
        {
            fgSa.visible = true;
            fgSa.setAnimation("fg" + part, false);
            // Play returns the length of the part, which becomes the length of the phase.
            HyperPhase.Clock.Start(Play(part, loop: false));
        }
    }
}

/// <summary>Which of the two helpers is present.</summary>
public enum RoomSceneObject6Status
{
    None = 0,

    /// <summary>Neither helper is present.</summary>
    Stay = 1,

    TavrinPrepare = 2,
    TavrinStay = 3,
    TavrinFade = 4,
    OlwennePrepare = 5,
    OlwenneStay = 6,
    OlwenneFade = 7,
}
