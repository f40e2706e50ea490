namespace Game.Meta;

/// <summary>The way of striking of one of the player's pieces. There is nothing to raise and nothing to save.</summary>
public sealed class EquipmentAtkInstance : UnitSimpleData<EquipmentAtkConfig>
{
    /// <summary>Lines that a screen shows with it.</summary>
    public List<string>? upgradeInfoDescList { get; set; }

    public string name => LocalizedUtils.StringForKey(config.name);

    public string url => config.iconUrl;

    public string desc => config.localizedDesc;

    public bool isLock => false;

    public bool passive => true;
}
