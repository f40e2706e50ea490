/*
 * Holds the numbers that abilities and attacks share, read from configuration, and turns them into
 * the text that the player sees. Once the fields are read, initialization looks up the bullet by
 * its id. The description is built on first use by pairing placeholders in desc with these
 * numbers, then kept for later calls.
 */
namespace Game.Meta;

/// <summary>
/// Base of abilities and attacks: they work by themselves, and the class that runs them decides what their numbers mean.
/// </summary>
public abstract partial class EquipmentTraitConfig : NSConfigObject, IEquipmentSkillConfig
{
    private DescObject? _descObj;

    [Read] public string? name { get; private set; }

    [Read] public string? desc { get; private set; }

    [Read] public int count { get; private set; }

    [Read] public int minCount { get; private set; }

    [Read] public int maxCount { get; private set; }

    [Read] public float rate { get; private set; }

    [Read] public float rate1 { get; private set; }

    [Read] public float healthRate { get; private set; }

    [Read] public float mul { get; private set; }

    [Read] public float time { get; private set; }

    [Read] public int bulletId { get; private set; } = IC.NotFound;

    /// <summary>
    /// Null until initializeByParameters has run; an override that skips the base method leaves it
    /// null.
    /// </summary>
    public BulletConfig? bulletConfig { get; private set; }

    [Read] public int upgradeId { get; private set; } = IC.NotFound;

    public int configId => id;

    public bool passive => true;

    public abstract string iconUrl { get; }

    public virtual int maxLevel => 1;

    public virtual List<DescObject>? upgradeDescObjs => null;

    /// <summary>
    /// Built once without refresh and cached; calling Describe directly makes a new object each
    /// time.
    /// </summary>
    public DescObject descObj => _descObj ??= Describe(refresh: false);

    public string localizedDesc => descObj.getResult();

    public override void initializeByParameters(Dictionary<string, object?>? parameters) => bulletConfig = BulletDataHandler.Find(bulletId);

    /// <summary>
    /// The values are passed as functions, so they are read when DescObject calls them. One number
    /// can have two placeholders: [rate] gives it as a percentage, [rate_int] as a plain number.
    /// </summary>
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
