namespace Game.Modes;

/// <summary>A part of the houses of one band.</summary>
public sealed partial class HousePartConfig : NSConfigObject
{
    [Read] public HousePartUpgradeConfig upgrade { get; private set; } = new();
    public UpgradePartConfig? part { get; private set; }

    public string name => part?.name ?? "";
    public string url => part?.url ?? "";

    public void reload(HouseUpgradeConfig config) => part = config.part.GetValueOrDefault(id);
}

public sealed partial class HousePartUpgradeConfig : NSConfigObject
{
    /// <summary>The initial level.</summary>
    [Read] public int level { get; private set; }

    [Read] public int maxLevel { get; private set; }

    /// <summary>The factor of the next level's cost, by the current level.</summary>
    [Read] public List<double> cost { get; private set; } = [];
}

/// <summary>Name and icon of a part, in all bands.</summary>
public sealed partial class UpgradePartConfig : NSConfigObject
{
    [Read] public string name { get; private set; } = "";
    [Read] public string url { get; private set; } = "";
}
