namespace Game.Battle;

/// <summary>Settings of the attacks that the captain's copies make together.</summary>
public abstract partial class Foe19BaseCopyAttackConfig : FoeAttackConfig
{
    /// <summary>Where each copy lands, counted from the target. A positive x points to the nearer end of the field.</summary>
    [Read] public List<Vector2> pos { get; private set; } = [];

    [Read("bullet")] public List<BulletConfig?> bulletConfig { get; private set; } = [];

    /// <summary>Number of shots of each copy.</summary>
    [Read] public List<int> bulletCount { get; private set; } = [];

    /// <summary>Patterns of shots. The first copy draws one for all.</summary>
    [Read] public List<List<int>> bulletSeq { get; private set; } = [];

    [Read] public List<Vector2> bulletPos { get; private set; } = [];

    /// <summary>Seconds after which the copies jump away, whatever they are doing.</summary>
    [Read] public float disappearTime { get; private set; }

    protected override void StateLimits(AttackLimits limits)
    {
        limits.Known(bulletConfig);
        limits.NotEmpty(pos);
        limits.NotEmpty(bulletCount);
        limits.NotEmpty(bulletPos);
        limits.That(bulletSeq.Count > 0 && bulletSeq.TrueForAll(static pattern => pattern.Count > 0), "bulletSeq needs patterns");
    }
}
