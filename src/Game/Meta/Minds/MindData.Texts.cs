/*
 * Builds the texts of an inner art from templates whose gaps, such as [rate], are filled by
 * functions. DescribeRates serves the attack and health line, Describe the configured texts, and
 * both can add what the next level brings. Each DescObject is built once and kept, while its
 * functions read level and counter only when called. The string properties return the filled text.
 */
namespace Game.Meta;

/// <summary>The descriptions of an inner art, filled with its numbers.</summary>
public partial class MindData
{
    public string name => LocalizedUtils.StringForKey(config.name);

    public string levelProgress => LocalizedUtils.Format("等级{0}/{1}", level, upgradeData.maxLevel);

    public DescObject propertyDescObj => field ??= DescribeRates(withStep: false);

    /// <summary>Like <see cref="propertyDescObj"/>, with what the next level adds.</summary>
    public DescObject propertyLevelDescObj => field ??= DescribeRates(withStep: true);

    public DescObject descObj => field ??= Describe(config.desc, withStep: false);

    /// <summary>Like <see cref="descObj"/>, with what the next level adds.</summary>
    public DescObject levelDescObj => field ??= Describe(config.desc, withStep: true);

    /// <summary>
    /// Stays null for an art without this text, and resetDesc is then null as well.
    /// </summary>
    public DescObject? resetDescObj => field ??= config.resetDesc == null ? null : Describe(config.resetDesc, withStep: false);

    public DescObject? resetDescObj1 => field ??= config.resetDesc1 == null ? null : Describe(config.resetDesc1, withStep: false);

    public string actualPropertyDesc => propertyDescObj.getResult();

    public string actualDesc => descObj.getResult();

    public string levelActualDesc => levelDescObj.getResult();

    public string? resetDesc => resetDescObj?.getResult();

    public string? resetDesc1 => resetDescObj1?.getResult();

    private static string Colored(string text) => $"[color=#FF6600]{text}[/color]";

    private static string Percent(double value) => $"{value * 100:0}%";

    /// <summary>With a decimal up to 1000 %; beyond, the line would reach the art's name.</summary>
    private static string FinePercent(double value) => value < 10 ? $"{value * 100:0.0}%" : $"{value * 100:0}%";

    private static string Whole(double value) => $"{value:0}";

    private static string Number(double value) => $"{value:0.##}";

    private static string Short(double value) => ObjectConvert.toMPString(value, 999);

    /// <summary>
    /// An art without a task has no counter and shows 0/0.
    /// </summary>
    private static string Progress(double? done, double? goal) => $"{Colored(Number(done ?? 0))}/{Number(goal ?? 0)}";

    private DescObject DescribeRates(bool withStep)
    {
        var text = new DescObject("攻击和血量+[attackRate]", refreshResult: true);
        foreach (var key in MindUpgradeConfig.Keys)
        {
            // With a rate of 0.1234 now and 0.1289 next, the line shows 12.3% and +0.6%, the gap
            // between 12.3 and 12.9; the plain difference would read 0.55.
            text.add($"[{key}]", () => withStep
                ? $"{Colored(FinePercent(getValue(key)))}([color=#ff6600]+{Number(Shown(getNextValue(key)) - Shown(getValue(key)))}%[/color])"
                : Colored(FinePercent(getValue(key))));
        }

        return text;

        // The difference is taken between rounded percentages, so that the numbers on screen add up.
        static double Shown(double rate) => Math.Truncate(rate * 1000 + 0.5) / 10;
    }

    private DescObject Describe(string? source, bool withStep)
    {
        var text = new DescObject(source, refreshResult: true);
        // The first name is the gap in the text, the second the key of the level's value. Several
        // gaps may share a key and differ in format: a rate of 0.123 is 12% in [rate] and 12.3% in
        // [rate0:0.0].
        Growing("probability", "probability", Percent);
        Growing("probability0:0.0", "probability", FinePercent);
        // The cast drops the fraction, as the count property does: 2.7 shows as 2, where Whole
        // alone would round it to 3.
        Growing("count", "count", static value => Whole((int)value));
        Growing("countMp", "count", Short);
        Growing("rate", "rate", Percent);
        Growing("rate0:0.0", "rate", FinePercent);
        Growing("time", "time", Number);
        text.add("[maxInt]", () => Whole(max) + Step("max", Whole));
        // Differs from [curr/atarget] only in the step, which shows how far the next level moves
        // the target.
        text.add("[curr/target]", () => Progress(calObj?.count, calObj?.target) + Step("target", Whole));
        text.add("[curr/atarget]", () => Progress(calObj?.count, calObj?.target));
        // Capped, so that a count of 7 towards 5 shows as 5/5.
        text.add("[curr/atarget2]", () => Progress(Math.Min(calObj?.count2 ?? 0, calObj?.index ?? 0), calObj?.index));
        text.add("[target]", () => Whole(calObj?.target ?? 0));
        // These numbers come from the configuration and are the same at every level, so they get
        // neither colour nor step. One number may fill several gaps: an aRate of 0.5 is 0.5 in
        // [arateFloat] and 50% in [arate].
        Fixed(Number, ("atime", config.aTime), ("arateFloat", config.aRate));
        Fixed(Whole, ("acount", config.aCount), ("acount1", config.aCount2), ("atarget", config.aTarget), ("atarget2", config.aTarget2),
            ("arateInt", config.aRate), ("alevel", config.aLevel), ("aminInt", config.amin), ("amaxInt", config.amax));
        Fixed(Percent, ("arate", config.aRate), ("aprobability", config.aProbability), ("amin", config.amin), ("amax", config.amax));
        Fixed(Short, ("acountMp", config.aCount), ("aminMp", config.amin), ("amaxMp", config.amax));
        return text;

        // Formats the difference itself, not the next value: a rate going from 0.2 to 0.25 adds
        // (+5%).
        string Step(string key, Func<double, string> format) => withStep ? $"({Colored("+" + format(getOffsetValue(key)))})" : "";

        // Only one part is coloured: the step if there is one, otherwise the value.
        void Growing(string gap, string key, Func<double, string> format) =>
            text.add($"[{gap}]", () => withStep ? format(getValue(key)) + Step(key, format) : Colored(format(getValue(key))));

        void Fixed(Func<double, string> format, params (string Gap, double Value)[] numbers)
        {
            foreach (var (gap, value) in numbers)
                text.add($"[{gap}]", () => format(value));
        }
    }
}
