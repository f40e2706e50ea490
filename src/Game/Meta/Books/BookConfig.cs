namespace Game.Meta;

/// <summary>A book: it gives the hero the skill "BookSkill" + id and a set of properties.</summary>
public sealed class BookConfig : NSConfigObject
{
    public const string DefaultUrl = "ui://CommonUI/华山秘籍_icon";
    public const string DefaultBgUrl = "ui://CommonNAUI/华山秘籍_bg";

    public BookUnlockConfig unlock { get; } = new();

    public BookPropertyConfig? propertyCon { get; private set; }

    public string name { get; private set; } = "";

    /// <summary>The description of a learned book. The next two stand in before it is learned and at its highest level.</summary>
    public string? desc { get; private set; }

    public string? unlockDesc { get; private set; }

    public string? maxLevelDesc { get; private set; }

    /// <summary>What the hero says the first time that the skill acts.</summary>
    public string? dialog { get; private set; }

    public BulletConfig? bullet { get; private set; }

    public ObjectConfig? objectConfig { get; private set; }

    public BookUpgradeConfig upgrade { get; } = new();

    /// <summary>Focus for learning it.</summary>
    public float gainCost { get; private set; }

    // Numbers that don't grow with the level. Each skill reads those that it needs.

    public float duration { get; private set; }

    public float interval { get; private set; }

    public float probability { get; private set; }

    public float attackRate { get; private set; }

    public float dodge { get; private set; }

    public float aTime { get; private set; }

    public float aRange { get; private set; }

    public float aRate { get; private set; }

    public float aRate1 { get; private set; }

    public float aRate2 { get; private set; }

    public float aHealthRate { get; private set; }

    public float aScale { get; private set; }

    public float aMul { get; private set; }

    public float aCooldown { get; private set; }

    public int triggerCount { get; private set; }

    public int aCount { get; private set; }

    public int aCount1 { get; private set; }

    public int aCount2 { get; private set; }

    public List<float> chargeTime { get; private set; } = [];

    public List<float> chargeRate { get; private set; } = [];

    public List<float> chargeRange { get; private set; } = [];

    // The sect that teaches it sets these four.

    public SectConfig? sect { get; internal set; }

    public BookConfig? prevSectBook { get; internal set; }

    public int starLevel { get; internal set; }

    /// <summary>Contribution for buying it.</summary>
    public double unlockCost { get; internal set; }

    public string localizedName => LocalizedUtils.StringForKey(name);

    public Dictionary<string, double> propertys => propertyCon?.property ?? [];

    public string objectType => ObjectType.Book;

    public string url => sect?.book.bookUrl ?? DefaultUrl;

    public string bgUrl => sect?.book.bgUrl ?? DefaultBgUrl;

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        unlock.setType(parameters.boolValue("initBook") ? BookUnlockType.Inited : BookUnlockType.Never, 0);
        name = parameters.stringValue("name", "");
        desc = parameters.stringValue("desc", null);
        unlockDesc = parameters.stringValue("unlockDesc", desc);
        maxLevelDesc = parameters.stringValue("maxLevelDesc", desc);
        dialog = parameters.stringValue("dialog", null);
        bullet = BulletDataHandler.Find(parameters.intValue("bullet", IC.NotFound));
        objectConfig = ObjectDataHandler.Instance.GetObjectConfig(objectType, id);
        upgrade.initialize(parameters.dictionaryValue("upgrade"));
        gainCost = parameters.floatValue("gainCost");
        ReadNumbers(parameters);
    }

    /// <summary>Sects, resets and stage rewards say here that they give the book. The last one counts.</summary>
    public void setUnlockType(int t, int i = 0)
    {
        if (!unlock.isNever)
            Log.Warning($"bookConfig:{id}.setUnlockType.current:{unlock.type}, target:{t} ");
        unlock.setType(t, i);
    }

    public void setPropertyCon(BookPropertyConfig? set) => propertyCon = set;

    private void ReadNumbers(Dictionary<string, object?>? parameters)
    {
        duration = parameters.floatValue("duration");
        interval = parameters.floatValue("interval");
        probability = parameters.floatValue("probability");
        attackRate = parameters.floatValue("attackRate");
        dodge = parameters.floatValue("dodge");
        aTime = parameters.floatValue("atime");
        aRange = parameters.floatValue("arange");
        aRate = parameters.floatValue("arate");
        aRate1 = parameters.floatValue("arate1");
        aRate2 = parameters.floatValue("arate2");
        aHealthRate = parameters.floatValue("ahealthRate");
        aScale = parameters.floatValue("ascale", 1);
        aMul = parameters.floatValue("amul");
        aCooldown = parameters.floatValue("acooldown");
        triggerCount = parameters.intValue("triggerCount");
        aCount = parameters.intValue("acount");
        aCount1 = parameters.intValue("acount1");
        aCount2 = parameters.intValue("acount2");
        chargeTime = parameters.floatListValue("chargeTime");
        chargeRate = parameters.floatListValue("chargeRate");
        chargeRange = parameters.floatListValue("chargeRange");
    }
}
