namespace Game.Meta;

/// <summary>A skill that weapons can have. What its numbers mean is up to the class that runs it.</summary>
public sealed class EquipmentSkillConfig : BuffEffectConfig, IEquipmentSkillConfig
{
    private DescObject? _descObj;

    public string className { get; private set; } = "";

    public string? propertyType { get; private set; }

    /// <summary>What a skill that is never used adds to the attack.</summary>
    public double value { get; private set; }

    public bool passive { get; private set; }

    /// <summary>Mastery of the weapon that it takes.</summary>
    public int unlockLevel { get; private set; }

    /// <summary>Strikes that make it ready.</summary>
    public int triggerNum { get; private set; }

    public int iconId { get; private set; }

    public string? name { get; private set; }

    public string? desc { get; private set; }

    /// <summary>So often it acts each time.</summary>
    public int triggerCount { get; private set; }

    public float interval { get; private set; }

    public float interval1 { get; private set; }

    /// <summary>Of the hero's attack, hit by hit; the last one serves the rest.</summary>
    public List<double> attackRates { get; private set; } = [];

    public float range { get; private set; }

    public float angle { get; private set; }

    public float probability { get; private set; }

    public float duration { get; private set; }

    /// <summary>Hits in its animation.</summary>
    public int eventAtkCount { get; private set; }

    public float mul { get; private set; }

    public int count { get; private set; }

    public int count1 { get; private set; }

    public int count2 { get; private set; }

    public float rate { get; private set; }

    public float rate1 { get; private set; }

    public int bulletId { get; private set; }

    public BulletConfig? bulletConfig { get; private set; }

    public int bulletId1 { get; private set; }

    public BulletConfig? bullet1Config { get; private set; }

    public int npcId { get; private set; }

    public int upgradeId { get; private set; }

    public EquipmentSkillUpgradeConfig? upgrade { get; private set; }

    /// <summary>The weapon that names it as its own.</summary>
    public string? equipName { get; set; }

    public int configId => id;

    public string iconUrl => $"ui://EquipmentSkillUI1/equipmentSkill{iconId}";

    public string localizedName => LocalizedUtils.StringForKey(name);

    public DescObject descObj => _descObj ??= EquipmentSkillText.Describe(this, null);

    /// <summary>Lists of levels call it by its name, and describe any other.</summary>
    public bool IsNamedSkill => !passive && !string.IsNullOrEmpty(name);

    public string localizedDesc => descObj.getResult();

    public int maxLevel => LevelTable.MaxLevel(upgrade);

    public List<DescObject>? upgradeDescObjs => upgrade?.effectDescObjs;

    public double attackRate => attackRateWithoutBulletByIndex(0);

    public double attackRateWithoutBullet => attackRate;

    /// <summary>A skill without a rate of its own has that of its bullet.</summary>
    public double attackRateWithBullet => OrOf(bulletConfig, attackRate);

    public double attackRateWithBullet1 => OrOf(bullet1Config, attackRate);

    public double attackRate1WithBullet1 => attackRateWithBullet1;

    public double attackRateWithoutBulletByIndex(int i) =>
        attackRates.Count == 0 ? 0 : attackRates[Math.Min(i, attackRates.Count - 1)];

    public double attackRateWithBulletByIndex(int i) => OrOf(bulletConfig, attackRateWithoutBulletByIndex(i));

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        className = parameters.stringValue("className", $"EquipmentSkill{parameters.intValue("classId", id)}");
        propertyType = parameters.stringValue("propertyType", null);
        value = parameters.doubleValue("value");
        passive = parameters.boolValue("passive");
        unlockLevel = parameters.intValue("unlockLevel");
        triggerNum = parameters.intValue("triggerNum");
        iconId = parameters.intValue("iconId");
        name = parameters.stringValue("name", null);
        desc = parameters.stringValue("desc", null);
        triggerCount = parameters.intValue("triggerCount");
        interval = parameters.floatValue("interval");
        interval1 = parameters.floatValue("interval1");
        attackRates = parameters.doubleListValue("attackRate");
        range = parameters.floatValue("range");
        angle = parameters.floatValue("angle");
        probability = parameters.floatValue("probability");
        duration = parameters.floatValue("duration");
        eventAtkCount = parameters.intValue("eventAtkCount", 1);
        mul = parameters.floatValue("mul");
        count = parameters.intValue("count");
        count1 = parameters.intValue("count1");
        count2 = parameters.intValue("count2");
        rate = parameters.floatValue("rate");
        rate1 = parameters.floatValue("rate1");
        bulletId = parameters.intValue("bulletId", IC.NotFound);
        bulletId1 = parameters.intValue("bulletId1", IC.NotFound);
        npcId = parameters.intValue("npcId");
        upgradeId = parameters.intValue("upgradeId", IC.NotFound);

        bulletConfig = BulletDataHandler.Find(bulletId);
        bullet1Config = BulletDataHandler.Find(bulletId1);
        if (bulletId != IC.NotFound && bulletConfig == null)
            Log.Error($"bullet config not found: {bulletId}");
    }

    /// <summary>Finds its levels, once after reading.</summary>
    public void reload(WeaponConfigRoot configRoot)
    {
        upgrade = configRoot.skillUpgrades.GetValueOrDefault(upgradeId);
        if (upgrade == null)
            Log.Error($"EquipmentSkillConfig:id.{id}, not found upgrade:{upgradeId}");
    }

    private static double OrOf(BulletConfig? bullet, double own) => own > 0 || bullet == null ? own : bullet.attackRate;
}
