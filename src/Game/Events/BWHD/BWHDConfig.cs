namespace Game.Events;

/// <summary>Configuration of the bridge event: the tasks that all players share, and the shop for the points.</summary>
public sealed partial class BWHDConfig : PointEventConfig
{
    [Read("reward")] public Dictionary<int, HDRewardConfig> rewards { get; private set; } = [];

    /// <summary>Points for opening a chest from the store while the event runs, by chest id.</summary>
    [Read] public Dictionary<int, BWHDChestExchangeConfig> chestExchange { get; private set; } = [];
}

public sealed partial class BWHDChestExchangeConfig : NSConfigObject
{
    [Read] public int hdPoint { get; private set; }
}
