namespace Game.Meta;

partial class EquipmentAtkInstance
{
    /// <summary>Further lines that a screen shows with the attack.</summary>
    public List<string>? upgradeInfoDescList { get; set; }

    public string name => LocalizedUtils.StringForKey(config.name);

    public string url => config.iconUrl;

    public bool isLock => false;

    public bool passive => true;
}
