namespace Game.Meta;

/// <summary>A tech that the player has picked, as a saved run stores it.</summary>
public sealed record TechParamIns(int id, int level)
{
    public TechParamIns(Dictionary<string, object?>? saved) : this(saved.intValue("id"), saved.intValue("level")) { }

    public Dictionary<string, object?> toCacheData() => new() { ["id"] = id, ["level"] = level };
}
