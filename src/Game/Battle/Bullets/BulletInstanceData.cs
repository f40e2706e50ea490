namespace Game.Battle;

/// <summary>
/// One shot. The shooter creates it, sets what this shot should do, and passes it to <see cref="HealthUnit.createBullet"/>.
/// </summary>
public sealed partial class BulletInstanceData : IHurtParameters, IMayBeCritical
{
    /// <param name="con">The bullet's data row.</param>
    /// <param name="sourceUnit">The shooter.</param>
    /// <param name="pos">Where the middle of the bullet starts.</param>
    public BulletInstanceData(BulletConfig con, Unit? sourceUnit = null, Vector2 pos = default)
    {
        config = con;
        ani = con.ani;
        aniLoop = con.aniLoop;
        count = con.count;
        speed = con.speed;
        duration = con.duration;
        damageType = con.count < 2 ? DamageType.Once : DamageType.Multiple;
        this.sourceUnit = sourceUnit;
        boxSa = sourceUnit?.sa;
        this.pos = pos;
    }

    /// <summary>Data of the bullet's side, set by the <see cref="UnitManager"/>.</summary>
    public BulletBasicData basic { get; set; } = null!;

    public BulletConfig config { get; set; }

    public Vector2 pos { get; set; }

    // Values for particular bullet classes, whose comments tell what they mean.

    public Vector2 offset { get; set; }

    public float direction { get; set; }

    public float distance { get; set; }

    public string? key { get; set; }

    public float probability { get; set; }

    /// <summary>A figure that the bullet follows.</summary>
    public SkeletonAnimation? sa { get; set; }

    /// <summary>The path's data; without it the bullet stays where it is.</summary>
    public LocusData? locus { get; set; }

    /// <summary>The shooter. The damage comes from his attack, and his side is not hit.</summary>
    public Unit? sourceUnit { get; set; }

    /// <summary>A unit whose attack is used instead of the shooter's.</summary>
    public Unit? attackSourceUnit { get; set; }

    /// <summary>The unit at which the shot is aimed.</summary>
    public Unit? targetUnit { get; set; }

    /// <summary>The figure whose hit boxes a melee strike uses.</summary>
    public SkeletonAnimation? boxSa { get; set; }

    /// <summary>The attack from which the damage of a chain of leaps is calculated.</summary>
    public double originAttack { get; set; }

    /// <summary>
    /// Above 0, this is used instead of the shooter's attack, and the data row's rate instead of <see cref="attackRate"/>.
    /// </summary>
    public double actualAttack { get; set; }

    public double attackRate { get; set; } = 1;

    public BulletCatapultData? catapult { get; set; }

    public DamageType damageType { get; set; }

    public DamageMode damageMode { get; set; }

    /// <summary>Damage over time that hits leave, by name.</summary>
    public Dictionary<string, UnitDotCreateObject>? dots { get; set; }

    /// <summary>Where <see cref="dots"/> come from.</summary>
    public DotSource dotSource { get; set; }

    /// <summary>Added to the data row's number of hits that leave <see cref="dots"/>.</summary>
    public int dotCount { get; set; }

    /// <summary>Lifetime in seconds, for bullets that do not end by themselves.</summary>
    public float duration { get; set; }

    /// <summary>The figure of the impact, and below it the animation that it plays.</summary>
    public string? impactSa { get; set; }

    public string? impactAni { get; set; }

    /// <summary>The weapon slot whose picture the bullet shows.</summary>
    public string? slotName { get; set; }

    public float stunTime { get; set; }

    public float lockTime { get; set; }

    /// <summary>Only every hit of this number locks its target; 0 for every hit.</summary>
    public int hurtLockCount { get; set; }

    public int curHurtCount { get; set; }

    /// <summary>Replaces the data row's icon.</summary>
    public int iconId { get; set; } = IC.NotFound;

    /// <summary>Replaces the data row's figure.</summary>
    public string? name { get; set; }

    public string? ani { get; set; }

    public bool aniLoop { get; set; }

    public float scale { get; set; } = 1;

    /// <summary>The number of hits, or of whatever else the bullet's class counts.</summary>
    public int count { get; set; }

    public float speed { get; set; }

    /// <summary>The bullet's angle at the start, in degrees.</summary>
    public float angle { get; set; }

    /// <summary>Whether the bullet follows its target sideways only.</summary>
    public bool followX { get; set; }

    /// <summary>The number of signs that a hit leaves.</summary>
    public int signCount { get; set; }

    public float signRate { get; set; } = 1;

    public SignSource signSource { get; set; }

    public List<ExtraSignObject>? extraSignObjs { get; private set; }

    public int jqybSignCount { get; set; }

    /// <summary>Whether the shot is part of a normal attack, to which some units are immune.</summary>
    public bool isNormal { get; set; }

    /// <summary>Whether the bullet is drawn below the units.</summary>
    public bool onDownLayer { get; set; }

    public BookIns? bookIns { get; set; }

    /// <summary>One of <see cref="UnitWarningSpriteType"/>.</summary>
    public int warningSpriteType { get; set; }

    public float prepareTime { get; set; }

    // Above 0, these two replace the times of the data row.

    public float aimTime { get; set; }

    public float warningTime { get; set; }

    /// <summary>Whether the mark on the ground follows the target.</summary>
    public bool followWarning { get; set; }

    /// <summary>A mark on the ground that is removed with the bullet.</summary>
    public UnitWarningObject? warningObj { get; set; }

    /// <summary>Whether the shooter stood in a danger mark.</summary>
    public bool sourceUnitInWarning { get; set; }

    public CritData? critData { get; set; }

    public List<UnitHurtSource> hurtSources { get; init; } = [];

    public List<UnitHurtType> hurtTypes { get; init; } = [];

    /// <summary>The name of the only collider that the bullet hits, in spite of the property's name.</summary>
    public string ignoreColliderName { get; set; } = Lowercase.Body;

    public int bookSource { get; set; } = IC.NotFound;

    public EquipmentSkill? equipmentSkill { get; set; }

    /// <summary>The rate of the row's `dropout`, raised by the levels of the weapon skill that fired this shot.</summary>
    public double dropoutRate => (config.dropout?.attackRate ?? 0) * (equipmentSkill?.RateOfLevels ?? 1);

    /// <summary>Whether the shooter's properties raise the damage.</summary>
    public bool needSourceUnitRate { get; set; } = true;

    public double fgDamageRate { get; set; }

    public Dictionary<string, double>? extraFgDamageRates { get; private set; }

    /// <summary>The sum of all bonuses for stick waves, which is added to the rate of the hits.</summary>
    public double finalFgDamageRate => fgDamageRate + (extraFgDamageRates?.Values.Sum() ?? 0);

    public void addHurtSource(UnitHurtSource src) => hurtSources.Add(src);

    public void addHurtType(UnitHurtType src) => hurtTypes.Add(src);

    public void addExtraSign(float rate, int count) => (extraSignObjs ??= []).Add(new ExtraSignObject(rate, count));

    public void addExtraFgDamageRate(string key, double val) => (extraFgDamageRates ??= [])[key] = val;

    public void removeExtraFgDamageRate(string key) => extraFgDamageRates?.Remove(key);
}
