namespace Game.Meta;

/// <summary>The fixed numbers of smithing.</summary>
// TODO: smithy - prices and chances of a try at a better affix, and the texts of affixes and of the smithed skill
public static class EquipmentSmith
{
    public const int MaxLevel = 30;
    public const int MaxLevelByShow = 30;

    // The levels that bring an affix.
    public const int Level1 = 1;
    public const int Level2 = 10;
    public const int Level3 = 20;
    public const int Level4 = 30;

    // For affixes that say nothing else.
    public const double AbilityCrAddRate = 0.003;
    public const double AbilityBaseRate = 0.04;
    public const double AbilityGrRate1 = 1.08;
    public const double AbilityGrRate2 = 0.02;
    public const double AbilityCrAddMinVal = 0.7;
    public const double AbilityCrAddMaxVal = 1.3;

    /// <summary>By the level that brought the affix.</summary>
    public static readonly Dictionary<int, EquipmentSmithAbilityObj> AbilityObjs = new()
    {
        [Level1] = new(0.0018, 0.004, 0.003, 0.005),
        [Level2] = new(0.0007, 0.0015, 0.0007, 0.0015),
        [Level3] = new(0.0007, 0.0018, 0.0007, 0.0018),
        [Level4] = new(0.0006, 0.0012, 0.0006, 0.0012),
    };
}

/// <summary>How much a lucky try adds to an affix: to a common one, and to one that only this kind of equipment has.</summary>
public sealed record EquipmentSmithAbilityObj(
    double crAddRateForNormalByWeapon, double crAddRateForNormalByAcc, double crAddRateForEquipByWeapon, double crAddRateForEquipByAcc);
