namespace Game.Meta;

/// <summary>The equipment type and the weapon type together. All equipment of one category shares the object.</summary>
public sealed class EquipmentCategory
{
    public static readonly List<EquipmentCategory> Categorys = [];

    private EquipmentCategory(int type, string? wt)
    {
        this.type = type;
        this.wt = wt;
        weapon = WeaponCategory.GetWeaponByKey(wt);
    }

    /// <summary>The equipment type, one of <see cref="Equipment"/>.</summary>
    public int type { get; }

    /// <summary>The weapon type's name in the configuration.</summary>
    public string? wt { get; }

    public WeaponCategory? weapon { get; }

    public int weaponType => weapon?.id ?? IC.NotFound;

    public static EquipmentCategory GetCategory(int type, string? wt)
    {
        var category = Categorys.Find(known => known.type == type && known.wt == wt);
        if (category == null)
            Categorys.Add(category = new EquipmentCategory(type, wt));
        return category;
    }
}
