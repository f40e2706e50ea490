namespace Game.Modes;

/// <summary>The subjects of trials. The key determines the window, the picture and the bonuses on rewards.</summary>
public static partial class TrialKey
{
    public const string Gold = "gold";
    public const string Equip = "equip";
    public const string Iron = "iron";
    public const string CommonForgeMat = "commonForgeMat";
    public const string FistForgeMat = "fistForgeMat";
    public const string SwordForgeMat = "swordForgeMat";
    public const string StickForgeMat = "stickForgeMat";
    public const string BladeForgeMat = "bladeForgeMat";
    public const string Pvp = "pvp";
    public const string Mystery = "mystery";
    public const string Clan = "clan";
    public const string TrialHD = "trialHD";

    /// <summary>Whether it is the forge of a school, which only opens on some weekdays.</summary>
    public static bool isMaterialTrial(string key) => key is FistForgeMat or SwordForgeMat or StickForgeMat or BladeForgeMat;

    public static bool IsChipTrial(string key) => key.EndsWith("ChipTrial", StringComparison.Ordinal);
}
