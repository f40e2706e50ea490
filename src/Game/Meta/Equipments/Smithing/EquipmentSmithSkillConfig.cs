namespace Game.Meta;

/// <summary>The rate that smithing adds as a whole. It grows with each level and with the pieces used.</summary>
public sealed class EquipmentSmithSkillConfig : NSConfigObject
{
    public string? equipmentName { get; private set; }

    public string className { get; private set; } = "";

    public string? desc { get; private set; }

    /// <summary>Added for each used copy of the smithed piece.</summary>
    public double selfRate { get; private set; }

    /// <summary>Added for each other used piece with five stars.</summary>
    public double q5Rate { get; private set; }

    public double q4Rate { get; private set; }

    public double q3Rate { get; private set; }

    /// <summary>What each level adds, by range of levels.</summary>
    public List<double> rate { get; private set; } = [];

    /// <summary>The number of levels in each range of <see cref="rate"/>.</summary>
    public List<int> level { get; private set; } = [];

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

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        equipmentName = parameters.stringValue("equipmentName", null);
        className = parameters.stringValue("className", "EquipmentSmithSkillNone");
        desc = parameters.stringValue("desc", null);
        selfRate = parameters.doubleValue("selfRate");
        q5Rate = parameters.doubleValue("q5Rate");
        q4Rate = parameters.doubleValue("q4Rate");
        q3Rate = parameters.doubleValue("q3Rate");
        rate = parameters.doubleListValue("rate");
        level = parameters.intListValue("level");
    }
}
