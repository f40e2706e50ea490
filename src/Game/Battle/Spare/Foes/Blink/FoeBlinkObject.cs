/*
 * Takes a foe through the phases Disappear, Wait, Appear and Stay. Entering a phase runs its entry
 * in statusActions, which may start the clock; each update runs the entry in updateActions, which
 * goes on to the next phase once the clock has run out. Call start() first, because it fills both
 * tables by assignment: handlers added before it would be lost. At the end, stop() shows the foe
 * again and lets go of its animation events.
 */
namespace Game.Battle;

/// <summary>Lets a foe vanish, and appear near its target. An attack starts that with <see cref="startBlink"/>.</summary>
public sealed class FoeBlinkObject(Foe enemy, HealthUnit attackTarget, FoeAttackConfig config)
{
    /// <summary>
    /// The foe counts as visible at first, so the first hiding does change the counts.
    /// </summary>
    private bool _enable = true;

    /// <summary>Called on entering a phase.</summary>
    public Dictionary<FoeBlinkObjectStatus, Action> statusActions { get; } = [];

    /// <summary>Called in every frame of a phase.</summary>
    public Dictionary<FoeBlinkObjectStatus, Action<float>> updateActions { get; } = [];

    /// <summary>The attack itself ends the reappearance, with <see cref="stopBlink"/>.</summary>
    public bool customAppear { get; init; }

    /// <summary>The attack moves the foe itself.</summary>
    public bool customBlinkMove { get; init; }

    public FoeBlinkObjectBlinkTiming blinkTiming { get; init; }

    public string disappearAnime { get; set; } = enemy.disappearAnime;

    public string appearAnime { get; set; } = enemy.appearAnime;

    /// <summary>Seconds that the foe stays away.</summary>
    public float waitDelay { get; set; }

    public FoeBlinkObjectStatus status
    {
        get => Phase.Current;
        set => Phase.Current = value;
    }

    /// <summary>
    /// Built on first use, since an initializer could not refer to this object's statusActions. A
    /// phase without an entry is entered silently.
    /// </summary>
    private Phases<FoeBlinkObjectStatus> Phase => field ??= new(phase => statusActions.GetValueOrDefault(phase)?.Invoke());

    /// <summary>The foe is visible.</summary>
    public bool enable
    {
        get => _enable;
        set
        {
            // Keeps the counts balanced: if the animation event has already shown the foe,
            // entering Stay must not subtract 1 a second time.
            if (_enable == value)
                return;

            _enable = value;
            // Hiding adds 1 and showing takes that 1 back, so whatever others have added to the
            // counts stays.
            enemy.hiddenCount += value ? -1 : 1;
            enemy.hideUICount += value ? -1 : 1;
        }
    }

    public void start()
    {
        statusActions[FoeBlinkObjectStatus.Disappear] = () =>
        {
            // The value returned by the animation call sets how long the phase lasts.
            Phase.Clock.Start(enemy.playDisappearAnime());
            enable = false;
        };
        statusActions[FoeBlinkObjectStatus.Wait] = () =>
        {
            Phase.Clock.Start(waitDelay);
            MoveAt(FoeBlinkObjectBlinkTiming.Wait);
        };
        statusActions[FoeBlinkObjectStatus.Appear] = () =>
        {
            // With customAppear no clock starts, and the phase lasts until stopBlink() is called.
            if (!customAppear)
                Phase.Clock.Start(enemy.playAppearAnime());
            MoveAt(FoeBlinkObjectBlinkTiming.Appear);
        };
        statusActions[FoeBlinkObjectStatus.Stay] = () => enable = true;
        updateActions[FoeBlinkObjectStatus.Disappear] = dt => GoOn(dt, FoeBlinkObjectStatus.Wait);
        updateActions[FoeBlinkObjectStatus.Wait] = dt => GoOn(dt, FoeBlinkObjectStatus.Appear);
        updateActions[FoeBlinkObjectStatus.Appear] = dt =>
        {
            if (!customAppear)
                GoOn(dt, FoeBlinkObjectStatus.Stay);
        };
        // The empty handler gives Stay an entry, without which a later += on this key would throw.
        updateActions[FoeBlinkObjectStatus.Stay] = static _ => { };
        enemy.sa?.state.EventReached += OnAnimationEvent;
    }

    public void startBlink() => status = FoeBlinkObjectStatus.Disappear;

    public void stopBlink() => status = FoeBlinkObjectStatus.Stay;

    /// <summary>
    /// Before startBlink() the status has no entry, so nothing happens.
    /// </summary>
    public void update(float dt) => updateActions.GetValueOrDefault(status)?.Invoke(dt);

    public void stop()
    {
        enable = true;
        // Without this the animation state would go on calling this object after its end.
        enemy.sa?.state.EventReached -= OnAnimationEvent;
        // Raised only here, so blinks within one start and stop share a distance, and the next
        // object takes the following one.
        enemy.otherData.blinkCount++;
    }

    private void GoOn(float dt, FoeBlinkObjectStatus next)
    {
        if (Phase.Clock.Passed(dt))
            status = next;
    }

    private void MoveAt(FoeBlinkObjectBlinkTiming timing)
    {
        // Both phases call this, but only the one that matches blinkTiming moves the foe, so it
        // moves once per blink.
        if (blinkTiming == timing && !customBlinkMove)
            enemy.resetPosition(attackTarget, config.moveDistance.AtOrLast(enemy.otherData.blinkCount), config.type);
    }

    private void OnAnimationEvent(Skeleton figure, AnimationTrack track, AnimationEvent happened)
    {
        // Lets the animation show the foe at a chosen moment, before Stay begins.
        if (happened.Name == "event.blink.show")
            enable = true;
    }
}

public enum FoeBlinkObjectStatus
{
    None,
    Disappear,
    Wait,
    Appear,
    Stay,
}

/// <summary>When the foe is moved to its new place.</summary>
public enum FoeBlinkObjectBlinkTiming
{
    Wait,
    Appear,
}
