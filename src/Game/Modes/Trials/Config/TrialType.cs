namespace Game.Modes;

/// <summary>The rules of a level. Each has its own stage object.</summary>
public static class TrialType
{
    public const string Normal = "normal";
    public const string GoldTrial = "goldTrial";
    public const string Roguelike = "roguelike";
    public const string BookSelect = "bookSelect";
    public const string PVP = "pvp";
    public const string Clan = "clan";
    public const string Hp = "hp";
    public const string HD = "hd";
    public const string ChipTrial = "chipTrial";
    public const string AbilitySelect = "abilitySelect";
    public const string TDS = "tds";
    public const string WeekHD = "weekHD";
}

/// <summary>The goals of a gold trial's level.</summary>
public static class TrialAimType
{
    /// <summary>Beat enough money boxes.</summary>
    public const string Count = "count";

    /// <summary>Let fewer than a given number of them escape.</summary>
    public const string Escape = "escape";
}

/// <summary>Which of its rewards a level gives.</summary>
public static class TrialRewardType
{
    public const string Normal = "normal";

    /// <summary>One entry of each list.</summary>
    public const string RandomOne = "randomOne";
}
