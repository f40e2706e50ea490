namespace Game.Meta;

/// <summary>The rate that smithing adds as a whole. It grows with each level and with the pieces used.</summary>
public sealed partial class EquipmentSmithSkillConfig : NSConfigObject
{
    [Read] public string className { get; private set; } = "EquipmentSmithSkillNone";

    [Read] public string? desc { get; private set; }

    /// <summary>Added for each used copy of the smithed piece.</summary>
    [Read] public double selfRate { get; private set; }

    /// <summary>Added for each other used piece with five stars.</summary>
    [Read] public double q5Rate { get; private set; }

    [Read] public double q4Rate { get; private set; }

    [Read] public double q3Rate { get; private set; }

    /// <summary>What each level adds, by range of levels.</summary>
    [Read] public List<double> rate { get; private set; } = [];

    /// <summary>The number of levels in each range of <see cref="rate"/>.</summary>
    [Read] public List<int> level { get; private set; } = [];

    public int configId => id;

    public double getRateByLevel(int lv)
    {
        var sum = 0.0;
        for (var i = 0; i < level.Count && lv > 0; lv -= level[i++])
            sum += rate.ElementAtOrDefault(i) * Math.Min(lv, level[i]);
        return sum;
    }

    /// <summary>
    /// The rate that the pieces for one level add. Pieces with fewer than three or more than five stars add nothing.
    /// </summary>
    public double RateFor(EquipmentSmithUpgradeMaterialConfig step) => step.mats.Sum(mat => mat.cnt * (
        mat.type == EquipmentSmithUpgradeMaterial.Self
            ? step.quality is >= 3 and <= 5 ? selfRate : 0
            : mat.quality switch { 3 => q3Rate, 4 => q4Rate, 5 => q5Rate, _ => 0 }));
}
