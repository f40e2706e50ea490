namespace Game.Modes;

/// <summary>A part of the houses of one band.</summary>
public sealed class HousePartConfig : NSConfigObject
{
    public HousePartUpgradeConfig upgrade { get; private set; } = new();
    public UpgradePartConfig? part { get; private set; }

    public string name => part?.name ?? "";
    public string url => part?.url ?? "";

    public override void initializeByParameters(Dictionary<string, object?>? parameters) =>
        upgrade = parameters.objectValue<HousePartUpgradeConfig>("upgrade");

    public void reload(HouseUpgradeConfig config) => part = config.part.GetValueOrDefault(id);
}

public sealed class HousePartUpgradeConfig : NSConfigObject
{
    /// <summary>The initial level.</summary>
    public int level { get; private set; }

    public int maxLevel { get; private set; }

    /// <summary>The factor of the next level's cost, by the current level.</summary>
    public List<double> cost { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        level = parameters.intValue("level");
        maxLevel = parameters.intValue("maxLevel");
        cost = parameters.doubleListValue("cost");
    }
}

/// <summary>Name and icon of a part, in all bands.</summary>
public sealed class UpgradePartConfig : NSConfigObject
{
    public string name { get; private set; } = "";
    public string url { get; private set; } = "";

    public override void initializeByParameters(Dictionary<string, object?>? parameters) =>
        (name, url) = (parameters.stringValue("name", null) ?? "", parameters.stringValue("url", null) ?? "");
}
