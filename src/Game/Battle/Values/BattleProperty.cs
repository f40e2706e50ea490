namespace Game.Battle;

/// <summary>How the player reads a battle property.</summary>
public static partial class BattleProperty
{
    private const string Highlight = "[color=#ff6600]{0}[/color]";

    public static BattlePropertyConfig GetConfig(string propertyType) =>
        BattlePropertyDataHandler.Instance.configRoot.GetConfig(propertyType);

    public static string getPropertyName(string propertyType) => GetConfig(propertyType).localizedName;

    public static int getPropertyId(string propertyType) => GetConfig(propertyType).id;

    public static BattlePropertyDescType getPropertyDescType(string propertyType) => GetConfig(propertyType).descType;

    public static string getProperyIcon(string propertyType) => $"ui://CommonUI/{GetConfig(propertyType).key}Icon";

    /// <summary>The name with the signed value behind it, such as 暴击率+5%.</summary>
    /// <param name="equipmentConfig">Its kind stands before attack and health, where several kinds give them.</param>
    public static string getPropertyDesc(string propertyType, double value, EquipmentConfig? equipmentConfig = null)
    {
        var size = Math.Abs(value);
        var number = getPropertyDescType(propertyType) == BattlePropertyDescType.Percentage
            ? LongConvert.rateString(size)
            : ObjectConvert.toMPString(size);
        var signed = string.Format(Highlight, (value >= 0 ? "+" : "-") + number);
        var kind = equipmentConfig != null && AttackAndHealth.Contains(propertyType) ? Equipment.GetNameById(equipmentConfig.type) : "";
        return kind + getPropertyName(propertyType) + signed;
    }

    /// <summary>All that are not 0, in the order of the configuration.</summary>
    /// <param name="showList">Leaves out all others.</param>
    public static string getPropertyDesc(
        Dictionary<string, double> propertiesDict, IReadOnlyCollection<string>? showList = null, EquipmentConfig? equipmentConfig = null) =>
        string.Join('，', from key in BattlePropertyDataHandler.Instance.configRoot.cons.Keys
                         let value = propertiesDict.GetValueOrDefault(key)
                         where Math.Abs(value) >= float.Epsilon && showList?.Contains(key) != false
                         select getPropertyDesc(key, value, equipmentConfig));
}
