namespace Engine.Figures;

/// <summary>
/// An animation that plays on one track of a figure. Higher tracks are blended over lower ones, by their <see cref="Alpha"/>.
/// It ends with the next animation on the same track.
/// </summary>
public sealed class AnimationTrack
{
    private readonly long born = Engine.Time.FrameCount;
    private float alpha = 1;
    private bool isNews;

    internal AnimationTrack(int index, string name, Animation motion, bool loop, float startAt)
    {
        Index = index;
        Animation = name;
        Motion = motion;
        Loop = loop;
        Time = Math.Clamp(startAt, 0, motion.Duration);
        NextEvent = motion.FirstEventFrom(Time);
    }

    /// <summary>Raised at the end of the animation, or after each pass of a loop.</summary>
    public event Action<AnimationTrack>? Completed;

    public int Index { get; }

    /// <summary>The name that was asked for, which may be an alias.</summary>
    public string Animation { get; }

    public bool Loop { get; }

    /// <summary>Seconds since the beginning of this pass.</summary>
    public float Time { get; internal set; }

    public float Duration => Motion.Duration;

    public float Alpha
    {
        get => alpha;
        set
        {
            isNews |= alpha != value;
            alpha = value;
        }
    }

    internal Animation Motion { get; }

    internal int NextEvent { get; set; }

    internal bool HasEnded { get; set; }

    /// <summary>True in the frame in which the animation was started: its time begins with the next frame.</summary>
    internal bool IsNew => born == Engine.Time.FrameCount;

    /// <summary>True once after a change of <see cref="Alpha"/>.</summary>
    internal bool TakeNews()
    {
        var was = isNews;
        isNews = false;
        return was;
    }

    internal void TellCompleted() => Completed?.Invoke(this);
}
