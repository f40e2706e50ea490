namespace Game.Meta;

/// <summary>The attack effect of one of the player's pieces. It has no level, and nothing is saved.</summary>
public sealed class EquipmentAtkInstance : UnitSimpleData<EquipmentAtkConfig>
{
    /// <summary>Further lines that a screen shows with the attack.</summary>
    public List<string>? upgradeInfoDescList { get; set; }

    public string name => LocalizedUtils.StringForKey(config.name);

    public string url => config.iconUrl;

    public string desc => config.localizedDesc;

    public bool isLock => false;

    public bool passive => true;
}
