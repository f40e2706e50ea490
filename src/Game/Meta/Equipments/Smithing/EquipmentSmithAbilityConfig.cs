namespace Game.Meta;

/// <summary>An affix that smithing can bring. Its values are shares of one number of the piece, called "sr" here.</summary>
public sealed partial class EquipmentSmithAbilityConfig : NSConfigObject
{
    /// <summary>The classes of affixes that add attack or health to the piece itself.</summary>
    public const string ByAttack = "EquipmentSmithAbilityByAttack", ByHealth = "EquipmentSmithAbilityByHealth";

    /// <summary>The equipment or family that can have the affix, see <see cref="EquipmentSmithConfig.For"/>.</summary>
    [Read("equipment")] public int equipmentId { get; private set; }

    [Read] public string className { get; private set; } = "EquipmentSmithAbilityNone";

    [Read] public string? name { get; private set; }

    [Read] public string? desc { get; private set; }

    /// <summary>The number that the affix raises, one of <see cref="ESAT"/>.</summary>
    [Read] public string? type { get; private set; }

    /// <summary>Whose number it is: 1 to 3 for that skill of a weapon, 4 for its ability; 1 also for the cap of gear.</summary>
    [Read] public int order { get; private set; }

    [Read] public int forgeLevel { get; private set; }

    [Read] public float time { get; private set; }

    [Read] public float probability { get; private set; }

    /// <summary>Above 0, it replaces the number of the piece ("sr").</summary>
    [Read] public double skillRate { get; private set; }

    /// <summary>A factor for all values of the affix.</summary>
    [Read] public double limitRate { get; private set; }

    [Read] public double baseRate { get; private set; } = EquipmentSmith.AbilityBaseRate;

    [Read] public double grRate1 { get; private set; } = EquipmentSmith.AbilityGrRate1;

    [Read] public double grRate2 { get; private set; } = EquipmentSmith.AbilityGrRate2;

    /// <summary>The price of a try to improve the affix; null for the usual price.</summary>
    public SimpleRewardConfig? crCost { get; private set; }

    [Read] public double crRate { get; private set; }

    [Read] public double crAddRate { get; private set; }

    [Read] public double crAddMinVal { get; private set; } = EquipmentSmith.AbilityCrAddMinVal;

    [Read] public double crAddMaxVal { get; private set; } = EquipmentSmith.AbilityCrAddMaxVal;

    [Read] public string? crType { get; private set; }

    /// <summary>Whether its values are whole numbers.</summary>
    public bool IsCounted => crType == "cnt";

    /// <summary>Whether the affix is no longer given out. A piece that has it gets another one on loading.</summary>
    public bool IsRetired => name == "deprecate";

    public double getMinCount(double actualSkillRate) =>
        limitRate * actualSkillRate * (IsCounted ? Math.Max(1.0 / EquipmentSmith.MaxLevel, baseRate) : baseRate);

    public double getMaxCount(int level, double actualSkillRate) => IsCounted
        ? limitRate * actualSkillRate * level / EquipmentSmith.MaxLevel
        : limitRate * actualSkillRate * (baseRate * Math.Pow(grRate1, level) + grRate2 * level);

    /// <summary>What a successful try adds.</summary>
    public double getGrCount(double growthRate, double actualSkillRate) =>
        getGrCountByRate(growthRate, actualSkillRate, RandomSync.CCRANDOM_0_1);

    public double getGrCountByRate(double growthRate, double actualSkillRate, double rate) => IsCounted
        ? limitRate * actualSkillRate * growthRate
        : Math.Round(limitRate * actualSkillRate * growthRate * double.Lerp(crAddMinVal, crAddMaxVal, rate), 4);

    public override void initializeByParameters(Dictionary<string, object?>? parameters) =>
        crCost = parameters.stringValue("crResType", null) is { } resource
            ? new SimpleRewardConfig(SimpleRewardType.Resource, Resource.Ids.GetValueOrDefault(resource), parameters.doubleValue("crResCount"))
            : null;
}
