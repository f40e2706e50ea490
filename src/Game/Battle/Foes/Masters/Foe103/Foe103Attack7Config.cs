namespace Game.Battle;

/// <summary>Settings of <see cref="Foe103Attack7"/>, which stamps rows of seals.</summary>
public sealed partial class Foe103Attack7Config : FoeAttackConfig
{
    [Read("bullet")] public List<BulletConfig?> bulletConfig { get; private set; } = [];

    /// <summary>When each row comes, in seconds from the start of the wind-up.</summary>
    [Read] public List<float> startTime { get; private set; } = [];

    /// <summary>
    /// Where rows can begin, counted from the target's feet. A positive x points to the hermit. One entry is drawn for each row.
    /// </summary>
    [Read] public List<Vector2> pos { get; private set; } = [];

    /// <summary>The length of each row.</summary>
    [Read] public List<float> ranges { get; private set; } = [];

    protected override void StateLimits(AttackLimits limits)
    {
        limits.Known(bulletConfig);
        limits.That(bulletConfig.TrueForAll(static seal => seal?.size.X > 0), "a seal needs a width");
        limits.NotEmpty(ranges);
        limits.AboveZero(moveTime);
        limits.That(startTime.LastOrDefault() > prepareTime, "the last startTime must come after the wind-up");
    }
}
