namespace Game.Battle;

/// <summary>
/// Settings of <see cref="Foe78Attack"/>. The number of feints before each dash is at least <see cref="minBlinkCount"/> and below
/// <see cref="maxBlinkCount"/>.
/// </summary>
public sealed partial class Foe78AttackConfig : FoeDashAttackConfig
{
    [Read] public int minBlinkCount { get; private set; }

    [Read] public int maxBlinkCount { get; private set; }

    [Read] public string disappearAni { get; private set; } = "jump1";

    [Read] public string appearAni { get; private set; } = "jump2";

    /// <summary>Distances beside the hero at which the foe appears. All are drawn once before any comes again.</summary>
    [Read] public List<float> pos { get; private set; } = [];

    protected override void StateLimits(AttackLimits limits) => limits.NotEmpty(pos);
}

/// <summary>Settings of <see cref="Foe78Attack2"/>.</summary>
public sealed partial class Foe78Attack2Config : FoeDashAttackConfig
{
    /// <summary>Seconds between the dashes of two copies.</summary>
    [Read] public float indexDelay { get; private set; }

    /// <summary>Where each copy lands, counted from the hero.</summary>
    [Read] public List<Vector2> pos { get; private set; } = [];

    /// <summary>The places are shuffled for each split.</summary>
    [Read] public bool randomPos { get; private set; }

    protected override void StateLimits(AttackLimits limits) => limits.NotEmpty(pos);
}
