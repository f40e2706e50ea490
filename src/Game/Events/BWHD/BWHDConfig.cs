namespace Game.Events;

/// <summary>Configuration of the bridge event: the tasks that all players share, and the shop for the points.</summary>
public sealed class BWHDConfig : PointEventConfig
{
    public Dictionary<int, HDRewardConfig> rewards { get; private set; } = [];

    /// <summary>Points for opening a chest from the store while the event runs, by chest id.</summary>
    public Dictionary<int, BWHDChestExchangeConfig> chestExchange { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        rewards = parameters.objectDictValueByDict<HDRewardConfig>("reward");
        chestExchange = parameters.objectDictValueByDict<BWHDChestExchangeConfig>("chestExchange");
    }
}

public sealed class BWHDChestExchangeConfig : NSConfigObject
{
    public int hdPoint { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters) => hdPoint = parameters.intValue("hdPoint");
}
