namespace Engine.Tweens;

/// <summary>Updates all tweens once a frame, and finds, pauses and stops them by their targets.</summary>
public static class TweenScheduler
{
    // Large enough for the fullest battle: 6000 tweens and 400 sequences.
    private static readonly List<Tween> Running = new(6400);

    internal static int Count => Running.Count;

    /// <summary>The first tween of that target and tag, or null.</summary>
    public static Tween? Find(object target, string? tag = null)
    {
        foreach (var tween in Running)
        {
            if (Belongs(tween, target, tag))
                return tween;
        }

        return null;
    }

    /// <summary>Stops all tweens of a target, or only those with the tag.</summary>
    public static void Stop(object target, string? tag = null, bool complete = false)
    {
        var count = Running.Count; // what the callbacks create stays
        for (var i = 0; i < count; i++)
        {
            if (Belongs(Running[i], target, tag))
                Running[i].Stop(complete);
        }
    }

    public static void Pause(object target) => SetPaused(target, true);

    public static void Resume(object target) => SetPaused(target, false);

    internal static void Add(Tween tween) => Running.Add(tween);

    internal static void Update()
    {
        var count = Running.Count; // tweens created meanwhile start in the next frame
        for (var i = 0; i < count; i++)
        {
            if (Running[i].Sequence == null)
                Running[i].Update();
        }

        Running.RemoveAll(static tween => tween.IsOver || tween.Sequence != null);
    }

    internal static void Reset() => Running.Clear();

    private static bool Belongs(Tween tween, object target, string? tag) =>
        tween is { IsOver: false, Sequence: null } && ReferenceEquals(tween.Target, target) && (tag == null || tween.Tag == tag);

    private static void SetPaused(object target, bool paused)
    {
        foreach (var tween in Running)
        {
            if (Belongs(tween, target, tag: null))
                tween.Paused = paused;
        }
    }
}
