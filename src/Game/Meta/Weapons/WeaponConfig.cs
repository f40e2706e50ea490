namespace Game.Meta;

/// <summary>A kind of weapon. Its id is that of its <see cref="WeaponCategory"/>.</summary>
public partial class WeaponConfig : NSConfigObject
{
    /// <summary>What a level adds to the attack.</summary>
    public const int valueByLevel = 15;

    /// <summary>Each tenth level adds so many times its number instead.</summary>
    public const int valueByLevel10 = 2;

    public string? name { get; private set; }

    public string localizedName => LocalizedUtils.StringForKey(name);

    public int needExp { get; private set; }

    public List<int> skillIds { get; private set; } = [];

    public List<EquipmentSkillConfig> skills { get; } = [];

    /// <summary>What the stars of such a weapon make of its skills.</summary>
    public WeaponSkillUpgradeConfig? skillUpgrade { get; private set; }

    /// <summary>Screens leave it out.</summary>
    public bool hide { get; private set; }

    public int maxLevel { get; private set; } = int.MaxValue;

    /// <summary>Multiplies the hero's attacks.</summary>
    public double attackRate { get; private set; }

    /// <summary>The first levels bring a skill each; from this one on they add to the attack.</summary>
    public int startLevel => skillIds.Count + 1;

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        name = parameters.stringValue("name", null);
        needExp = parameters.intValue("needExp");
        skillIds = parameters.intListValue("skill");
        skillUpgrade = parameters.containsKey("skillUpgrade") ? parameters.objectValue<WeaponSkillUpgradeConfig>("skillUpgrade") : null;
        hide = parameters.boolValue("hide");
        maxLevel = parameters.intValue("maxLevel", int.MaxValue);
        attackRate = parameters.doubleValue("attackRate");
    }
}
