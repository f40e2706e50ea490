namespace Game.Meta;

/// <summary>Constants of smithing.</summary>
public static class EquipmentSmith
{
    public const int MaxLevel = 30;
    public const int MaxLevelByShow = 30;

    // The smith levels that bring an affix.
    public const int Level1 = 1;
    public const int Level2 = 10;
    public const int Level3 = 20;
    public const int Level4 = 30;

    // Defaults for affixes that don't configure their own.
    public const double AbilityCrAddRate = 0.003;
    public const double AbilityBaseRate = 0.04;
    public const double AbilityGrRate1 = 1.08;
    public const double AbilityGrRate2 = 0.02;
    public const double AbilityCrAddMinVal = 0.7;
    public const double AbilityCrAddMaxVal = 1.3;

    /// <summary>By the smith level that brings the affix.</summary>
    public static readonly Dictionary<int, EquipmentSmithAbilityObj> AbilityObjs = new()
    {
        [Level1] = new(0.0018, 0.004, 0.003, 0.005),
        [Level2] = new(0.0007, 0.0015, 0.0007, 0.0015),
        [Level3] = new(0.0007, 0.0018, 0.0007, 0.0018),
        [Level4] = new(0.0006, 0.0012, 0.0006, 0.0012),
    };

    /// <summary>The price of a try to improve an affix: by the stars of a new piece, then by the affix's smith level.</summary>
    public static readonly Dictionary<int, Dictionary<int, SimpleRewardConfig>> CrCostByWeapon = new()
    {
        [3] = Prices(Resource.Iron, 150, 220, 270, 340),
        [4] = Prices(Resource.Iron, 210, 320, 380, 500),
        [5] = Prices(Resource.Iron, 300, 450, 550, 700),
    };

    public static readonly Dictionary<int, Dictionary<int, SimpleRewardConfig>> CrCostByAcc = new()
    {
        [3] = Prices(Resource.Gold, 5_000, 20_000, 35_000, 50_000),
        [4] = Prices(Resource.Gold, 50_000, 200_000, 350_000, 500_000),
        [5] = Prices(Resource.Gold, 500_000, 2_000_000, 3_500_000, 5_000_000),
    };

    /// <summary>The chance that such a try succeeds, by the stars of a new piece.</summary>
    public static readonly Dictionary<int, double> CrRate = new() { [3] = 0.7, [4] = 0.5, [5] = 0.3 };

    private static Dictionary<int, SimpleRewardConfig> Prices(int resource, params double[] amounts) =>
        amounts.Zip([Level1, Level2, Level3, Level4]).ToDictionary(
            static price => price.Second, price => new SimpleRewardConfig(SimpleRewardType.Resource, resource, price.First));
}

/// <summary>
/// How much a successful try adds: "Normal" for common affixes, "Equip" for those that only this equipment can have.
/// </summary>
public sealed record EquipmentSmithAbilityObj(
    double crAddRateForNormalByWeapon, double crAddRateForNormalByAcc, double crAddRateForEquipByWeapon, double crAddRateForEquipByAcc);
