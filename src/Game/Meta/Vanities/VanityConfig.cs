namespace Game.Meta;

/// <summary>A costume: a look for one slot of the hero, which may also make him stronger.</summary>
public sealed partial class VanityConfig : NSConfigObject
{
    /// <summary>The slot that it dresses, one of <see cref="EquipmentSlot"/>.</summary>
    [Read] public int type { get; private set; }

    [Read] public int quality { get; private set; }

    /// <summary>The <see cref="WeaponCategory"/> that it is for.</summary>
    public int weaponType { get; private set; }

    public int iconId { get; private set; }

    [Read] public string? name { get; private set; }

    [Read] public string? desc { get; private set; }

    /// <summary>The properties that it raises for its owner, worn or not.</summary>
    [Read] public List<string> property { get; private set; } = [];

    [Read] public List<float> propertyValue { get; private set; } = [];

    /// <summary>The ids of its skills. The key "cap" holds one id or a list.</summary>
    public List<int> CapIds { get; private set; } = [];

    public List<VanityCapConfig> Caps { get; private set; } = [];

    /// <summary>The first skill, for screens that show only one.</summary>
    public VanityCapConfig? cap => Caps.FirstOrDefault();

    /// <summary>The price in gems.</summary>
    [Read] public float gainCost { get; private set; }

    /// <summary>The share of the price that remains once the player has earned the offer.</summary>
    [Read] public float halfCostRate { get; private set; }

    /// <summary>The task that earns the offer, one of <see cref="TaskType"/>.</summary>
    public int halfCostTaskType { get; private set; }

    /// <summary>How much of that task the offer takes.</summary>
    [Read] public int halfCostExpLevel { get; private set; }

    [Read] public string? halfCostDesc { get; private set; }

    public SkinConfig? skinConfig { get; private set; }

    /// <summary>Where the costume is sold.</summary>
    [Read] public string channel { get; private set; } = RewardChannel.Vanity;

    [Read] public bool display { get; private set; } = true;

    public bool canHalfCost => halfCostRate < 1;

    public string objectType => ObjectType.Vanity;

    public ObjectConfig? objectConfig => ObjectDataHandler.Instance.GetObjectConfig(objectType, id);

    public string url => $"ui://EducationUI/VanityIcon{iconId}";

    public bool FitsAllWeapons => weaponType is WeaponCategory.Common or WeaponCategory.Skin;

    public IEnumerable<(string Property, float Value)> Bonuses => property.Zip(propertyValue);

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        weaponType = WeaponCategory.GetWeaponByKey(parameters.stringValue("weaponType", null))?.id ?? IC.NotFound;
        iconId = parameters.intValue("iconId", id);
        CapIds = parameters.objectValue("cap", null) is List<object?>
            ? parameters.intListValue("cap")
            : [parameters.intValue("cap")];
        halfCostTaskType = TaskType.GetType(parameters.stringValue("halfCostTaskType", null));
        skinConfig = SkinDataHandler.Instance.configRoot?.getConfig(parameters.intValue("skin") is not 0 and var skin ? skin : id);
    }

    /// <summary>Links the costume to its skills. Called once, after all tables are read.</summary>
    public void reload(VanityConfigRoot configRoot) =>
        Caps = [.. CapIds.Select(id => configRoot.caps.GetValueOrDefault(id)).OfType<VanityCapConfig>()];
}
