namespace Game.Meta;

/// <summary>How the smithy names what a level takes.</summary>
internal static class SmithyText
{
    /// <summary>What a requirement asks for, without its stars.</summary>
    public static string KindOf(EquipmentSmithUpgradeMaterialBaseConfig requirement, EquipmentInstance smithed) =>
        requirement.type switch
        {
            EquipmentSmithUpgradeMaterial.Self => smithed.name,
            EquipmentSmithUpgradeMaterial.Wt => LocalizedUtils.StringForKey(smithed.config.isWeapon ? "同类武器" : "同类装备"),
            _ => LocalizedUtils.StringForKey(smithed.config.isAcc ? "装备" : "武器"),
        };

    /// <summary>None where it asks for copies of the smithed piece.</summary>
    public static string? StarsOf(EquipmentSmithUpgradeMaterialBaseConfig requirement) =>
        requirement.type == EquipmentSmithUpgradeMaterial.Self
            ? null : EquipmentQuality.Qualitys.GetValueOrDefault(requirement.actualQu)?.name;
}
