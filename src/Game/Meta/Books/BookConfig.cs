namespace Game.Meta;

/// <summary>A book: it gives the hero the skill "BookSkill" + id and a set of properties.</summary>
public sealed class BookConfig : GrowthConfig
{
    public const string DefaultUrl = "ui://CommonUI/华山秘籍_icon";
    public const string DefaultBgUrl = "ui://CommonNAUI/华山秘籍_bg";

    public BookUnlockConfig unlock { get; } = new();

    public BookPropertyConfig? propertyCon { get; private set; }

    /// <summary>What the hero says the first time that the skill acts.</summary>
    public string? dialog { get; private set; }

    public BulletConfig? bullet { get; private set; }

    public ObjectConfig? objectConfig { get; private set; }

    public BookUpgradeConfig upgrade { get; } = new();

    public float dodge { get; private set; }

    public List<float> chargeTime { get; private set; } = [];

    public List<float> chargeRate { get; private set; } = [];

    public List<float> chargeRange { get; private set; } = [];

    // The sect that teaches it sets these four.

    public SectConfig? sect { get; internal set; }

    public BookConfig? prevSectBook { get; internal set; }

    public int starLevel { get; internal set; }

    /// <summary>Contribution for buying it.</summary>
    public double unlockCost { get; internal set; }

    public Dictionary<string, double> propertys => propertyCon?.property ?? [];

    public string objectType => ObjectType.Book;

    public string url => sect?.book.bookUrl ?? DefaultUrl;

    public string bgUrl => sect?.book.bgUrl ?? DefaultBgUrl;

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        unlock.setType(parameters.boolValue("initBook") ? BookUnlockType.Inited : BookUnlockType.Never, 0);
        dialog = parameters.stringValue("dialog", null);
        bullet = BulletDataHandler.Find(parameters.intValue("bullet", IC.NotFound));
        objectConfig = ObjectDataHandler.Instance.GetObjectConfig(objectType, id);
        upgrade.initialize(parameters.dictionaryValue("upgrade"));
        dodge = parameters.floatValue("dodge");
        chargeTime = parameters.floatListValue("chargeTime");
        chargeRate = parameters.floatListValue("chargeRate");
        chargeRange = parameters.floatListValue("chargeRange");
    }

    /// <summary>Sects, resets and stage rewards say here that they give the book. The last one counts.</summary>
    public void setUnlockType(int t, int i = 0)
    {
        if (!unlock.isNever)
            Log.Warning($"bookConfig:{id}.setUnlockType.current:{unlock.type}, target:{t} ");
        unlock.setType(t, i);
    }

    public void setPropertyCon(BookPropertyConfig? set) => propertyCon = set;
}
