namespace Game.Battle;

/// <summary>Settings of <see cref="FoeMulAttack"/>.</summary>
public sealed partial class FoeMulAttackConfig : FoeAttackConfig
{
    /// <summary>Seconds for each strike. The list repeats.</summary>
    [Read] public List<float> prepareTimes { get; private set; } = [];

    /// <summary>Seconds for each strike. The list repeats.</summary>
    [Read] public List<float> warningTimes { get; private set; } = [];

    /// <summary>The smallest number of strikes; the largest is <see cref="FoeAttackConfig.count"/>.</summary>
    [Read] public int count1 { get; private set; }
}
