namespace Game.Meta;

/// <summary>The rate that smithing as a whole has given one of the player's pieces.</summary>
public sealed class EquipmentSmithSkillInstance(EquipmentSmithInstance smithInstance) : UnitSimpleData<EquipmentSmithSkillConfig>
{
    public EquipmentSmithInstance smithInstance { get; } = smithInstance;

    public float actualRate => (float)getRate(smithInstance.level);

    public string desc => getDescWithLevel(smithInstance.level);

    public double getRate(int level)
    {
        var rate = config.getRateByLevel(level);
        for (var step = level; step > 0 && smithInstance.config.upgradeMaterial.TryGetValue(step, out var taken); step--)
            rate += config.RateFor(taken);
        return rate;
    }

    public string getDescWithLevel(int level) => Describe(level).getResult();

    /// <summary>
    /// The text with this level's gain in brackets: in points for the hero's attack or health, else in percent.
    /// </summary>
    public string getDeltaDescWithLevel(int level, Hero? hero)
    {
        var step = getRate(level) - getRate(level - 1);
        var gain = (config.className, hero) switch
        {
            (nameof(EquipmentSmithSkillByExtraAttackRate), not null) => ObjectConvert.toMPString(hero.getDeltaAttackBySmith(step)),
            (nameof(EquipmentSmithSkillByExtraHealthRate), not null) => ObjectConvert.toMPString(hero.getDeltaHealthBySmith(step)),
            _ => LongConvert.rateString(step, DescGaps.FinePercent),
        };
        var rate = LongConvert.rateString(getRate(level), DescGaps.FinePercent);
        return Describe(level).Text("[rate]", () => $"{StringConvert.colorString(rate)}(+{StringConvert.colorString(gain)})").getResult();
    }

    private DescObject Describe(int level) => new DescObject(config.desc)
        .Percent("[rate]", () => getRate(level), DescGaps.FinePercent)
        .Big("[rate_cnt]", () => getRate(level));
}
