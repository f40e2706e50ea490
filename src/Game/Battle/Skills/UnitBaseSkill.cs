namespace Game.Battle;

/// <summary>
/// A skill that runs until it sets <see cref="normalOver"/>. It may have phases and get the animation events of its unit's
/// figure.
/// </summary>
public abstract partial class UnitBaseSkill : SkillInterval
{
    private Skeleton? heard;
    private Skeleton? completed;

    /// <summary>Whether the skill has done its work.</summary>
    public bool normalOver { get; protected set; }

    /// <summary>The phases, for skills that need some: fill this object's actions, then set <see cref="baseStatus"/>.</summary>
    public StatusObject<int>? statusObject { get; private set; }

    public virtual bool needStatusObject => false;

    public virtual bool needAnimationEvent => false;

    public virtual bool needAnimationComplete => false;

    /// <summary>The figure whose animation events the skill gets.</summary>
    public virtual SkeletonAnimation? unitSa => unit.sa;

    public int baseStatus
    {
        get => statusObject!.status;
        set => statusObject!.status = value;
    }

    public Dictionary<int, Action> statusActions => statusObject!.statusActions;

    public Dictionary<int, Action<float>> updateActions => statusObject!.updateActions;

    public override void initialize(Dictionary<string, object?>? parameters)
    {
        base.initialize(parameters);
        statusObject = needStatusObject ? new StatusObject<int>() : null;
        normalOver = false;
        elapsed = 0;
    }

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        normalOver = false;
        heard = needAnimationEvent ? unitSa?.state : null;
        heard?.EventReached += OnEvent;
        completed = needAnimationComplete ? unitSa?.state : null;
        completed?.Completed += OnComplete;
    }

    public override bool isDone() => normalOver;

    public override void update(float dt)
    {
        base.update(dt);
        if (normalOver)
            return;

        statusObject?.update(dt);
        enableUpdate(dt);
    }

    /// <summary>Runs in each frame until the skill is over.</summary>
    public virtual void enableUpdate(float dt) { }

    public virtual void AnimationEvent(AnimationTrack track, AnimationEvent happened) { }

    public virtual void AnimationComplete(AnimationTrack track) { }

    public override void stop(bool dispose)
    {
        heard?.EventReached -= OnEvent;
        completed?.Completed -= OnComplete;
        heard = completed = null;
        statusObject?.clearAction();
        statusObject = null;
        base.stop(dispose);
    }

    private void OnEvent(Skeleton figure, AnimationTrack track, AnimationEvent happened) => AnimationEvent(track, happened);

    private void OnComplete(Skeleton figure, AnimationTrack track) => AnimationComplete(track);
}
