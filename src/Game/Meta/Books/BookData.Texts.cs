using EducationUI;

namespace Game.Meta;

/// <summary>The descriptions of a book, with its numbers in their gaps.</summary>
public partial class BookData
{
    private string? propertyDesc;

    public DescObject unlockDescObj => field ??= Describe(config.unlockDesc, BookStatus.Unlock);

    /// <summary>It also shows what the next level adds.</summary>
    public DescObject descObj => field ??= Describe(config.desc, BookStatus.Gain);

    public DescObject maxLevelDescObj => field ??= Describe(config.maxLevelDesc, BookStatus.MaxLevel);

    public string unlockActualDesc => unlockDescObj.getResult();

    public string actualDesc => descObj.getResult();

    public string maxLevelActualDesc => maxLevelDescObj.getResult();

    private static Hero? Hero => EducationNode.Instance?.battleObject?.hero;

    /// <summary>What its property set gives, such as "攻击力+2%,血量+2%".</summary>
    public string getPropertyDesc() => propertyDesc ??= string.Join(',',
        from key in BattlePropertyDataHandler.Instance.configRoot.cons.Keys
        let value = config.propertys.GetValueOrDefault(key)
        where value > 0
        select BattleProperty.getPropertyDesc(key, value));

    private static string Colored(string text) => $"[color=#FF6600]{text}[/color]";

    private static string Percent(double value) => $"{value * 100:0}%";

    private static string Number(double value) => $"{value:0.##}";

    private DescObject Describe(string? source, int forStatus)
    {
        var text = new DescObject(source, refreshResult: true);
        var learned = forStatus == BookStatus.Gain;
        Growing(UnitValueType.Probability, Percent);
        Growing(UnitValueType.Rate, Percent);
        Growing(UnitValueType.AttackRate, Percent);
        Growing(UnitValueType.Time, Number);
        Growing(UnitValueType.Mul, Number);
        text.add("[count]", () => learned
            ? WithGain($"{count}", Number(getOffsetValue(UnitValueType.Count)))
            : Colored($"{count}"));
        text.add("[critDamageRate]", () => forStatus == BookStatus.MaxLevel ? Colored(CritDamage(0)) : CritDamage(0));
        text.add("[nextCritDamageRate]", () => Colored(CritDamage(learned ? getOffsetValue(UnitValueType.Rate) : rate)));
        text.add("[mulDodgeRate]",
            () => Colored(Percent((Hero?.getPropertyBySource(BattleProperty.Dodge, BattlePropertySource.Education) ?? 0) * mul)));
        Fixed(Percent, ("arate", config.aRate), ("arate1", config.aRate1), ("arate2", config.aRate2), ("ahealthRate", config.aHealthRate));
        Fixed(Number, ("atime", config.aTime), ("amul", config.aMul), ("triggerCount", config.triggerCount), ("acount", config.aCount),
            ("acount1", config.aCount1), ("acount2", config.aCount2), ("arange", config.aRange), ("interval", config.interval),
            ("duration", config.duration), ("acooldown", config.aCooldown));
        return text;

        void Growing(string key, Func<double, string> format) => text.add($"[{key}]", () => learned
            ? WithGain(format(getValue(key)), format(getOffsetValue(key)))
            : Colored(format(getValue(key))));

        void Fixed(Func<double, string> format, params (string Key, double Value)[] numbers)
        {
            foreach (var (key, value) in numbers)
                text.add($"[{key}]", () => format(value));
        }

        static string WithGain(string now, string gain) => $"{now}({Colored("+" + gain)})";

        static string CritDamage(double more) => $"{(Hero?.critDamageRate ?? 0) + more:0.00}";
    }
}
