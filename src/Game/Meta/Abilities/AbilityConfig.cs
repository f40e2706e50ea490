namespace Game.Meta;

public sealed class AbilityConfigRoot : SimpleConfigRoot<AbilityConfig>;

/// <summary>Something that the hero can take on in a run with choices.</summary>
public sealed class AbilityConfig : NSConfigObject
{
    public string? name { get; private set; }

    /// <summary>What the next level brings. The gaps in it are listed in <see cref="AbilityDescriptions"/>.</summary>
    public string? desc { get; private set; }

    /// <summary>For whoever has not learned it yet.</summary>
    public string? unlockDesc { get; private set; }

    public string? maxLevelDesc { get; private set; }

    public BulletConfig? bullet { get; private set; }

    public ObjectConfig? objectConfig { get; private set; }

    public AbilityUpgradeConfig upgrade { get; private set; } = null!;

    /// <summary>The stars on its icon.</summary>
    public int starLevel { get; set; }

    /// <summary>One of <see cref="AbilityCategory"/>.</summary>
    public string? category { get; private set; }

    public int quality { get; private set; }
    public float duration { get; private set; }
    public float interval { get; private set; }
    public float probability { get; private set; }
    public float attackRate { get; private set; }
    public float dodge { get; private set; }
    public List<float> chargeTime { get; private set; } = [];
    public List<float> chargeRate { get; private set; } = [];
    public List<float> chargeRange { get; private set; } = [];

    /// <summary>It opens once this chapter is passed.</summary>
    public int unlockChapter { get; private set; }

    /// <summary>So often it can be picked after it has opened.</summary>
    public int selectCount { get; private set; }

    /// <summary>The price of learning it.</summary>
    public float gainCost { get; private set; }

    // What these mean is up to its skill; its descriptions can show them.
    public int triggerCount { get; private set; }
    public int aCount { get; private set; }
    public int aCount1 { get; private set; }
    public int aCount2 { get; private set; }
    public float aTime { get; private set; }
    public float aRange { get; private set; }
    public float aRate { get; private set; }
    public float aRate1 { get; private set; }
    public float aRate2 { get; private set; }
    public float aHealthRate { get; private set; }
    public float aScale { get; private set; }
    public float aMul { get; private set; }
    public float aCooldown { get; private set; }

    /// <summary>What the hero says when it first acts.</summary>
    public string? dialog { get; private set; }

    public string objectType => ObjectType.Ability;

    public string localizedName => LocalizedUtils.StringForKey(name);

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        name = parameters.stringValue("name", null);
        desc = parameters.stringValue("desc", null);
        unlockDesc = parameters.stringValue("unlockDesc", desc);
        maxLevelDesc = parameters.stringValue("maxLevelDesc", unlockDesc);
        bullet = BulletDataHandler.Instance.configRoot?.getConfig(parameters.intValue("bullet", IC.NotFound));
        objectConfig = ObjectDataHandler.Instance.GetObjectConfig(objectType, id);
        upgrade = new AbilityUpgradeConfig();
        upgrade.initialize(parameters.dictionaryValue("upgrade"));
        category = parameters.stringValue("category", null);
        quality = parameters.intValue("quality");
        duration = parameters.floatValue("duration");
        interval = parameters.floatValue("interval");
        probability = parameters.floatValue("probability");
        attackRate = parameters.floatValue("attackRate");
        dodge = parameters.floatValue("dodge");
        chargeTime = parameters.floatListValue("chargeTime");
        chargeRate = parameters.floatListValue("chargeRate");
        chargeRange = parameters.floatListValue("chargeRange");
        unlockChapter = parameters.intValue("unlockChapter");
        selectCount = parameters.intValue("selectCount");
        gainCost = parameters.floatValue("gainCost");
        triggerCount = parameters.intValue("triggerCount");
        aCount = parameters.intValue("acount");
        aCount1 = parameters.intValue("acount1");
        aCount2 = parameters.intValue("acount2");
        aTime = parameters.floatValue("atime");
        aRange = parameters.floatValue("arange");
        aRate = parameters.floatValue("arate");
        aRate1 = parameters.floatValue("arate1");
        aRate2 = parameters.floatValue("arate2");
        aHealthRate = parameters.floatValue("ahealthRate");
        aScale = parameters.floatValue("ascale", 1f);
        aMul = parameters.floatValue("amul");
        aCooldown = parameters.floatValue("acooldown");
        dialog = parameters.stringValue("dialog", null);
    }
}
