/*
 * Works out an affix's limits and the price and chance of improving it, from its config and the
 * piece that carries it. The present value isn't kept here but read from the place in
 * levelInstance. EquipmentSmithInstance passes on the smith level through upgradeLevel; maxCount
 * depends on it, so it has to be set before a value is placed in its range or raised. OfPiece and
 * the Of overloads find the number of the piece that both limits are multiplied by.
 */
namespace Game.Meta;

/// <summary>An affix that one of the player's pieces has or could draw.</summary>
public sealed partial class EquipmentSmithAbilityInstance : UnitSimpleData<EquipmentSmithAbilityConfig>
{
    /// <summary>
    /// Null until getActualSkillRate first works it out; later calls reuse the result.
    /// </summary>
    private double? actualSkillRate;

    public EquipmentSmithAbilityInstance(EquipmentSmithLevelInstance levelInstance, EquipmentSmithAbilityConfig config)
    {
        this.levelInstance = levelInstance;
        reloadByConfig(config);
    }

    public event Action<EquipmentSmithAbilityInstance>? upgradeAction;

    public EquipmentSmithLevelInstance levelInstance { get; }

    /// <summary>The smith level that limits the affix's values; 0 before smithing has unlocked its place.</summary>
    public int level { get; private set; }

    public EquipmentInstance instance => levelInstance.smithInstance.instance;

    /// <summary>
    /// The place holds one value for whichever affix is drawn, so its other candidates report the
    /// same number.
    /// </summary>
    public double actualCount => levelInstance.val;

    public int actualCountInt => (int)Math.Ceiling(actualCount);

    public double minCount => config.getMinCount(getActualSkillRate());

    /// <summary>
    /// At level 0 this equals minCount for an affix that isn't counted, and is 0 for a counted one.
    /// </summary>
    public double maxCount => config.getMaxCount(level, getActualSkillRate());

    /// <summary>
    /// Sets the level rather than adding to it, so a reset can pass 0. Handlers are called even if
    /// the level stays the same.
    /// </summary>
    public void upgradeLevel(int lv)
    {
        level = lv;
        upgradeAction?.Invoke(this);
    }

    /// <summary>The price of a try to improve the affix; null if that is impossible.</summary>
    public SimpleRewardConfig? getCrCost() =>
        config.crCost ?? (instance.config.isAcc ? EquipmentSmith.CrCostByAcc : EquipmentSmith.CrCostByWeapon)
            .GetValueOrDefault(instance.config.quality.qu)?.GetValueOrDefault(config.forgeLevel);

    public double getCrRate() => config.crRate > 0 ? config.crRate : EquipmentSmith.CrRate.GetValueOrDefault(instance.config.quality.qu);

    /// <summary>The number of the piece of which the affix's values are shares.</summary>
    public double getActualSkillRate() =>
        actualSkillRate ??= config.skillRate > 0 ? config.skillRate : OfPiece() is > 0 and var rate ? rate : 1;

    /// <summary>
    /// Gives 0 when the piece has no fitting number; getActualSkillRate then uses 1.
    /// </summary>
    private double OfPiece()
    {
        if (config.order == 0)
            return 0;
        if (instance.config.isAcc)
            return instance.caps is [var cap, ..] ? Of(cap) : 0;
        if (!instance.config.isWeapon)
            return 0;
        if (config.order == EquipmentAbilityInstance.order)
            return instance.abilitys is [var ability, ..] ? Of(ability.config) : 0;

        // Orders start at 1 and the list at 0, so order 2 reads skills[1]. A missing skill gives
        // 0.
        return config.order < EquipmentAbilityInstance.order && instance.skills.ElementAtOrDefault(config.order - 1) is { } skill
            ? Of(skill.config)
            : 0;
    }

    /// <summary>
    /// Attack rates are summed: 0.5 and 0.7 give 1.2. Only a sum that isn't above 0 falls back to
    /// attackRateWithBullet.
    /// </summary>
    private double Of(EquipmentSkillConfig skill) => config.type switch
    {
        ESAT.AttackRate or ESAT.JGAttackRate => skill.attackRates.Sum() is > 0 and var all ? all : skill.attackRateWithBullet,
        ESAT.AttackRate1 => skill.bullet1Config?.attackRate ?? 0,
        ESAT.SignCount or ESAT.Count => skill.count,
        ESAT.Count2 => skill.count2,
        ESAT.Rate => skill.rate,
        ESAT.Mul => skill.mul,
        _ => 0,
    };

    private double Of(EquipmentAbilityConfig ability) => config.type switch
    {
        ESAT.AttackRate => ability.attackRate,
        ESAT.SignCount or ESAT.Count => ability.count,
        ESAT.Rate => ability.rate,
        ESAT.Mul => ability.mul,
        ESAT.Mul1 => ability.mul1,
        _ => 0,
    };

    private double Of(EquipmentCapInstance cap) => config.type switch
    {
        ESAT.SignCount or ESAT.Count => cap.maxCountWithoutSmith,
        ESAT.Mul => cap.maxMulWithoutSmith,
        ESAT.Mul1 => cap.maxMul1WithoutSmith,
        ESAT.ARate => cap.maxARateWithoutSmith,
        ESAT.MaxCount => cap.maxMaxCountWithoutSmith,
        ESAT.SDR => cap.maxRateWithoutSmith,
        _ => 0,
    };
}
