namespace Game.Meta;

/// <summary>The names of a smith level's requirements.</summary>
internal static class SmithyText
{
    /// <summary>The required kind of pieces, without the stars.</summary>
    public static string KindOf(EquipmentSmithUpgradeMaterialBaseConfig requirement, EquipmentInstance smithed) =>
        requirement.type switch
        {
            EquipmentSmithUpgradeMaterial.Self => smithed.name,
            EquipmentSmithUpgradeMaterial.Wt => LocalizedUtils.StringForKey(smithed.config.isWeapon ? "同类武器" : "同类装备"),
            _ => LocalizedUtils.StringForKey(smithed.config.isAcc ? "装备" : "武器"),
        };

    /// <summary>The required stars; null if the requirement is for copies of the smithed piece.</summary>
    public static string? StarsOf(EquipmentSmithUpgradeMaterialBaseConfig requirement) =>
        requirement.type == EquipmentSmithUpgradeMaterial.Self
            ? null : EquipmentQuality.Qualitys.GetValueOrDefault(requirement.actualQu)?.name;
}
