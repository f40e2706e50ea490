using EducationUI;

namespace Game.Modes;

/// <summary>The effect of the arena's theme on a weapon's attack, with its description.</summary>
internal static class TrialThemes
{
    /// <summary>The inner arts that raise the bonus of the theme's weapon.</summary>
    public static List<MindData> Minds(EducationNode main, int weaponType)
    {
        List<MindSkill> skills = [];
        main.getMindSkillByPvpAttackRateAction?.Invoke(skills, weaponType);
        return skills.ConvertAll(static skill => skill.mindData);
    }

    /// <summary>The bonus for the theme's weapon.</summary>
    public static float Bonus(EducationNode main, int weaponType) =>
        main.mainData.pttDataRoot.config.themeAdditionalAttack + Minds(main, weaponType).Sum(static mind => mind.rate);

    /// <summary>The penalty for every other weapon: 0 or less, by the player's tier.</summary>
    public static float Malus(EducationData hub, PTTData theme) =>
        (float)hub.pttDataRoot.config.otherThemeAdditionalAttack
            .getCount(((theme.trialObj?.dataRoot as TrialDataRoot)?.pvpTier ?? 0) + 1, 1);

    public static string Describe(EducationData hub, PTTData theme)
    {
        var text = LocalizedUtils.Format(
            "本期比拼主题为{0},使用[color=#f29f00]{0}武器[/color]可获得[color=#f29f00]额外攻击[/color]",
            LocalizedUtils.StringForKey(theme.config.name));
        var malus = Malus(hub, theme);
        if (malus >= 0)
            return text;

        var next = theme.nextData;
        return text + "\n" + LocalizedUtils.Format(
            "使用{0}、{1}、{2}武器，攻击力减少{3}",
            NameOf(next), NameOf(next?.nextData), NameOf(next?.nextData?.nextData), Marked(FloatConvert.rateString(-malus)));

        static string NameOf(PTTData? other) => Marked(LocalizedUtils.StringForKey(other?.config.name));

        static string Marked(string words) => $"[color=#f29900]{words}[/color]";
    }
}
