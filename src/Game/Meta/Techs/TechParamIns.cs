namespace Game.Meta;

/// <summary>The player chose this technique, as the record of a run has it.</summary>
public sealed record TechParamIns(int id, int level)
{
    public TechParamIns(Dictionary<string, object?>? saved) : this(saved.intValue("id"), saved.intValue("level")) { }

    public Dictionary<string, object?> toCacheData() => new() { ["id"] = id, ["level"] = level };
}
