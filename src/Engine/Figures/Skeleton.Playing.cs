namespace Engine.Figures;

/// <summary>The animations that a figure plays, one on each track, and the events that they bring.</summary>
partial class Skeleton
{
    private readonly List<AnimationTrack?> tracks = [];

    /// <summary>
    /// Raised for each event of an animation, in each pass of a loop, even if a long frame passes several. The figure has the pose of that
    /// moment.
    /// </summary>
    public event Action<Skeleton, AnimationTrack, AnimationEvent>? EventReached;

    /// <summary>Raised when an animation ends on any track, and after each pass of a loop.</summary>
    public event Action<Skeleton, AnimationTrack>? Completed;

    private bool IsPlaying
    {
        get
        {
            foreach (var track in tracks)
            {
                if (track != null)
                    return true;
            }

            return false;
        }
    }

    /// <summary>
    /// Replaces the animation of a track and starts from the beginning, even if it is the same one. The figure takes its first pose at once.
    /// </summary>
    /// <returns>The duration in seconds at normal speed. An unknown or empty name plays nothing and returns 0.</returns>
    public float Play(string? name, bool loop, int track = 0, float startAt = 0)
    {
        if (string.IsNullOrEmpty(name) || data == null || track < 0)
            return 0;

        if (data.Find(name) is not { } animation)
        {
            Log.WarnOnce($"animation {data.Key} {name}", $"the figure '{data.Key}' has no animation '{name}'");
            return 0;
        }

        while (tracks.Count <= track)
            tracks.Add(null);
        tracks[track] = new AnimationTrack(track, name, animation, loop, startAt);
        Pose();
        return animation.Duration;
    }

    /// <summary>The animation on that track, or null.</summary>
    public AnimationTrack? Track(int index) => index >= 0 && index < tracks.Count ? tracks[index] : null;

    /// <summary>Stops that track. If no other is playing, the figure keeps its pose.</summary>
    public void ClearTrack(int index)
    {
        if (Track(index) == null)
            return;

        tracks[index] = null;
        if (IsPlaying)
            Pose();
    }

    public void ClearTracks() => tracks.Clear();

    private void Advance(float seconds)
    {
        if (seconds <= 0)
            return;

        var moved = false;
        for (var i = 0; i < tracks.Count; i++) // a subscriber may play, clear or destroy
        {
            if (tracks[i] is { } track)
                moved |= Advance(track, track.IsNew ? 0 : seconds);
        }

        if (moved && IsPlaying)
            Pose();
    }

    /// <summary>Advances one track and raises the events that it passes. Returns whether the figure may look different now.</summary>
    private bool Advance(AnimationTrack track, float seconds)
    {
        var motion = track.Motion;
        var end = track.Time + seconds;
        while (true)
        {
            if (!TellEvents(track, Math.Min(end, motion.Duration)))
                return true;

            if (end < motion.Duration || track.HasEnded)
                break;

            track.Time = motion.Duration;
            track.HasEnded = !track.Loop || motion.Duration <= 0;
            try
            {
                track.TellCompleted();
                Completed?.Invoke(this, track);
            }
            catch (Exception exception)
            {
                Log.Error(exception, $"the end of '{track.Animation}' of '{Owner.Name}'");
            }

            if (Track(track.Index) != track)
                return true;

            if (track.HasEnded)
                return true;

            end -= motion.Duration;
            track.Time = 0;
            track.NextEvent = 0;
        }

        track.Time = Math.Min(end, motion.Duration);
        return !track.HasEnded || track.TakeNews();
    }

    /// <summary>Returns false if a listener has replaced the track's animation: then its remaining events are dropped.</summary>
    private bool TellEvents(AnimationTrack track, float until)
    {
        var events = track.Motion.Events;
        while (track.NextEvent < events.Count && events[track.NextEvent].Time <= until)
        {
            var (time, news) = events[track.NextEvent++];
            if (EventReached == null)
                continue;

            // Listeners need hand and hit box where they are at this event, even if the frame lasts much longer.
            track.Time = time;
            Pose();
            foreach (var subscriber in Delegate.EnumerateInvocationList(EventReached))
            {
                try
                {
                    subscriber(this, track, news);
                }
                catch (Exception exception)
                {
                    Log.Error(exception, $"'{news.Name}' of '{Owner.Name}'");
                }

                if (EventReached == null)
                    break; // sent back to the pool
            }

            if (Track(track.Index) != track)
                return false;
        }

        return true;
    }
}
