/*
 * Turns a description with bracketed keys into a DescObject by registering a callback for each
 * key. Values that grow come from the two delegates, and the kind decides whether the current
 * value, the next one or the current one with its step is shown. Fixed numbers come from the
 * config and look the same for every kind. Critical damage and dodge also read the current hero,
 * and count his share as 0 while there is none.
 */
using EducationUI;

namespace Game.Meta;

/// <summary>Fills the placeholders in the description of a book or a tech.</summary>
/// <param name="now">Returns a value at the current level.</param>
/// <param name="next">Returns a value at the next level.</param>
public sealed class GrowthText(GrowthConfig config, Func<string, double> now, Func<string, double> next)
{
    /// <summary>Shows "[attackRate]" as 1.5 instead of 150%.</summary>
    public bool AttackRateAsMultiple { get; init; }

    private static Hero? Hero => EducationNode.Instance?.battleObject?.hero;

    public DescObject Describe(string? source, GrowthTextKind kind)
    {
        var text = new DescObject(source, refreshResult: true);
        Growing(UnitValueType.Probability, Percent);
        Growing(UnitValueType.Rate, Percent);
        Growing(UnitValueType.AttackRate, AttackRateAsMultiple ? Number : Percent);
        Growing(UnitValueType.Time, Number);
        Growing(UnitValueType.Mul, Number);
        // Cuts the fraction off as GrowthData does for its counts, so 2.7 shows as 2.
        Growing(UnitValueType.Count, static count => Number(Math.Truncate(count)));
        text.add("[critDamageRate]", () => kind == GrowthTextKind.MaxLevel ? Colored(CritDamage(0)) : CritDamage(0));
        // WithStep adds only the step to the hero's rate, the other kinds the whole current value.
        // With a hero at 1.5, a rate of 0.2 now and 0.3 next, that gives 1.60 or 1.70.
        text.add("[nextCritDamageRate]",
            () => Colored(CritDamage(kind == GrowthTextKind.WithStep ? Step(UnitValueType.Rate) : now(UnitValueType.Rate))));
        // Multiplies only the dodge that the hero has from the Education source: 0.2 with a mul of
        // 1.5 shows 30%.
        text.add("[mulDodgeRate]", () => Colored(Percent(
            (Hero?.getPropertyBySource(BattleProperty.Dodge, BattlePropertySource.Education) ?? 0) * now(UnitValueType.Mul))));
        Fixed(Percent, ("arate", config.aRate), ("arate1", config.aRate1), ("arate2", config.aRate2),
            ("ahealthRate", config.aHealthRate));
        Fixed(Number, ("atime", config.aTime), ("amul", config.aMul), ("triggerCount", config.triggerCount),
            ("acount", config.aCount), ("acount1", config.aCount1), ("acount2", config.aCount2), ("arange", config.aRange),
            ("interval", config.interval), ("duration", config.duration), ("acooldown", config.aCooldown));
        return text;

        // A rate of 0.1 now and 0.15 next reads "10%(+5%)" under WithStep. A step of 0 falls
        // through to the last case, which shows the current value alone.
        void Growing(string key, Func<double, string> format) => text.add($"[{key}]", () => kind switch
        {
            GrowthTextKind.WithStep when Step(key) != 0 => $"{format(now(key))}({Colored("+" + format(Step(key)))})",
            GrowthTextKind.NextLevel => Colored(format(next(key))),
            _ => Colored(format(now(key))),
        });

        void Fixed(Func<double, string> format, params (string Key, double Value)[] numbers)
        {
            foreach (var (key, value) in numbers)
                text.add($"[{key}]", () => format(value));
        }
    }

    private static string Colored(string text) => $"[color=#FF6600]{text}[/color]";

    private static string Percent(double value) => $"{value * 100:0}%";

    private static string Number(double value) => $"{value:0.##}";

    private static string CritDamage(double more) => $"{(Hero?.critDamageRate ?? 0) + more:0.00}";

    private double Step(string key) => next(key) - now(key);
}

public enum GrowthTextKind
{
    Plain,

    /// <summary>After each value, shows in brackets what the next level adds.</summary>
    WithStep,
    NextLevel,
    /// <summary>
    /// Differs from Plain only in that the hero's critical damage is coloured too.
    /// </summary>
    MaxLevel,
}
