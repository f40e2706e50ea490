namespace Game.Battle;

/// <summary>One shot. Who shoots makes it, adds what this shot is to do, and hands it to <see cref="HealthUnit.createBullet"/>.</summary>
public sealed class BulletInstanceData : IHurtParameters, IMayBeCritical
{
    /// <param name="con">What is shot.</param>
    /// <param name="sourceUnit">Who shoots.</param>
    /// <param name="pos">Where the middle of the bullet begins.</param>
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

    /// <summary>The side that it belongs to, set by the <see cref="UnitManager"/>.</summary>
    public BulletBasicData basic { get; set; } = null!;

    public BulletConfig config { get; set; }

    public Vector2 pos { get; set; }

    // What an attack tells a class of bullets that is its own.

    public Vector2 offset { get; set; }

    public float direction { get; set; }

    public float distance { get; set; }

    public string? key { get; set; }

    public float probability { get; set; }

    /// <summary>A figure that it follows.</summary>
    public SkeletonAnimation? sa { get; set; }

    /// <summary>The way that it takes; without one it stays.</summary>
    public LocusData? locus { get; set; }

    /// <summary>Its attack makes the damage, and its side is not hit.</summary>
    public Unit? sourceUnit { get; set; }

    /// <summary>Whose attack makes the damage instead.</summary>
    public Unit? attackSourceUnit { get; set; }

    /// <summary>Whom it is meant for.</summary>
    public Unit? targetUnit { get; set; }

    /// <summary>The figure whose hit boxes a strike follows.</summary>
    public SkeletonAnimation? boxSa { get; set; }

    /// <summary>What a chain of leaps goes by.</summary>
    public double originAttack { get; set; }

    /// <summary>
    /// Above 0 it takes the place of the source's attack, and the rate of the configuration that of <see cref="attackRate"/>.
    /// </summary>
    public double actualAttack { get; set; }

    public double attackRate { get; set; } = 1;

    public BulletCatapultData? catapult { get; set; }

    public DamageType damageType { get; set; }

    public DamageMode damageMode { get; set; }

    /// <summary>What goes on hurting those who are hit, by name.</summary>
    public Dictionary<string, UnitDotCreateObject>? dots { get; set; }

    /// <summary>What that counts as, one of <see cref="DotSource"/>.</summary>
    public int dotSource { get; set; }

    /// <summary>With the number of the configuration, so many hits leave <see cref="dots"/>.</summary>
    public int dotCount { get; set; }

    /// <summary>Seconds that it lasts, for kinds that don't end by themselves.</summary>
    public float duration { get; set; }

    /// <summary>The figure that shows where it hits, and what that plays.</summary>
    public string? impactSa { get; set; }

    public string? impactAni { get; set; }

    /// <summary>The weapon whose look it borrows.</summary>
    public string? slotName { get; set; }

    public float stunTime { get; set; }

    public float lockTime { get; set; }

    /// <summary>Only each hit of that number locks; 0 for every one.</summary>
    public int hurtLockCount { get; set; }

    public int curHurtCount { get; set; }

    /// <summary>In place of the configuration's picture.</summary>
    public int iconId { get; set; } = IC.NotFound;

    /// <summary>In place of the configuration's figure.</summary>
    public string? name { get; set; }

    public string? ani { get; set; }

    public bool aniLoop { get; set; }

    public float scale { get; set; } = 1;

    /// <summary>Hits, or whatever else its kind counts.</summary>
    public int count { get; set; }

    public float speed { get; set; }

    /// <summary>Degrees at which it begins.</summary>
    public float angle { get; set; }

    /// <summary>Follows its target sideways only.</summary>
    public bool followX { get; set; }

    /// <summary>Marks that a hit leaves.</summary>
    public int signCount { get; set; }

    public float signRate { get; set; } = 1;

    /// <summary>One of <see cref="SignSource"/>.</summary>
    public int signSource { get; set; }

    public List<ExtraSignObject>? extraSignObjs { get; private set; }

    public int jqybSignCount { get; set; }

    /// <summary>Part of a plain attack, which some units are safe from.</summary>
    public bool isNormal { get; set; }

    /// <summary>Lies below the units.</summary>
    public bool onDownLayer { get; set; }

    public BookIns? bookIns { get; set; }

    /// <summary>One of <see cref="UnitWarningSpriteType"/>.</summary>
    public int warningSpriteType { get; set; }

    public float prepareTime { get; set; }

    // Above 0 these two go before those of the configuration.

    public float aimTime { get; set; }

    public float warningTime { get; set; }

    /// <summary>The marked ground follows the target.</summary>
    public bool followWarning { get; set; }

    /// <summary>A mark on the ground that goes with the bullet.</summary>
    public UnitWarningObject? warningObj { get; set; }

    /// <summary>The source stood on the marked ground.</summary>
    public bool sourceUnitInWarning { get; set; }

    public CritData? critData { get; set; }

    public List<int> hurtSources { get; init; } = [];

    public List<int> hurtTypes { get; init; } = [];

    /// <summary>Despite its name the only part of others that it can touch.</summary>
    public string ignoreColliderName { get; set; } = "body";

    public int bookSource { get; set; } = IC.NotFound;

    public EquipmentSkill? equipmentSkill { get; set; }

    /// <summary>For the row's `dropout`: its own rate, raised by the levels of the weapon skill that shot this one.</summary>
    public double dropoutRate => (config.dropout?.attackRate ?? 0) * (equipmentSkill?.RateOfLevels ?? 1);

    /// <summary>Whether the properties of the source raise its hits.</summary>
    public bool needSourceUnitRate { get; set; } = true;

    public double fgDamageRate { get; set; }

    public Dictionary<string, double>? extraFgDamageRates { get; private set; }

    /// <summary>Adds to the rate of its hits.</summary>
    public double finalFgDamageRate => fgDamageRate + (extraFgDamageRates?.Values.Sum() ?? 0);

    public void addHurtSource(int src) => hurtSources.Add(src);

    public void addHurtType(int src) => hurtTypes.Add(src);

    public void addExtraSign(float rate, int count) => (extraSignObjs ??= []).Add(new ExtraSignObject(rate, count));

    public void addExtraFgDamageRate(string key, double val) => (extraFgDamageRates ??= [])[key] = val;

    public void removeExtraFgDamageRate(string key) => extraFgDamageRates?.Remove(key);

    /// <summary>Forgets whom it belongs to and what it was to do.</summary>
    public void clear()
    {
        basic = null!;
        config = null!;
        locus = null;
        sourceUnit = attackSourceUnit = null;
        boxSa = null;
        catapult = null;
        impactSa = impactAni = slotName = name = ani = null;
        critData = null;
        equipmentSkill = null;
        extraSignObjs = null;
        extraFgDamageRates = null;
        pos = offset = Vector2.Zero;
        originAttack = actualAttack = fgDamageRate = 0;
        duration = stunTime = lockTime = warningTime = 0;
        curHurtCount = hurtLockCount = warningSpriteType = signCount = dotCount = 0;
        followX = followWarning = isNormal = sourceUnitInWarning = false;
        ignoreColliderName = "body";
        damageType = DamageType.Once;
        damageMode = DamageMode.None;
        iconId = bookSource = IC.NotFound;
        signRate = scale = 1;
        attackRate = 1;
        needSourceUnitRate = true;
        hurtSources.Clear();
        hurtTypes.Clear();
    }
}
