namespace Game.Meta;

/// <summary>A weapon type. Its id is that of its <see cref="WeaponCategory"/>.</summary>
public partial class WeaponConfig : NSConfigObject
{
    /// <summary>The attack that a level adds.</summary>
    public const int valueByLevel = 15;

    /// <summary>Each tenth level instead adds its own number times this value.</summary>
    public const int valueByLevel10 = 2;

    [Read] public string? name { get; private set; }

    public string localizedName => LocalizedUtils.StringForKey(name);

    [Read] public int needExp { get; private set; }

    [Read("skill")] public List<int> skillIds { get; private set; } = [];

    public List<EquipmentSkillConfig> skills { get; } = [];

    /// <summary>How the stars of such a weapon multiply its skills.</summary>
    public WeaponSkillUpgradeConfig? skillUpgrade { get; private set; }

    /// <summary>Whether screens leave it out.</summary>
    [Read] public bool hide { get; private set; }

    [Read] public int maxLevel { get; private set; } = int.MaxValue;

    /// <summary>A factor for the hero's attacks.</summary>
    [Read] public double attackRate { get; private set; }

    /// <summary>From this level on, levels add attack. Those before it unlock a skill each.</summary>
    public int startLevel => skillIds.Count + 1;

    public override void initializeByParameters(Dictionary<string, object?>? parameters) =>
        skillUpgrade = parameters.containsKey("skillUpgrade") ? parameters.objectValue<WeaponSkillUpgradeConfig>("skillUpgrade") : null;
}
