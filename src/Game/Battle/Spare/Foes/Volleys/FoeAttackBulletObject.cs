namespace Game.Battle;

/// <summary>
/// The clock of one row of shots: it waits for its turn, and then asks for a shot after each <c>duration</c>, <c>count</c> times.
/// </summary>
public sealed class FoeAttackBulletObject
{
    private const string FromHero = "hero";

    private Action<FoeAttackBulletObject, FoeAttackCreateBulletParameters>? createBulletEvent;
    private readonly PhaseClock timer = new();
    private float _prepareTime;
    private int _count;

    public BulletConfig config { get; private set; } = null!;

    /// <summary>Where the latest shot was to go.</summary>
    public FoeAttackCreateBulletParameters parameters { get; private set; }

    public FoeAttackBulletObjectStatus status { get; private set; }

    /// <param name="prepareTime">Seconds until the row begins.</param>
    /// <param name="createBulletEvent">Called to create a shot.</param>
    public void start(
        BulletConfig config, float prepareTime, Action<FoeAttackBulletObject, FoeAttackCreateBulletParameters> createBulletEvent)
    {
        (this.config, _prepareTime, this.createBulletEvent) = (config, prepareTime, createBulletEvent);
        reset();
    }

    /// <summary>Starts the row from the beginning again.</summary>
    public void reset()
    {
        (_count, parameters, status) = (0, default, FoeAttackBulletObjectStatus.Prepare);
        timer.Start(_prepareTime);
    }

    public void stop() => createBulletEvent = null;

    public void update(float dt)
    {
        if (status is not (FoeAttackBulletObjectStatus.Prepare or FoeAttackBulletObjectStatus.Stay) || !timer.Passed(dt))
            return;

        timer.Start(config.duration);
        if (status == FoeAttackBulletObjectStatus.Prepare)
            status = FoeAttackBulletObjectStatus.Stay;
        else
            Shoot();
    }

    private void Shoot()
    {
        var countedFrom = config.type == FromHero ? FoeAttackBulletLocationType.Hero : FoeAttackBulletLocationType.Foe;
        parameters = config.location.Count == 0
            ? new(0, FoeAttackBulletLocationType.Aim)
            : new(config.location.Cycled(_count), countedFrom);
        if (++_count >= config.count)
            status = FoeAttackBulletObjectStatus.Over;
        createBulletEvent?.Invoke(this, parameters);
    }
}

public enum FoeAttackBulletObjectStatus
{
    None,

    /// <summary>The row waits for its turn.</summary>
    Prepare,

    /// <summary>The row shoots.</summary>
    Stay,
    Over,
}

/// <summary>The x of a shot's target.</summary>
/// <param name="location">Distance from what <paramref name="type"/> names.</param>
public readonly record struct FoeAttackCreateBulletParameters(float location, FoeAttackBulletLocationType type);

public enum FoeAttackBulletLocationType
{
    /// <summary>Ahead of the foe.</summary>
    Foe,

    /// <summary>Right at the target.</summary>
    Aim,

    /// <summary>Beside the target.</summary>
    Hero,
}
