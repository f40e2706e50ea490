namespace Game.Meta;

/// <summary>A skill of a weapon. What its numbers mean is up to the class that runs it.</summary>
public sealed partial class EquipmentSkillConfig : BuffEffectConfig, IEquipmentSkillConfig
{
    private DescObject? _descObj;

    public string className { get; private set; } = "";

    [Read] public string? propertyType { get; private set; }

    /// <summary>The value that a passive skill adds to <see cref="propertyType"/>.</summary>
    [Read] public double value { get; private set; }

    [Read] public bool passive { get; private set; }

    /// <summary>The player's level in the weapon type that unlocks the skill.</summary>
    [Read] public int unlockLevel { get; private set; }

    /// <summary>The number of normal attacks, of those that hit a foe, that charge the skill.</summary>
    [Read] public int triggerNum { get; private set; }

    [Read] public int iconId { get; private set; }

    [Read] public string? name { get; private set; }

    /// <summary>The emblem: a figure that appears behind the hero when the skill fires. Null for a skill that is seen without one.</summary>
    [Read] public string? sa { get; private set; }

    [Read] public string? desc { get; private set; }

    /// <summary>How often the skill acts each time it is used.</summary>
    [Read] public int triggerCount { get; private set; }

    [Read] public float interval { get; private set; }

    [Read] public float interval1 { get; private set; }

    /// <summary>The damage of each hit as a share of the hero's attack. The last value also serves all further hits.</summary>
    [Read("attackRate")] public List<double> attackRates { get; private set; } = [];

    [Read] public float range { get; private set; }

    [Read] public float angle { get; private set; }

    [Read] public float probability { get; private set; }

    [Read] public float duration { get; private set; }

    /// <summary>The number of hits in the skill's animation.</summary>
    [Read] public int eventAtkCount { get; private set; } = 1;

    [Read] public float mul { get; private set; }

    [Read] public int count { get; private set; }

    [Read] public int count1 { get; private set; }

    [Read] public int count2 { get; private set; }

    [Read] public float rate { get; private set; }

    [Read] public float rate1 { get; private set; }

    [Read] public int bulletId { get; private set; } = IC.NotFound;

    public BulletConfig? bulletConfig { get; private set; }

    [Read] public int bulletId1 { get; private set; } = IC.NotFound;

    public BulletConfig? bullet1Config { get; private set; }

    [Read] public int npcId { get; private set; }

    [Read] public int upgradeId { get; private set; } = IC.NotFound;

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
