namespace Game.Meta;

/// <summary>How many stages a breakthrough skips, and what its levels cost and add.</summary>
public sealed partial class BreakthroughConfig : UnitConfig
{
    internal static readonly UnitValueType[] Types =
    [
        new(
            UnitValueType.EnergyLimit,
            UnitCalculate.EffectAddMultiply,
            UnitCalculate.EffectAddMultiply,
            nameof(UnitValueConfig),
            nameof(UnitValueData)),
    ];

    public override UnitValueType[] types => Types;

    [Read] public int baseStage { get; private set; }

    /// <summary>Also skips this share of the player's highest stage.</summary>
    [Read] public float stageRate { get; private set; }

    /// <summary>The id of the energy that a breakthrough costs.</summary>
    [Read] public int energy { get; private set; }

    /// <summary>Further skipped stages for each level above the first.</summary>
    [Read] public int levelStage { get; private set; }
}
