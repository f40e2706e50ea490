namespace Game.Meta;

/// <summary>A skill of a weapon. What its numbers mean is up to the class that runs it.</summary>
public sealed class EquipmentSkillConfig : BuffEffectConfig, IEquipmentSkillConfig
{
    private DescObject? _descObj;

    public string className { get; private set; } = "";

    public string? propertyType { get; private set; }

    /// <summary>The value that a passive skill adds to <see cref="propertyType"/>.</summary>
    public double value { get; private set; }

    public bool passive { get; private set; }

    /// <summary>The player's level in the weapon type that unlocks the skill.</summary>
    public int unlockLevel { get; private set; }

    /// <summary>The number of normal attacks, of those that hit a foe, that charge the skill.</summary>
    public int triggerNum { get; private set; }

    public int iconId { get; private set; }

    public string? name { get; private set; }

    /// <summary>The emblem: a figure that appears behind the hero when the skill fires. Null for a skill that is seen without one.</summary>
    public string? sa { get; private set; }

    public string? desc { get; private set; }

    /// <summary>How often the skill acts each time it is used.</summary>
    public int triggerCount { get; private set; }

    public float interval { get; private set; }

    public float interval1 { get; private set; }

    /// <summary>The damage of each hit as a share of the hero's attack. The last value also serves all further hits.</summary>
    public List<double> attackRates { get; private set; } = [];

    public float range { get; private set; }

    public float angle { get; private set; }

    public float probability { get; private set; }

    public float duration { get; private set; }

    /// <summary>The number of hits in the skill's animation.</summary>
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

    /// <summary>The name of the weapon that lists the skill as its own; null for a skill of the weapon type.</summary>
    public string? equipName { get; set; }

    public int configId => id;

    public string iconUrl => $"ui://EquipmentSkillUI1/equipmentSkill{iconId}";

    public string localizedName => LocalizedUtils.StringForKey(name);

    public DescObject descObj => _descObj ??= EquipmentSkillText.Describe(this, null);

    /// <summary>Whether lists of levels show the skill's name. Otherwise they show its description.</summary>
    public bool IsNamedSkill => !passive && !string.IsNullOrEmpty(name);

    public string localizedDesc => descObj.getResult();

    public int maxLevel => LevelTable.MaxLevel(upgrade);

    public List<DescObject>? upgradeDescObjs => upgrade?.effectDescObjs;

    public double attackRate => attackRateWithoutBulletByIndex(0);

    public double attackRateWithoutBullet => attackRate;

    /// <summary>The skill's own rate, or its bullet's if it has none.</summary>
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
        sa = parameters.stringValue("sa", null);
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

    /// <summary>Links the skill to its table of levels. Called once, after all tables are read.</summary>
    public void reload(WeaponConfigRoot configRoot)
    {
        upgrade = configRoot.skillUpgrades.GetValueOrDefault(upgradeId);
        if (upgrade == null)
            Log.Error($"EquipmentSkillConfig:id.{id}, not found upgrade:{upgradeId}");
    }

    private static double OrOf(BulletConfig? bullet, double own) => own > 0 || bullet == null ? own : bullet.attackRate;
}
