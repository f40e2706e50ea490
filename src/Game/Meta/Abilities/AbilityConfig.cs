namespace Game.Meta;

public sealed class AbilityConfigRoot : SimpleConfigRoot<AbilityConfig>;

/// <summary>
/// A skill that the hero can gain in runs where the player chooses skills. <see cref="AbilityDescriptions"/> fills its texts.
/// </summary>
public sealed partial class AbilityConfig : GrowthConfig
{
    public BulletConfig? bullet { get; private set; }

    public ObjectConfig? objectConfig { get; private set; }

    public AbilityUpgradeConfig upgrade { get; private set; } = null!;

    /// <summary>The number of stars on its icon.</summary>
    public int starLevel { get; set; }

    /// <summary>One of <see cref="AbilityCategory"/>.</summary>
    [Read] public string? category { get; private set; }

    [Read] public int quality { get; private set; }
    [Read] public float dodge { get; private set; }
    [Read] public List<float> chargeTime { get; private set; } = [];
    [Read] public List<float> chargeRate { get; private set; } = [];
    [Read] public List<float> chargeRange { get; private set; } = [];

    /// <summary>The chapter that must be passed to unlock it.</summary>
    [Read] public int unlockChapter { get; private set; }

    /// <summary>How often it can be picked once it is unlocked.</summary>
    [Read] public int selectCount { get; private set; }

    /// <summary>The hero's line when the ability acts for the first time; null for none.</summary>
    [Read] public string? dialog { get; private set; }

    public string objectType => ObjectType.Ability;

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        maxLevelDesc = parameters.stringValue("maxLevelDesc", unlockDesc);
        bullet = BulletDataHandler.Find(parameters.intValue("bullet", IC.NotFound));
        objectConfig = ObjectDataHandler.Instance.GetObjectConfig(objectType, id);
        upgrade = new AbilityUpgradeConfig();
        upgrade.initialize(parameters.dictionaryValue("upgrade"));
    }
}
