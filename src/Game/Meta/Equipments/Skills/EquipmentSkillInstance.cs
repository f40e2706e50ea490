namespace Game.Meta;

/// <summary>A skill of one of the player's weapons. Its numbers include level and smithing.</summary>
public sealed partial class EquipmentSkillInstance : EquipmentPower<EquipmentSkillConfig, EquipmentSkillUpgradeConfig>
{
    public event Action<EquipmentSkillInstance>? upgradeLevelAction;

    /// <summary>Not saved: it follows from the player's level in the weapon type.</summary>
    public EquipmentSkillInstanceStatus status { get; private set; }

    /// <summary>The skill's place on the weapon and on the screen, from 1.</summary>
    public int order { get; init; }

    public EquipmentSkillUpgradeData upgradeData { get; } = new();

    public override bool isLock => status == EquipmentSkillInstanceStatus.Lock;

    public double attackRateWithoutBullet => config.attackRate * ByLevel;

    public double attackRateWithBullet => config.attackRateWithBullet * ByLevel;

    public double attackRateWithBullet1 => config.attackRateWithBullet1 * ByLevel;

    public double attackRate1WithBullet1 => config.attackRate1WithBullet1 * (1 + upgradeData.attackRate1);

    /// <summary>The damage of all hits as a share of the hero's attack. A bullet that stays counts as one hit a second.</summary>
    public double totalDamageRate =>
        attackRateWithBullet * (config.bulletConfig is { time: > 0 } bullet ? (int)MathF.Round(bullet.time) : Repeats)
        * config.eventAtkCount;

    /// <summary>The damage of all hits together, as it counts for the hero's power.</summary>
    public double totalDamageRateByPower =>
        (config.bulletConfig != null ? attackRateWithBullet : config.attackRates.Sum() * ByLevel) * Repeats * config.eventAtkCount;

    public double finalAttackRate => config.attackRate + attackRateBySmith;

    public int finalSignCount => config.count + signCountBySmith;

    public int finalSignCount1 => config.count1 + signCountBySmith;

    public double finalDuration => config.duration + durationBySmith;

    public double finalRate => config.rate + rateBySmith;

    public int finalCount2 => config.count2 + count2BySmith;

    public double finalProbability => config.probability + probabilityBySmith;

    public float finalMul => (config.mul + (float)mulBySmith) * (1 + upgradeData.Now("mul"));

    public double attackRateBySmith => instance.getAttackRateBySmith(order);

    public double attackRate1BySmith => instance.getAttackRate1BySmith(order);

    public double jgattackRateBySmith => instance.getJGAttackRateBySmith(order);

    public int signCountBySmith => instance.getSignCountBySmith(order);

    public double durationBySmith => instance.getDurationBySmith(order);

    public double rateBySmith => instance.getRateBySmith(order);

    public int count2BySmith => instance.getCount2BySmith(order);

    public double probabilityBySmith => instance.getProbabilityBySmith(order);

    public double mulBySmith => instance.getMulBySmith(order);

    protected override LevelData<EquipmentSkillUpgradeConfig> Levels => upgradeData;

    protected override EquipmentSkillUpgradeConfig? Table => config.upgrade;

    protected override string LevelKey => "upgrade";

    private double ByLevel => 1.0 + upgradeData.attackRate;

    private int Repeats => Math.Max(1, config.triggerCount);

    public double attackRateWithoutBulletByIndex(int i) => config.attackRateWithoutBulletByIndex(i) * ByLevel;

    public double attackRateWithBulletByIndex(int i) => config.attackRateWithBulletByIndex(i) * ByLevel;

    /// <param name="level">The player's level in the weapon type.</param>
    /// <returns>Whether this call has unlocked the skill.</returns>
    public bool unlock(int level)
    {
        if (!isLock || level < config.unlockLevel)
            return false;

        forceUnlock();
        return true;
    }

    public void forceUnlock() => status = EquipmentSkillInstanceStatus.Unlock;

    public override void upgradeLevel(int level, bool replace)
    {
        base.upgradeLevel(level, replace);
        upgradeLevelAction?.Invoke(this);
    }

    /// <summary>Saves <see cref="order"/> as the id.</summary>
    public override Dictionary<string, object?> toCacheData()
    {
        base.toCacheData()["id"] = order;
        return cacheData;
    }

    protected override DescObject Describe() => EquipmentSkillText.Describe(config, this);
}

/// <summary>Whether the player's level in the weapon type has unlocked a skill.</summary>
public enum EquipmentSkillInstanceStatus
{
    Lock = 0,
    Unlock = 1,
}
