namespace Game.Meta;

/// <summary>The smith's prices. The id is the number of stars.</summary>
public sealed class EquipmentSmithUpgradeConfig : NSConfigObject
{
    /// <summary>Of the first level; the second costs twice as much, and so on.</summary>
    public SimpleRewardListConfig upgrade { get; private set; } = [];

    /// <summary>Of another affix.</summary>
    public SimpleRewardListConfig changeAbility { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        upgrade = new SimpleRewardListConfig(parameters.objectValue("upgrade", null));
        changeAbility = new SimpleRewardListConfig(parameters.objectValue("changeAbility", null));
    }
}
