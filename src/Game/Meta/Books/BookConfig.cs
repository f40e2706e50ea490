namespace Game.Meta;

/// <summary>A book: gives the hero the skill "BookSkill" + id and a set of properties.</summary>
public sealed partial class BookConfig : GrowthConfig
{
    public const string DefaultUrl = "ui://CommonUI/华山秘籍_icon";
    public const string DefaultBgUrl = "ui://CommonNAUI/华山秘籍_bg";

    public BookUnlockConfig unlock { get; } = new();

    public BookPropertyConfig? propertyCon { get; private set; }

    /// <summary>The hero's line when the skill acts for the first time; null for none.</summary>
    [Read] public string? dialog { get; private set; }

    public BulletConfig? bullet { get; private set; }

    public ObjectConfig? objectConfig { get; private set; }

    public BookUpgradeConfig upgrade { get; } = new();

    [Read] public float dodge { get; private set; }

    [Read] public List<float> chargeTime { get; private set; } = [];

    [Read] public List<float> chargeRate { get; private set; } = [];

    [Read] public List<float> chargeRange { get; private set; } = [];

    // Set by the sect that sells the book; unset for other books.

    public SectConfig? sect { get; internal set; }

    public BookConfig? prevSectBook { get; internal set; }

    public int starLevel { get; internal set; }

    /// <summary>The price in Contribution.</summary>
    public double unlockCost { get; internal set; }

    public Dictionary<string, double> propertys => propertyCon?.property ?? [];

    public string objectType => ObjectType.Book;

    public string url => sect?.book.bookUrl ?? DefaultUrl;

    public string bgUrl => sect?.book.bgUrl ?? DefaultBgUrl;

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        unlock.setType(parameters.boolValue("initBook") ? BookUnlockType.Inited : BookUnlockType.Never, 0);
        bullet = BulletDataHandler.Find(parameters.intValue("bullet", IC.NotFound));
        objectConfig = ObjectDataHandler.Instance.GetObjectConfig(objectType, id);
        upgrade.initialize(parameters.dictionaryValue("upgrade"));
    }

    /// <summary>Sects, resets and stage rewards call this for the books that they give. The last call counts.</summary>
    public void setUnlockType(BookUnlockType type, int index = 0)
    {
        if (!unlock.isNever && (unlock.type, unlock.index) != (type, index))
            Log.Warning($"bookConfig:{id}.setUnlockType.current:{(int)unlock.type}, target:{(int)type} ");
        unlock.setType(type, index);
    }

    public void setPropertyCon(BookPropertyConfig? set) => propertyCon = set;
}
