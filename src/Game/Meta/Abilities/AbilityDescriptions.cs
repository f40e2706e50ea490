/*
 * Builds the three texts that AbilityData keeps for learning an ability, for its next level and
 * for its best level. Each goes through OfThisLevel, which registers the common placeholders; the
 * caller passes the source text and the function that tells what the ability would add to the
 * hero. Values of hero and ability sit in delegates, so they are looked up when a text is
 * resolved, not when it is built.
 */
using EducationUI;

namespace Game.Meta;

/// <summary>Fills the placeholders in the texts of an ability. The numbers are read anew each time a text is shown.</summary>
internal static class AbilityDescriptions
{
    /// <summary>
    /// Null while there is no main screen, battle or hero. The readers below then fall back to 0,
    /// so a text can still be resolved.
    /// </summary>
    private static Hero? Hero => EducationNode.Instance?.battleObject?.hero;

    private static double CritDamage => Hero?.critDamageRate ?? 0;

    public static DescObject ToLearn(AbilityData ability)
    {
        // At the first level the gain is the ability's whole value, above it only what the next
        // level adds.
        var text = OfThisLevel(ability.config.unlockDesc, ability, ability.getUnlockOffsetValue);
        text.add("[critDamageRate]", () => $"{CritDamage:0.00}");
        return text;
    }

    public static DescObject AtBest(AbilityData ability) => OfThisLevel(ability.config.maxLevelDesc, ability, ability.getOffsetValue);

    /// <summary>Shows the present values beside those of the next level.</summary>
    public static DescObject OfNextLevel(AbilityData ability)
    {
        var text = OfThisLevel(ability.config.desc, ability, ability.getOffsetValue);
        // OfThisLevel has registered these keys already, so the ranges must be added after it and
        // replace the single values.
        text.add("[probability]", () => Orange(Rise(Percent(ability.probability), Percent(ability.nextProbability))));
        text.add("[rate]", () => Orange(Rise(Percent(ability.rate), Percent(ability.nextRate))));
        text.add("[count]", () => Rise(ability.count, Orange(ability.nextCount)));
        text.add("[time]", () => Rise(ability.time, Orange(ability.nextTime)));
        // Rise formats the present value as it comes, so the cast drops the digits of a double;
        // Orange does the same for the next one.
        text.add("[mul]", () => Rise((float)ability.mul, Orange(ability.nextMul)));
        text.add("[attackRate]", () => Rise(Percent(ability.attackRate), Orange(Percent(ability.nextAttackRate))));
        text.add("[critDamageRate]", () => $"{CritDamage:0.00}");
        // Adds only the step to the next level: with 1.5 now and a step of 0.1 it shows 1.60.
        // OfThisLevel adds the full rate instead.
        text.add("[nextCritDamageRate]", () => Orange($"{CritDamage + ability.getOffsetValue(UnitValueType.Rate):0.00}"));
        return text;
    }

    /// <param name="gain">What the ability would add to a property of the hero, by its key.</param>
    private static DescObject OfThisLevel(string? source, AbilityData ability, Func<string, double> gain)
    {
        var text = new DescObject(source, refreshResult: true);
        text.add("[probability]", () => Orange(Percent(ability.probability)));
        text.add("[count]", () => Orange(ability.count));
        text.add("[rate]", () => Orange(Percent(ability.rate)));
        text.add("[time]", () => Orange(ability.time));
        text.add("[mul]", () => Orange(ability.mul));
        text.add("[attackRate]", () => Orange(Percent(ability.attackRate)));
        text.add("[critDamageRate]", () => Orange($"{CritDamage:0.00}"));
        text.add("[nextCritDamageRate]", () => Orange($"{CritDamage + ability.rate:0.00}"));
        // Scales only the dodge that comes from the education source: 0.2 with a mul of 0.5 gives
        // a rate of 0.1.
        text.add("[mulDodgeRate]", () =>
            Orange(Percent((Hero?.getPropertyBySource(BattleProperty.Dodge, BattlePropertySource.Education) ?? 0) * ability.mul)));
        AddOfHero("[ljTime]", "[nextLjTime]", static () => Hero?.ljTime ?? 0, UnitValueType.Time);
        AddOfHero("[ljCount]", "[nextLjCount]", static () => Hero?.ljCount ?? 0, UnitValueType.Count);
        AddOfHero("[sdlTriggerCount]", "[nextSdlTriggerCount]", static () => Hero?.sdlTriggerCount ?? 0, UnitValueType.Count);
        AddOfHero("[sdlCount]", "[nextSdlCount]", static () => Hero?.sdlCount ?? 0, UnitValueType.Count);
        AddFixed(text, ability.config);
        return text;

        // Registers a pair: what the hero has, and that plus the ability's gain, so 3 with a gain
        // of 1 shows 3 and 4. Placeholders that share a key also share the gain, as the three
        // counts do.
        void AddOfHero(string now, string next, Func<float> has, string key)
        {
            text.add(now, () => Orange(has()));
            text.add(next, () => Orange(has() + gain(key)));
        }
    }

    /// <summary>Values that don't depend on the level are not coloured.</summary>
    private static void AddFixed(DescObject text, AbilityConfig config)
    {
        (string Gap, float Number)[] numbers =
        [
            ("[atime]", config.aTime), ("[amul]", config.aMul), ("[triggerCount]", config.triggerCount), ("[acount]", config.aCount),
            ("[acount1]", config.aCount1), ("[acount2]", config.aCount2), ("[arange]", config.aRange), ("[interval]", config.interval),
            ("[duration]", config.duration), ("[acooldown]", config.aCooldown),
        ];
        (string Gap, float Number)[] rates =
            [("[arate]", config.aRate), ("[arate1]", config.aRate1), ("[arate2]", config.aRate2), ("[ahealthRate]", config.aHealthRate)];
        // These numbers were copied from the configuration when the text was built, so resolving
        // it again doesn't reread them.
        foreach (var (gap, number) in numbers)
            text.add(gap, () => $"{number}");
        foreach (var (gap, rate) in rates)
            text.add(gap, () => Percent(rate));
    }

    /// <summary>
    /// The caller decides on the colour: it wraps the whole range, or passes only the next value
    /// coloured.
    /// </summary>
    private static string Rise(object now, string next) => LocalizedUtils.Format("{0}->{1}", now, next);

    private static string Percent(double rate) => LongConvert.rateString(rate, "{0:0.#}%");

    private static string Orange(string text) => StringConvert.colorString(text);

    /// <summary>Written as a float, so that 0.1 + 0.2 reads 0.3.</summary>
    private static string Orange(double number) => Orange($"{(float)number}");
}
