namespace Game.Battle;

/// <summary>Settings of <see cref="Foe17Attack1"/>.</summary>
public sealed partial class Foe17Attack1Config : FoeShootAttackConfig
{
    /// <summary>
    /// One throw for each entry. With <c>select</c> "random" there are <c>count</c> throws, which draw from the entries.
    /// </summary>
    [Read("bullets")] public List<BulletConfig?> bulletConfig { get; private set; } = [];

    /// <summary>Where each snowball lands, counted from the child's feet.</summary>
    [Read] public List<Vector2> pos { get; private set; } = [];

    /// <summary>Seconds for each throw.</summary>
    [Read] public List<float> atkTimes { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        if (atkTimes.Count == 0)
            atkTimes = [atkTime];
    }

    protected override void StateLimits(AttackLimits limits)
    {
        limits.Known(bulletConfig);
        limits.NotEmpty(atkNames);
        limits.That(
            select is FoeSelectAttackType.sequence or FoeSelectAttackType.loop or FoeSelectAttackType.random,
            "select must be sequence, loop or random");
    }
}
