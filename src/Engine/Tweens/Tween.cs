using System.Numerics;
using Engine.Scenes;

namespace Engine.Tweens;

/// <summary>
/// Moves a value from its current state to an end value. It starts in the next update, reads the start value then, and removes
/// itself at its end. Keep a reference only to stop it early; stopping a finished tween does nothing.
/// </summary>
public abstract class Tween
{
    /// <summary>For <see cref="Loops"/>: repeats until it is stopped.</summary>
    public const int Endless = -1;

    private readonly long born = Time.FrameCount;
    private object? target;
    private IMortal? mortal;
    private float time;
    private int pass;
    private bool started;

    private protected Tween() => TweenScheduler.Add(this);

    /// <summary>The node or screen element that it belongs to. If that is destroyed, the tween ends without callbacks.</summary>
    public object? Target
    {
        get => target;
        set
        {
            target = value;
            mortal = value as IMortal;
        }
    }

    /// <summary>Tells it from the other tweens of its target.</summary>
    public string? Tag { get; set; }

    /// <summary>The clock that it runs on. Steps of a sequence use the sequence's clock instead.</summary>
    public Clock Clock { get; set; }

    public float Delay { get; set; }

    /// <summary>
    /// One of <see cref="Tweens.Ease"/> or any function like them. By default a tween ends softly and a sequence runs
    /// evenly.
    /// </summary>
    public Func<float, float>? Ease { get; set; }

    public int Loops { get; set; } = 1;

    /// <summary>Every second loop runs back instead of starting over.</summary>
    public bool BackAndForth { get; set; }

    /// <summary>Rounds positions to whole pixels, so that a moving picture stays sharp.</summary>
    public bool WholePixels { get; set; }

    public Action? OnStart { get; set; }

    public Action? OnUpdate { get; set; }

    /// <summary>Called when it reaches its end.</summary>
    public Action? OnCompleted { get; set; }

    /// <summary>Called when it ends for any reason: it reached its end or was stopped.</summary>
    public Action? OnStopped { get; set; }

    public bool Paused { get; set; }

    public bool IsOver { get; private set; }

    /// <summary>Seconds of one loop.</summary>
    public float Duration { get; private protected set; }

    /// <summary>Seconds since the start of the current loop.</summary>
    public float Elapsed => IsOver ? Duration : Math.Clamp(time - Delay - pass * Duration, 0, Duration);

    internal TweenSequence? Sequence { get; set; }

    /// <summary>Seconds of the delay and all loops; an endless tween counts as one loop.</summary>
    internal float WholeDuration => Delay + Duration * Math.Max(1, Loops);

    private bool TargetIsGone => mortal is { Destroyed: true };

    public static Tween To<T>(T target, Func<T, float> get, Action<T, float> set, float end, float seconds) where T : class =>
        new ValueTween<T, float>(target, get, set, end, seconds, static (from, to, share) => from + (to - from) * share, MathF.Round);

    public static Tween To<T>(T target, Func<T, double> get, Action<T, double> set, double end, float seconds) where T : class =>
        new ValueTween<T, double>(target, get, set, end, seconds, static (from, to, share) => from + (to - from) * share, Math.Round);

    public static Tween To<T>(T target, Func<T, Vector2> get, Action<T, Vector2> set, Vector2 end, float seconds) where T : class =>
        new ValueTween<T, Vector2>(target, get, set, end, seconds, static (from, to, share) => from + (to - from) * share,
            static value => new Vector2(MathF.Round(value.X), MathF.Round(value.Y)));

    public static Tween To<T>(T target, Func<T, Color> get, Action<T, Color> set, Color end, float seconds) where T : class =>
        new ValueTween<T, Color>(target, get, set, end, seconds, Color.Lerp, static value => value);

    /// <summary>Sets the ease and returns the tween, for chained calls.</summary>
    public Tween WithEase(Func<float, float> ease)
    {
        Ease = ease;
        return this;
    }

    /// <summary>Ends it now. The value stays as it is or, with <paramref name="complete"/>, jumps to its end.</summary>
    public void Stop(bool complete = false)
    {
        if (IsOver)
            return;

        IsOver = true;
        if (complete && !TargetIsGone)
        {
            Guard.Run(JumpToEnd, "completing a tween");
            Raise(OnCompleted);
        }

        Raise(OnStopped);
    }

    internal void Update()
    {
        if (TargetIsGone)
            IsOver = true;
        if (IsOver || Paused)
            return;

        try
        {
            MoveTo(time + (born == Time.FrameCount ? 0 : Clock.Delta())); // the frame in which it was made is none of its time
        }
        catch (Exception exception)
        {
            Log.Error(exception, "a tween, which ends here");
            IsOver = true;
        }
    }

    /// <summary>Advances to that time, counted from the beginning of the delay, and runs all callbacks on the way.</summary>
    internal void MoveTo(float newTime)
    {
        if (IsOver)
            return;

        time = newTime;
        if (time < Delay)
            return;

        if (TargetIsGone)
        {
            IsOver = true;
            return;
        }

        if (!started)
        {
            started = true;
            ReadStart();
            Raise(OnStart);
        }

        while (!IsOver)
        {
            var inPass = time - Delay - pass * Duration;
            var ended = inPass >= Duration - 1e-4f; // sums of floats fall a little short
            Show(ended ? 1 : inPass / Duration);
            Raise(OnUpdate);
            if (!ended || IsOver)
                return;

            if (Loops >= 0 && pass + 1 >= Loops)
            {
                IsOver = true;
                Raise(OnCompleted);
                Raise(OnStopped);
                return;
            }

            pass++;
            if (!BackAndForth)
                BeginAgain();
            if (Duration < 0.001f)
                return; // an endless loop of next to nothing: once a frame is enough
        }
    }

    /// <summary>Returns to an earlier time without callbacks.</summary>
    internal void RewindTo(float earlier)
    {
        time = earlier;
        IsOver = false;
        if (!started)
            return;

        var inAll = Math.Max(0, time - Delay);
        pass = Duration > 0 ? (int)(inAll / Duration) : 0;
        if (Loops >= 0)
            pass = Math.Min(pass, Loops - 1);
        Show(Duration > 0 ? Math.Min(1, inAll / Duration - pass) : 0);
        if (time <= 0)
            started = false;
    }

    internal void JumpToEnd()
    {
        IsOver = true;
        if (!started)
            ReadStart();
        started = true;
        ApplyEnd(BackAndForth && Loops > 0 && Loops % 2 == 0 ? 0 : 1);
    }

    /// <summary>Reads the start value. Called once, before the first change.</summary>
    private protected abstract void ReadStart();

    /// <summary>Sets the value for that fraction of the way, after easing.</summary>
    private protected abstract void Apply(float share);

    private protected abstract float DefaultEase(float share);

    private protected virtual void BeginAgain() => Apply(0);

    /// <summary>Sets the end value, without the callbacks on the way there.</summary>
    private protected virtual void ApplyEnd(float share) => Apply(share);

    private protected void Raise(Action? callback)
    {
        if (callback != null)
            Guard.Run(callback, "a tween's callback");
    }

    private void Show(float share)
    {
        if (BackAndForth && pass % 2 == 1)
            share = 1 - share;
        Apply(Ease == null ? DefaultEase(share) : Ease(share));
    }
}
