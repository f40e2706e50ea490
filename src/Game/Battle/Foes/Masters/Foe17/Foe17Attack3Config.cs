namespace Game.Battle;

/// <summary>Settings of <see cref="Foe17Attack3"/>.</summary>
public sealed partial class Foe17Attack3Config : FoeShootAttackConfig
{
    [Read("bullets")] public List<BulletConfig?> bulletConfig { get; private set; } = [];

    /// <summary>Where each snowball lands, counted from the child's feet.</summary>
    [Read] public List<Vector2> pos { get; private set; } = [];

    [Read] public List<float> warningTimes { get; private set; } = [];

    /// <summary>Seconds of a throw, for each entry of <see cref="warningTimes"/>.</summary>
    [Read] public List<float> atkTimes { get; private set; } = [];

    /// <summary>
    /// Indexes into <see cref="warningTimes"/>, of which each throw draws one. If this is empty, the entries come in order.
    /// </summary>
    [Read] public List<int> warningSeq { get; private set; } = [];

    protected override void StateLimits(AttackLimits limits)
    {
        limits.Known(bulletConfig);
        limits.NotEmpty(atkNames);
        limits.NotEmpty(warningTimes);
        limits.NotEmpty(atkTimes);
    }
}
