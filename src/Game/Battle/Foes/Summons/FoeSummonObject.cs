/*
 * Runs one summon as a timed series of waves. After start has reset the counters and the clock,
 * update creates waves by interval until the duration has passed, and then sets Over. Each created
 * foe is placed by PlaceOf, kept in _foes and watched for its death, which takes it out again. The
 * object can be deleted only when it is Over and _foes is empty. Calling stop sends the remaining
 * foes away and drops the listeners of its events.
 */
namespace Game.Battle;

/// <summary>One summon: waves of foes come, and those who still live leave when their summoner is gone.</summary>
public sealed class FoeSummonObject : UnitObject
{
    private readonly List<Foe> _foes = [];
    private int _currentCount;
    /// <summary>
    /// Runs on through all waves, while the index within a wave begins at 0 each time.
    /// </summary>
    private int _foeIndex;
    private float _curInterval;
    private readonly PhaseClock duration = new();

    public event Action? createWaveAction;

    public event Action<FoeSummonUnitConfig, Foe>? createUnitAction;

    public event Action<Unit>? deleteUnitAction;

    /// <summary>No more foes will come.</summary>
    public event Action? summonOverAction;

    public required FoeSummonConfig config { get; init; }

    /// <summary>The unit from which the places of summoned foes can be counted.</summary>
    public HealthUnit? attackTarget { get; init; }

    public Foe enemy => (Foe)unit;

    public FoeSummonStatus status { get; private set; }

    public bool deleteLater => status == FoeSummonStatus.Over && _foes.Count == 0;

    public override void start()
    {
        _foes.Clear();
        _currentCount = _foeIndex = 0;
        _curInterval = config.interval; // the first wave comes at once
        duration.Start(config.duration);
        status = FoeSummonStatus.Stay;
    }

    public override void update(float dt)
    {
        if (status != FoeSummonStatus.Stay)
            return;

        // Comes before the clock is checked, so a wave that is due in the last frame still
        // appears.
        createFoeByInterval(dt);
        if (!duration.Passed(dt))
            return;

        status = FoeSummonStatus.Over;
        summonOverAction.Tell();
    }

    public override void stop()
    {
        removeAllFoes();
        createWaveAction = null;
        createUnitAction = null;
        deleteUnitAction = null;
        summonOverAction = null;
    }

    public void removeAllFoes()
    {
        foreach (var foe in _foes)
        {
            // Stops listening before the foe leaves, so that a death told on the way out can't
            // change _foes during this loop.
            Forget(foe);
            if (foe.active)
                foe.enterLeaveState();
        }

        _foes.Clear();
    }

    public void createFoeByInterval(float dt)
    {
        // With an interval of 3, start leaves _curInterval at 3, so the first update passes; after
        // the reset to 0, the next wave takes 3 more seconds. An interval of 0 or less brings no
        // waves from here.
        if (_currentCount >= config.count || config.interval <= 0 || (_curInterval += dt) < config.interval)
            return;

        _curInterval = 0;
        createFoe();
    }

    /// <summary>Creates one wave, as far as <see cref="FoeSummonConfig.max"/> allows.</summary>
    public void createFoe()
    {
        var wave = new List<Foe>();
        // With a max of 5 and 4 foes present, a wave of 3 adds one and ends. _foeIndex moves on
        // even for an entry that gave no foe.
        for (var i = 0; i < config.foe.Count && (config.max <= 0 || _foes.Count < config.max); i++, _foeIndex++)
        {
            if (createFoe(config, config.foe[i], config.isGroup ? _foeIndex : i) is { } foe)
                wave.Add(foe);
        }

        // Each foe gets the list of the whole wave, itself included.
        if (config.needRelevance)
            wave.ForEach(foe => foe.addRelevanceFoes(wave));
        // A wave counts even if max left no room for any foe.
        _currentCount++;
        createWaveAction.Tell();
    }

    public Foe? createFoe(FoeSummonConfig config, FoeSummonUnitConfig entry, int index)
    {
        // Gives null for an unknown kind or when no foe could be created; the wave then goes on
        // without it.
        if (enemy.FindKind(entry.id) is not { } kind
            || enemy.createFoe(kind, PlaceOf(entry), config.avatar, config.avatarHeathType, index) is not { } foe)
            return null;

        foe.deathAction += Foe_DeathAction;
        _foes.Add(foe);
        createUnitAction.Tell(entry, foe);
        return foe;
    }

    private static float Between(float least, float most) => least + FloatConvert.toCCRandom01(most - least);

    private Vector2 PlaceOf(FoeSummonUnitConfig entry)
    {
        var (own, target) = (enemy.footCenter, (attackTarget ?? enemy).footCenter);
        // For places counted from the summoner, its facing decides; otherwise, whether it stands
        // to the right of the target.
        var right = entry.relative is FoeSummonRelativeType.FoeXY or FoeSummonRelativeType.FoeX ? enemy.isFaceRight : own.X > target.X;
        // A random place needs both corners; if either is zero, the fixed pos is used.
        var offset = entry.minPos != default && entry.maxPos != default
            ? new Vector2(Between(entry.minPos.X, entry.maxPos.X), Between(entry.minPos.Y, entry.maxPos.Y))
            : entry.pos;
        // With an X of 2, type same and the summoner left of its target, both sides are false, so
        // X becomes -2 and the foe appears on the summoner's side.
        if (right == (entry.type == FoePositionType.opposite))
            offset.X = -offset.X;

        // HeroX and FoeX take only X from the unit and keep the configured Y as it is. Any other
        // name gives zero and ignores the offset.
        return entry.relative switch
        {
            FoeSummonRelativeType.HeroXY => target + offset,
            FoeSummonRelativeType.FoeXY => own + offset,
            FoeSummonRelativeType.HeroX => offset with { X = target.X + offset.X },
            FoeSummonRelativeType.FoeX => offset with { X = own.X + offset.X },
            _ => Vector2.Zero,
        };
    }

    private void Foe_DeathAction(Unit unit)
    {
        // A foe that is no longer in the list is ignored, so its removal is told only once.
        if (unit is not Foe foe || !_foes.Remove(foe))
            return;

        Forget(foe);
        deleteUnitAction.Tell(unit);
    }

    private void Forget(Foe foe)
    {
        enemy.removeFoe(foe, config.avatar);
        foe.deathAction -= Foe_DeathAction;
    }
}

/// <summary>
/// Waves come only in Stay, which start sets; Over follows when the duration has passed.
/// </summary>
public enum FoeSummonStatus
{
    None,
    Prepare,
    Stay,
    Over,
}
