namespace Game.Battle;

/// <summary>Descriptions of battle properties for the player.</summary>
public static partial class BattleProperty
{
    private const string Highlight = "[color=#ff6600]{0}[/color]";

    public static BattlePropertyConfig GetConfig(string propertyType) =>
        BattlePropertyDataHandler.Instance.configRoot.GetConfig(propertyType);

    public static string getPropertyName(string propertyType) => GetConfig(propertyType).localizedName;

    public static BattlePropertyDescType getPropertyDescType(string propertyType) => GetConfig(propertyType).descType;

    public static string getProperyIcon(string propertyType) => $"ui://CommonUI/{GetConfig(propertyType).key}Icon";

    /// <summary>The property's name followed by its signed value, such as 暴击率+5%.</summary>
    /// <param name="equipmentConfig">For attack and health that several kinds of equipment give: its kind is put before the name.</param>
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

    /// <summary>Describes all properties that are not 0, in the order of their data rows.</summary>
    /// <param name="showList">If given, all others are left out.</param>
    public static string getPropertyDesc(
        Dictionary<string, double> propertiesDict, IReadOnlyCollection<string>? showList = null, EquipmentConfig? equipmentConfig = null) =>
        string.Join('，', from key in BattlePropertyDataHandler.Instance.configRoot.cons.Keys
                         let value = propertiesDict.GetValueOrDefault(key)
                         where Math.Abs(value) >= float.Epsilon && showList?.Contains(key) != false
                         select getPropertyDesc(key, value, equipmentConfig));
}
