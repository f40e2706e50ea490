namespace Game.Meta;

/// <summary>
/// Base of abilities and attacks: they work by themselves, and the class that runs them decides what their numbers mean.
/// </summary>
public abstract class EquipmentTraitConfig : NSConfigObject, IEquipmentSkillConfig
{
    private DescObject? _descObj;

    public string? name { get; private set; }

    public string? desc { get; private set; }

    public int count { get; private set; }

    public int minCount { get; private set; }

    public int maxCount { get; private set; }

    public float rate { get; private set; }

    public float rate1 { get; private set; }

    public float healthRate { get; private set; }

    public float mul { get; private set; }

    public float time { get; private set; }

    public int bulletId { get; private set; }

    public BulletConfig? bulletConfig { get; private set; }

    public int upgradeId { get; private set; }

    public int configId => id;

    public bool passive => true;

    public abstract string iconUrl { get; }

    public virtual int maxLevel => 1;

    public virtual List<DescObject>? upgradeDescObjs => null;

    public DescObject descObj => _descObj ??= Describe(refresh: false);

    public string localizedDesc => descObj.getResult();

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        name = parameters.stringValue("name", null);
        desc = parameters.stringValue("desc", null);
        count = parameters.intValue("count");
        minCount = parameters.intValue("minCount");
        maxCount = parameters.intValue("maxCount");
        rate = parameters.floatValue("rate");
        rate1 = parameters.floatValue("rate1");
        healthRate = parameters.floatValue("healthRate");
        mul = parameters.floatValue("mul");
        time = parameters.floatValue("time");
        bulletId = parameters.intValue("bulletId", IC.NotFound);
        bulletConfig = BulletDataHandler.Find(bulletId);
        upgradeId = parameters.intValue("upgradeId", IC.NotFound);
    }

    internal virtual DescObject Describe(bool refresh) => new DescObject(desc, refresh)
        .Whole("[count]", () => count)
        .Percent("[rate]", () => rate)
        .Number("[rate_int]", () => rate)
        .Percent("[rate1]", () => rate1)
        .Number("[rate1_int]", () => rate1)
        .Whole("[minCount]", () => minCount)
        .Whole("[maxCount]", () => maxCount)
        .Percent("[healthRate]", () => healthRate)
        .Number("[mul]", () => mul)
        .Number("[time]", () => time);
}
