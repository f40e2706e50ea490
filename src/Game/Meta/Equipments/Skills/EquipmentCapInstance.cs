/*
 * Computes the bonus of a cap on an owned piece. The rate takes the longest path: rate01 picks a
 * point in the configured range, then Raised adds the affix, multiplies by the factor for stars
 * and adds the amount for the cap's level. The other actual numbers are plain sums of
 * configuration, level and, where there is one, affix. updateValue draws rate01 and builds the
 * extra description line, while toCacheData and Load save and restore the growth by stars.
 */
namespace Game.Meta;

/// <summary>The cap of one of the player's pieces. Its numbers include stars, level and smithing.</summary>
public sealed partial class EquipmentCapInstance : EquipmentPower<EquipmentCapConfig, EquipmentCapUpConfig>
{
    /// <summary>Affixes address the cap as the first skill of its piece.</summary>
    public const int order = 1;

    /// <summary>
    /// Both tables use this key, but with different meanings: a factor in upgradeData, an added
    /// amount in upData.
    /// </summary>
    private const string Rate = "rate";

    public event Action? upLevelAction;

    /// <summary>The position of the drawn rate in its range, from 0 to 1.</summary>
    [Saved("r01")] public float rate01 { get; private set; }

    /// <summary>Growth by the stars that the piece has gained.</summary>
    public EquipmentCapUpgradeData upgradeData { get; } = new();

    /// <summary>The cap's own level.</summary>
    public EquipmentCapUpData upData { get; } = new();

    public DescObject? descByUpObj { get; private set; }

    public override bool isLock => true;

    /// <summary>
    /// The extra line stays hidden until the level exceeds that of upData.effectConfig. The null
    /// check comes first, so caps without such a line skip the comparison.
    /// </summary>
    public override string desc =>
        base.desc.Replace('|', '\n') + (descByUpObj != null && level > upData.effectConfig.level ? "\n" + descByUpObj.getResult() : "");

    public float rate => Drawn(config.finalMinRate, config.finalMaxRate);

    public float actualRate => Raised(rate);

    public float actualMinRate => Raised(config.finalMinRate);

    public float actualMaxRate => Raised(config.finalMaxRate);

    /// <summary>
    /// The cast drops the fraction of the level's amount before adding: 3 configured, 1 from
    /// affixes and 1.8 from the level give 5.
    /// </summary>
    public int actualCount => config.count + countBySmith + (int)upData.Now("count");

    public float actualTime => config.time + upData.Now("time");

    public float actualMul => config.mul + mulBySmith + upData.Now("mul");

    public float actualMul1 => config.mul1 + mul1BySmith + upData.Now("mul1");

    public int actualMinCount => config.minCount + minCountBySmith + (int)upData.Now("minCount");

    public int actualMaxCount => config.maxCount + maxCountBySmith + (int)upData.Now("maxCount");

    public float actualARate => config.arate + arateBySmith + upData.Now("arate");

    public float actualARate1 => config.arate1 + upData.Now("arate1");

    public float actualARate2 => config.arate2 + upData.Now("arate2");

    public float actualProbability => config.probability + upData.Now("probability");

    public int countBySmith => instance.getCountBySmith(order);

    public float mulBySmith => (float)instance.getMulBySmith(order);

    public float mul1BySmith => (float)instance.getMul1BySmith(order);

    public float arateBySmith => (float)instance.getARateBySmith(order);

    public float sdrBySmith => (float)instance.getSDRBySmith(order);

    public int maxCountBySmith => instance.getMaxCountBySmith(order);

    public int minCountBySmith => instance.getMinCountBySmith(order);

    // The highest values that stars and levels can reach. Affixes add shares of these.
    public int maxCountWithoutSmith => config.count + (int)upData.AtMost("count");

    public float maxMulWithoutSmith => config.mul + upData.AtMost("mul");

    public float maxMul1WithoutSmith => config.mul1 + upData.AtMost("mul1");

    public float maxARateWithoutSmith => config.arate + upData.AtMost("arate");

    public int maxMaxCountWithoutSmith => config.maxCount + (int)upData.AtMost("maxCount");

    public float maxMinRateWithoutSmith => Best(config.finalMinRate);

    public float maxMaxRateWithoutSmith => Best(config.finalMaxRate);

    public float maxRateWithoutSmith => Drawn(maxMinRateWithoutSmith, maxMaxRateWithoutSmith);

    protected override LevelData<EquipmentCapUpConfig> Levels => upData;

    protected override EquipmentCapUpConfig? Table => config.up;

    public override void upgradeLevel(int level, bool replace)
    {
        base.upgradeLevel(level, replace);
        upLevelAction?.Invoke();
    }

    public void upgradeQuality(int level, bool replace) => upgradeData.upgradeQuality(level, replace);

    public override Dictionary<string, object?> toCacheData()
    {
        // Load reads the growth by stars back under this key, so both must change together.
        cacheData.setDict("upgrade", upgradeData.toCacheData());
        return base.toCacheData();
    }

    protected override DescObject Describe() => config.Describe(this);

    protected override void Load(Dictionary<string, object?>? saved) => upgradeData.Load(saved.dictionaryValue("upgrade"), config.upgrade);

    protected override void updateValue()
    {
        base.updateValue();
        // 0 stands for not drawn yet. A nonzero position, drawn or loaded, is kept, so later calls
        // don't change the piece's rate.
        if (rate01 == 0)
            rate01 = MathF.Round(RandomSync.CCRANDOM_0_1, 4);
        descByUpObj = config.descByUp == null
            ? null
            : new DescObject(config.descByUp, refreshResult: true)
                .Percent("[skillDamageRate]", () => upData.Now("skillDamageRate"), DescGaps.FinePercent);
    }

    /// <summary>
    /// Linear between the ends: for 0.1 to 0.3 and a rate01 of 0.25 the result is 0.1 + 0.2 * 0.25
    /// = 0.15.
    /// </summary>
    private float Drawn(float least, float most) => least + (most - least) * rate01;

    /// <summary>
    /// The affix is added before the factor for stars, so stars raise it too, while the level's
    /// amount comes last and isn't multiplied: (0.15 + 0.05) * 1.5 + 0.02 = 0.32.
    /// </summary>
    private float Raised(float rate) => (rate + sdrBySmith) * ByStars(upgradeData.Now(Rate)) + upData.Now(Rate);

    /// <summary>
    /// Follows the path of Raised with the highest growth and no affix: 0.15 * 1.5 + 0.02 = 0.245.
    /// </summary>
    private float Best(float rate) => rate * ByStars(upgradeData.AtMost(Rate)) + upData.AtMost(Rate);

    /// <summary>Without a table for stars, the rate doesn't grow with them.</summary>
    private float ByStars(float factor) => config.upgrade == null ? 1 : factor;
}
