/*
 * Plays a figure's animation once and then hides the figure, so that it can be shown again without
 * being created anew. A subclass creates the figure in start and sets the status to Stay to play
 * it; update moves on to Over when the animation's time has passed, and RoomEffects then puts the
 * effect aside.
 */
namespace Game.Battle;

/// <summary>A short effect in a scene. There are many, so those that have ended are used again.</summary>
public abstract class RoomEffectObject : UnitObject
{
    public RoomSceneObject sceneObject { get; set; } = null!;

    public SkeletonAnimation sa { get; protected set; } = null!;

    public bool isOver => status == RoomEffectStatus.Over;

    public RoomEffectStatus status
    {
        get => Phase.Current;
        set => Phase.Current = value;
    }

    private Phases<RoomEffectStatus> Phase => field ??= new(EnterPhase);

    protected abstract string Animation { get; }

    public override void update(float dt)
    {
        if (status == RoomEffectStatus.Stay && Phase.Clock.Passed(dt))
            status = RoomEffectStatus.Over;
    }

    public override void stop()
    {
        sa.removeFromParent();
        unit = null!;
    }

    private void EnterPhase(RoomEffectStatus phase)
    {
        if (phase == RoomEffectStatus.Over)
        {
            sa.visible = false;
        }
        else if (phase == RoomEffectStatus.Stay)
        {
            // An effect that is used again comes here with its figure hidden by Over, so it must
            // be made visible again.
            sa.setAlpha(1);
            sa.visible = true;
            // The clock runs for the length that setAnimation returns, so a longer animation needs
            // no change here.
            Phase.Clock.Start(sa.setAnimation(Animation, false));
        }
    }
}

/// <summary>The phases of a short effect.</summary>
public enum RoomEffectStatus
{
    None = 0,
    Stay = 1,
    Over = 2,
}
