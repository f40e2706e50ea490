namespace Game.Meta;

/// <summary>The prices of smithing. The id is the number of stars of a new piece.</summary>
public sealed class EquipmentSmithUpgradeConfig : NSConfigObject
{
    /// <summary>The price of the first level; the second costs twice as much, the third three times, and so on.</summary>
    public SimpleRewardListConfig upgrade { get; private set; } = [];

    /// <summary>The price of replacing an affix.</summary>
    public SimpleRewardListConfig changeAbility { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        upgrade = new SimpleRewardListConfig(parameters.objectValue("upgrade", null));
        changeAbility = new SimpleRewardListConfig(parameters.objectValue("changeAbility", null));
    }
}
