/*
 * Runs one animation on its own track through the phases MixStart, Mix and MixOver, and sets the
 * track's alpha to fade it in and out. startWithSa must come first and leaves the object in Stay,
 * then resetWithAnimationName starts the animation and update moves it on. At the end it goes back
 * to Stay, or to MixStart if it loops. stop clears the track and lets go of the figure.
 */
namespace Game.Battle;

/// <summary>An animation that fades in over a figure's current one, and out again.</summary>
public sealed class UnitMixAnimationObject
{
    /// <summary>
    /// Share of the animation's length that each fade takes.
    /// </summary>
    private const float FadeShare = 0.2f;
    private const int UsualLimit = 3;

    private UnitMixDisplayStatus _status;
    private AnimationTrack? track;
    /// <summary>
    /// Seconds spent in the current phase, not in the whole animation.
    /// </summary>
    private float currentDelay;
    private int _limitCount = UsualLimit;

    public SkeletonAnimation? sa { get; private set; }

    public string name { get; init; } = "";

    public bool mixLoop { get; init; }

    public int trackIndex { get; init; } = 1;

    public string animationName { get; private set; } = "";

    public float mixStartDelay { get; private set; }

    public float mixDelay { get; private set; }

    public float mixOverDelay { get; private set; }

    public float animationDelay => mixStartDelay + mixDelay + mixOverDelay;

    public int limitCount
    {
        get => _limitCount;
        // 0 stands for the usual limit of 3.
        init => _limitCount = value == 0 ? UsualLimit : value;
    }

    /// <summary>How often the animation was requested while it was playing.</summary>
    public int currentLimitCount { get; private set; }

    public UnitMixDisplayStatus status
    {
        get => _status;
        private set
        {
            // Is stored before Play runs, because Play may set Stay itself when there is no track,
            // and that value must remain.
            _status = value;
            currentDelay = 0;
            if (value == UnitMixDisplayStatus.Stay)
                Clear();
            else if (value == UnitMixDisplayStatus.MixStart)
                Play();
        }
    }

    public void startWithSa(SkeletonAnimation sa)
    {
        this.sa = sa;
        status = UnitMixDisplayStatus.Stay;
    }

    public float resetWithAnimationName(string name)
    {
        animationName = name;
        status = UnitMixDisplayStatus.MixStart;
        return animationDelay;
    }

    /// <returns>Whether the object is free for another animation.</returns>
    public bool checkStatus()
    {
        if (status == UnitMixDisplayStatus.Stay)
            return true;

        currentLimitCount++;
        return false;
    }

    public void removeStatus() => status = UnitMixDisplayStatus.Stay;

    public bool isDone() => status == UnitMixDisplayStatus.Stay;

    public void update(float dt)
    {
        switch (status)
        {
            case UnitMixDisplayStatus.MixStart:
                // The alpha is taken before dt is added, so the first update still shows 0. A fade
                // without length would divide by zero and is therefore shown in full at once.
                track!.Alpha = mixStartDelay > 0 ? Math.Min(currentDelay / mixStartDelay, 1) : 1;
                if (Passed(dt, mixStartDelay))
                    _status = UnitMixDisplayStatus.Mix;
                break;

            case UnitMixDisplayStatus.Mix:
                track!.Alpha = 1;
                if (Passed(dt, mixDelay))
                    _status = UnitMixDisplayStatus.MixOver;
                break;

            case UnitMixDisplayStatus.MixOver:
                track!.Alpha = mixOverDelay > 0 ? Math.Max(1 - currentDelay / mixOverDelay, 0) : 0;
                // Uses the property, because Stay must clear the track and MixStart must play the
                // animation again.
                if (Passed(dt, mixOverDelay))
                    status = mixLoop ? UnitMixDisplayStatus.MixStart : UnitMixDisplayStatus.Stay;
                break;
        }
    }

    public void stop()
    {
        // Clear needs the figure, so it runs before sa is set to null.
        Clear();
        sa = null;
    }

    private bool Passed(float dt, float delay)
    {
        currentDelay += dt;
        if (currentDelay < delay)
            return false;

        // Time beyond the phase is dropped: with 0.19 s of 0.2 s gone, a step of 0.05 s starts the
        // next phase at 0 and not at 0.04.
        currentDelay = 0;
        return true;
    }

    private void Play()
    {
        Clear();
        track = sa?.setAnimationForTrack(trackIndex, animationName, mixLoop);
        if (track == null)
        {
            // An animation that can't be played leaves the object done, so its owner removes it at
            // the next update.
            status = UnitMixDisplayStatus.Stay;
            return;
        }

        track.Alpha = 0;
        // An animation of 1 s fades in for 0.2 s, stays for 0.6 s and fades out for 0.2 s.
        mixStartDelay = mixOverDelay = FadeShare * track.Duration;
        mixDelay = track.Duration - mixStartDelay - mixOverDelay;
    }

    private void Clear()
    {
        track = null;
        // The figure may be gone before the animation ends, and then there is no track to clear.
        if (sa.IsAlive())
            sa.clearTrack(trackIndex);
    }
}
