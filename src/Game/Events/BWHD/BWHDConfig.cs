namespace Game.Events;

/// <summary>The tasks that all players share, and the shop for their points.</summary>
public sealed class BWHDConfig : PointEventConfig
{
    public Dictionary<int, HDRewardConfig> rewards { get; private set; } = [];

    /// <summary>By chest: what opening one out of the store pays while the event runs.</summary>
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
