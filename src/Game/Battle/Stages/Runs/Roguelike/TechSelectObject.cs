namespace Game.Battle;

/// <summary>How often the player has picked from one family of techs in this run.</summary>
public sealed class TechSelectObject(string type) : IWeightObject
{
    public string type { get; } = type;

    public int totalCount { get; set; }

    /// <summary>Number of picks since the last common one.</summary>
    public int selectCount { get; set; }

    public int weight => selectCount;

    public static TechSelectObject Load(Dictionary<string, object?>? saved) =>
        new(saved.stringValue("type", "")!) { totalCount = saved.intValue("totalCount"), selectCount = saved.intValue("selectCount") };

    public Dictionary<string, object?> toCacheData()
    {
        var saved = new Dictionary<string, object?> { ["type"] = type };
        saved.setInt("totalCount", totalCount);
        saved.setInt("selectCount", selectCount);
        return saved;
    }
}
