/*
 * Shows one statue with two overlaid figures and moves it through timed phases. Rising leads to
 * stone; a blow leads through a short fade back to stone; the Hyper phase lasts until
 * quitHyperStatus starts its fade. Setting status runs EnterPhase, which sets up opacity,
 * animation and clock, and update then follows the clock and picks the next phase. start must run
 * before status or alpha is set, since both reach the figures.
 */
namespace Game.Battle;

/// <summary>
/// A statue that comes alive. One figure shows it as stone and a second one shows it alive; they are faded into each other.
/// </summary>
public sealed partial class RoomSceneObject4StoneObj
{
    private const float RiseTime = 2;
    private const float RiseHeight = 8.2f;
    private const float FadeTime = 0.8f;

    /// <summary>
    /// Opacity given by the owner. Apply multiplies it with the two below, so at 0.5 a figure with
    /// a share of 0.8 is drawn at 0.4.
    /// </summary>
    private float _alpha = 1;
    private float _saAlpha = 1;
    private float _stoneSaAlpha = 1;

    /// <summary>The key of the figures.</summary>
    public required string saName { get; init; }

    public required CCNode saParent { get; init; }

    public required Vector2 pos { get; init; }

    /// <summary>The figure that shows the statue alive.</summary>
    public SkeletonAnimation sa { get; private set; } = null!;

    /// <summary>
    /// The figure that shows the statue as stone; it is also the one that moves while the statue
    /// rises.
    /// </summary>
    public SkeletonAnimation stoneSa { get; private set; } = null!;

    /// <summary>Whether the statue stays alive after its current action.</summary>
    public bool hyperStatus { get; private set; }

    public RoomSceneObject4StoneStatus status
    {
        get => Phase.Current;
        set => Phase.Current = value;
    }

    private Phases<RoomSceneObject4StoneStatus> Phase => field ??= new(EnterPhase);

    public float alpha
    {
        get => _alpha;
        set
        {
            _alpha = value;
            Apply();
        }
    }

    public float stoneSaAlpha
    {
        get => _stoneSaAlpha;
        set
        {
            _stoneSaAlpha = value;
            Apply();
        }
    }

    public void start()
    {
        sa = RoomSceneObject.addFigure(saName, saParent, SortingLayer.MiddleGround, -1, pos);
        // Uses the same key and place as the living figure but a lower order, -2 against -1.
        stoneSa = RoomSceneObject.addFigure(saName, saParent, SortingLayer.MiddleGround, -2, pos);
        stoneSa.setAnimation("stone", true);
        Apply();
    }

    public void update(float dt)
    {
        // These phases have no clock to follow: they end only through a call from outside.
        if (status is RoomSceneObject4StoneStatus.None or RoomSceneObject4StoneStatus.Stone or RoomSceneObject4StoneStatus.Hyper)
            return;

        var over = Phase.Clock.Passed(dt);
        var share = Phase.Clock.Progress;
        if (status == RoomSceneObject4StoneStatus.Show)
        {
            stoneSaAlpha = share;
            // After 0.5 of the 2 seconds the share is 0.25, so the stone has a quarter of its
            // opacity and is still 6.15 below its place.
            stoneSa.xy = pos - new Vector2(0, RiseHeight * (1 - share));
        }
        else if (status != RoomSceneObject4StoneStatus.Atk)
        {
            // The two shares add up to 1: after 0.2 of the 0.8 seconds the living figure has 0.75
            // and the stone 0.25.
            Show(1 - share, share);
        }

        if (!over)
            return;

        // The flag is tested for both Show and Atk, so a statue woken during a blow finishes it
        // and then goes to Hyper without a fade. A rise without the flag falls through to Stone.
        status = status switch
        {
            RoomSceneObject4StoneStatus.Show or RoomSceneObject4StoneStatus.Atk when hyperStatus => RoomSceneObject4StoneStatus.Hyper,
            RoomSceneObject4StoneStatus.Atk => RoomSceneObject4StoneStatus.AtkFade,
            _ => RoomSceneObject4StoneStatus.Stone,
        };
    }

    public void stop()
    {
        // Comes before the removal, so that a later update returns early and does not touch the
        // removed figures.
        status = RoomSceneObject4StoneStatus.None;
        sa.removeFromParent();
        stoneSa.removeFromParent();
    }

    public void enterHyperStatus()
    {
        hyperStatus = true;
        // A rise is cut short here, but a blow is not: during Atk only the flag is set, and update
        // reads it when the blow ends.
        if (status is RoomSceneObject4StoneStatus.Show or RoomSceneObject4StoneStatus.Stone)
            status = RoomSceneObject4StoneStatus.Hyper;
    }

    public void quitHyperStatus()
    {
        hyperStatus = false;
        if (status == RoomSceneObject4StoneStatus.Hyper)
            status = RoomSceneObject4StoneStatus.HyperFade;
    }

    public void playAtkAni()
    {
        // Blows start only from rest, so a call during a blow, a rise or Hyper is dropped, not
        // queued.
        if (status == RoomSceneObject4StoneStatus.Stone)
            status = RoomSceneObject4StoneStatus.Atk;
    }

    private void Show(float living, float stone)
    {
        _saAlpha = living;
        _stoneSaAlpha = stone;
        Apply();
    }

    private void Apply()
    {
        sa.setAlpha(_alpha * _saAlpha);
        stoneSa.setAlpha(_alpha * _stoneSaAlpha);
    }

    private void EnterPhase(RoomSceneObject4StoneStatus phase)
    {
        switch (phase)
        {
            case RoomSceneObject4StoneStatus.Show:
                stoneSa.xy = pos - new Vector2(0, RiseHeight);
                Show(living: 0, stone: 0);
                Phase.Clock.Start(RiseTime);
                break;
            case RoomSceneObject4StoneStatus.Stone:
                stoneSa.xy = pos;
                Show(living: 0, stone: 1);
                sa.runSeriesAnimationAsINode(["stone"]);
                break;
            case RoomSceneObject4StoneStatus.Hyper:
                Show(living: 1, stone: 0);
                sa.runSeriesAnimationAsINode(["hold3", "atk3"]);
                break;
            case RoomSceneObject4StoneStatus.HyperFade:
            case RoomSceneObject4StoneStatus.AtkFade:
                // Needed when the rise was cut short by waking: the stone figure still stands
                // below its place then.
                stoneSa.xy = pos;
                Show(living: 1, stone: 0);
                Phase.Clock.Start(FadeTime);
                break;
            case RoomSceneObject4StoneStatus.Atk:
                Show(living: 1, stone: 0);
                // A blow of 2 seconds gives a clock of 1.2; AtkFade adds 0.8 and sets no new
                // animation, so the blow plays out under the fade.
                Phase.Clock.Start(sa.setAnimation("atk1", false) - FadeTime); // it is stone again when the blow has ended
                break;
        }
    }
}

/// <summary>The phases of a thunder god's statue.</summary>
public enum RoomSceneObject4StoneStatus
{
    None = 0,

    /// <summary>The statue rises out of the ground.</summary>
    Show = 1,

    Stone = 2,

    /// <summary>The statue is alive and fights.</summary>
    Hyper = 3,

    HyperFade = 4,

    /// <summary>The statue strikes once.</summary>
    Atk = 5,

    AtkFade = 6,
    Fade = 7,
}
