namespace Game.Battle;

/// <summary>
/// Settings of <see cref="Foe28Attack3"/>: a strike from above, and drum rolls. The last entry of each list serves all further
/// rolls.
/// </summary>
public sealed partial class Foe28Attack3Config : FoeBlinkAttackConfig
{
    public DrumRingsConfig Rings { get; private set; } = null!;

    /// <summary>Only the length of an entry counts, as the number of rolls. One entry is drawn.</summary>
    [Read] public List<List<int>> seq { get; private set; } = [];

    /// <summary>The most seconds that a roll takes when another one follows.</summary>
    [Read] public List<float> atkTimes { get; private set; } = [];

    /// <summary>The width of the marked circle.</summary>
    [Read] public float circleRange { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        Rings = new DrumRingsConfig(parameters);
    }

    protected override void StateLimits(AttackLimits limits)
    {
        Rings.StateLimits(limits);
        limits.NotEmpty(seq);
        limits.NotEmpty(atkNames);
        limits.NotEmpty(atkTimes);
        limits.AboveZero(circleRange);
    }
}
