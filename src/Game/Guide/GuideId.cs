namespace Game.Guide;

/// <summary>The ids of guides that code uses.</summary>
public static partial class GuideId
{
    public const int Reset = 4, Strikes = 9, SectBook = 12, GoldTrial = 14, AutoAttack = 16, Chest = 18, BetterWeapon = 25;
}
