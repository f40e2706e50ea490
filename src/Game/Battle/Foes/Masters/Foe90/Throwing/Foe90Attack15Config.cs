namespace Game.Battle;

/// <summary>Settings of <see cref="Foe90Attack15"/>.</summary>
public sealed partial class Foe90Attack15Config : FoeAttackConfig
{
    /// <summary>One bullet for each strike.</summary>
    [Read("bullet")] public List<BulletConfig?> bulletConfig { get; private set; } = [];

    /// <summary>Places, counted from the front of the family towards the hero.</summary>
    [Read] public List<Vector2> bulletPos { get; private set; } = [];

    /// <summary>Patterns with an index into <see cref="bulletPos"/> for each member. The head of the family draws one.</summary>
    [Read] public List<List<int>> bulletSeq { get; private set; } = [];

    /// <summary>Patterns with an index into <see cref="warningTimes"/> for each member. One is drawn.</summary>
    [Read] public List<List<int>> warningSeq { get; private set; } = [];

    [Read] public List<float> warningTimes { get; private set; } = [];

    /// <summary>Seconds that are added to the warning time. One entry is drawn.</summary>
    [Read] public List<float> extraWarningTimes { get; private set; } = [];

    /// <summary>The places are counted from the head of the family.</summary>
    [Read] public bool center { get; private set; }

    protected override void StateLimits(AttackLimits limits)
    {
        limits.Known(bulletConfig);
        limits.PointInto(bulletSeq, bulletPos);
        limits.That(bulletSeq.TrueForAll(static pattern => pattern.Count > 0), "no pattern of bulletSeq may be empty");
    }
}
