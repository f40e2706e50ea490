namespace Engine.Sound;

/// <summary>A clip that is being played.</summary>
internal sealed class Voice
{
    private AudioClip? clip;
    private int at;
    private float gain;
    private bool isNew;
    private int fade;

    public string Id { get; private set; } = "";

    public AudioCategory Category { get; private set; }

    /// <summary>Volume of this call times that of the sound.</summary>
    public float Volume { get; private set; }

    /// <summary>The frame that is heard next.</summary>
    public int Place => at;

    /// <summary>A running number: the voice with the lowest one is the oldest.</summary>
    public long Started { get; private set; }

    public bool Loops { get; private set; }

    /// <summary>Whether the others are softer while it sounds.</summary>
    public bool Leads { get; private set; }

    public bool IsPaused { get; set; }

    /// <summary>Whether it is fading out.</summary>
    public bool IsEnding { get; private set; }

    public bool IsFree => clip == null;

    public string ClipName => clip?.Name ?? "";

    public void Start(string id, AudioClip newClip, AudioCategory category, float volume, long number, bool loops, bool leads = false)
    {
        (Id, clip, Category, Volume, Started, Loops, Leads) = (id, newClip, category, volume, number, loops, leads);
        (at, fade, isNew, IsPaused, IsEnding) = (0, 0, true, false, false);
    }

    /// <summary>Begins at that frame, fading in.</summary>
    public void GoOnFrom(int frame, double seconds) => (at, fade) = (frame, (int)(seconds * AudioClip.Rate));

    /// <param name="seconds">How long it fades out. It always takes some milliseconds: a sudden end would click.</param>
    public void End(double seconds = 0)
    {
        var frames = (int)(seconds * AudioClip.Rate);
        fade = IsEnding ? Math.Min(fade, frames) : frames;
        IsEnding = true;
    }

    /// <summary>Advances without being mixed.</summary>
    public void Skip(int frames)
    {
        if (clip == null || IsPaused && !IsEnding)
            return;

        at += frames;
        if (at >= clip.FrameCount && Loops)
            at %= Math.Max(1, clip.FrameCount);
        fade = Math.Max(0, fade - frames);
        if (IsEnding && fade == 0 || at >= clip.FrameCount)
            clip = null;
    }

    /// <summary>Adds its samples to the sum: left and right in turn.</summary>
    public void Mix(Span<float> sum, float categoryVolume)
    {
        if (clip == null)
            return;

        var frames = sum.Length / 2;
        var goal = IsEnding || IsPaused ? 0 : Volume * categoryVolume;
        if (isNew)
            gain = fade > 0 ? 0 : goal;
        var target = fade > frames ? gain + (goal - gain) * frames / fade : goal;
        if (IsPaused && gain == 0 && !IsEnding)
            return;

        isNew = false;
        var step = (target - gain) / frames;
        var samples = ReadOnlySpan<short>.Empty;
        var channels = clip.Channels;
        for (var i = 0; i < sum.Length; i += 2)
        {
            if (at >= clip.FrameCount)
            {
                if (!Loops || clip.FrameCount == 0)
                {
                    clip = null;
                    return;
                }

                at = 0;
                samples = default;
            }

            if (samples.IsEmpty)
                samples = clip.From(at);
            sum[i] += samples[0] * gain;
            sum[i + 1] += samples[channels - 1] * gain;
            samples = samples[channels..];
            gain += step;
            at++;
        }

        gain = target;
        fade = Math.Max(0, fade - frames);
        if (IsEnding && fade == 0)
            clip = null;
    }
}
