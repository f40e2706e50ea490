namespace Game.Battle;

/// <summary>A jump out of sight: the foe leaps off, stays away for a while, and lands somewhere else.</summary>
/// <param name="landing">Returns the place of the landing. Called when the landing begins.</param>
/// <param name="landed">Called when the foe stands again.</param>
public sealed class FoeHop(Foe enemy, Func<Vector2> landing, Action landed)
{
    private readonly PhaseClock timer = new();
    private float timeAway;
    private string appearAni = "";

    public FoeHopStatus Status { get; private set; }

    /// <summary>Whether an animation event says that a landing foe is visible again.</summary>
    public static bool Shows(string moment) => moment is "event.show.trigger" or "event.appear.trigger";

    /// <param name="disappearAni">Null for a foe that is out of sight already.</param>
    /// <param name="disappearTime">Seconds from the leap to the landing.</param>
    public void Start(string? disappearAni, float disappearTime, string appearAni)
    {
        (timeAway, this.appearAni) = (disappearTime, appearAni);
        enemy.hiddenByState = enemy.hideUIByState = true;
        if (disappearAni == null)
        {
            StayAway();
            return;
        }

        var leap = enemy.playAnime(disappearAni, false);
        timeAway -= leap;
        Begin(FoeHopStatus.Prepare, leap);
    }

    public void Stop() => Status = FoeHopStatus.None;

    public void Update(float dt)
    {
        if (Status == FoeHopStatus.None || !timer.Passed(dt))
            return;

        switch (Status)
        {
            case FoeHopStatus.Prepare:
                StayAway();
                break;
            case FoeHopStatus.Stay:
                FoeLandings.Land(enemy, landing());
                Begin(FoeHopStatus.StayOver, enemy.playAnime(appearAni, false));
                break;
            default:
                Stop();
                landed();
                break;
        }
    }

    private void StayAway()
    {
        enemy.removeLinearVelocity();
        Begin(FoeHopStatus.Stay, timeAway);
    }

    private void Begin(FoeHopStatus phase, float seconds)
    {
        Status = phase;
        timer.Start(seconds);
    }
}

public enum FoeHopStatus
{
    None,

    /// <summary>The foe leaps off.</summary>
    Prepare,

    /// <summary>The foe is out of sight.</summary>
    Stay,

    /// <summary>The foe lands.</summary>
    StayOver,
}
