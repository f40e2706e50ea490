namespace Game.Meta;

/// <summary>A number of stars, and what they mean for a piece of equipment.</summary>
/// <param name="colorString">Six hex digits.</param>
/// <param name="maxLevel">The highest level at this quality.</param>
/// <param name="resolve">The iron that the player gets for taking the piece apart.</param>
/// <param name="upgrade">The iron that a level costs.</param>
/// <param name="chip">The number of chips that make a new piece.</param>
public sealed record EquipmentQuality(
    int id, string key, string colorString, int maxLevel, EquipmentQualityResolve resolve, EquipmentQualityUpgrade upgrade, int chip)
{
    public const int Q0 = -1;
    public const int Q1 = 0;
    public const int Q2 = 1;
    public const int Q3 = 2;
    public const int Q4 = 3;
    public const int Q5 = 4;
    public const int Q6 = 5;
    public const int Max = 5;

    public static readonly Dictionary<int, EquipmentQuality> Qualitys = new EquipmentQuality[]
    {
        new(Q0, "0星", "83eb88", 15, new(10, 3), new(11, 5), 10),
        new(Q1, "1星", "83eb88", 15, new(10, 3), new(11, 5), 10),
        new(Q2, "2星", "3db8ff", 20, new(20, 3), new(22, 5), 20),
        new(Q3, "3星", "eb43ff", 25, new(30, 3), new(44, 5), 40),
        new(Q4, "4星", "ffa135", 30, new(40, 3), new(88, 5), 60),
        new(Q5, "5星", "ff4425", 35, new(50, 3), new(176, 5), 80),
        new(Q6, "6星", "ff4425", 40, new(60, 3), new(264, 5), 100),
    }.ToDictionary(static quality => quality.id);

    public string name { get; } = LocalizedUtils.StringForKey(key);

    /// <summary>The number of stars.</summary>
    public int qu => id + 1;

    public double getDisassembly(int level) => resolve.basic + resolve.extra * Math.Max(level - 1, 0);
}

/// <param name="basic">Iron for a piece at level 1.</param>
/// <param name="extra">Further iron for each level above 1.</param>
public readonly record struct EquipmentQualityResolve(double basic, double extra);

/// <param name="basic">Iron for the step from level 1 to 2; grows by 10 % with each further step.</param>
/// <param name="extra">Iron that each further step costs on top, times the number of levels above 1.</param>
public readonly record struct EquipmentQualityUpgrade(double basic, double extra)
{
    /// <summary>Iron for the step from this level to the next.</summary>
    public double CostAt(int level) => basic * MathF.Pow(1.1f, Math.Max(level - 1, 0)) + extra * Math.Max(level - 1, 0);
}
