namespace Game.Modes;

/// <summary>The rules by which a level is fought. Each has its stage object.</summary>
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

/// <summary>What wins a level of the gold trial.</summary>
public static class TrialAimType
{
    /// <summary>Enough money boxes are beaten.</summary>
    public const string Count = "count";

    /// <summary>Few enough get away.</summary>
    public const string Escape = "escape";
}

/// <summary>How much of its reward lists a level gives.</summary>
public static class TrialRewardType
{
    public const string Normal = "normal";

    /// <summary>One entry of each list.</summary>
    public const string RandomOne = "randomOne";
}
