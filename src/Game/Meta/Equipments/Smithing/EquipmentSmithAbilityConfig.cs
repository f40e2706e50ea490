namespace Game.Meta;

/// <summary>An affix that smithing can bring. Its values are shares of one number of the piece, called "sr" here.</summary>
public sealed partial class EquipmentSmithAbilityConfig : NSConfigObject
{
    /// <summary>The classes of affixes that add attack or health to the piece itself.</summary>
    public const string ByAttack = "EquipmentSmithAbilityByAttack", ByHealth = "EquipmentSmithAbilityByHealth";

    /// <summary>The equipment or family that can have the affix, see <see cref="EquipmentSmithConfig.For"/>.</summary>
    public int equipmentId { get; private set; }

    public string className { get; private set; } = "";

    public string? name { get; private set; }

    public string? desc { get; private set; }

    /// <summary>The number that the affix raises, one of <see cref="ESAT"/>.</summary>
    public string? type { get; private set; }

    /// <summary>Whose number it is: 1 to 3 for that skill of a weapon, 4 for its ability; 1 also for the cap of gear.</summary>
    public int order { get; private set; }

    public int forgeLevel { get; private set; }

    public float time { get; private set; }

    public float probability { get; private set; }

    /// <summary>Above 0, it replaces the number of the piece ("sr").</summary>
    public double skillRate { get; private set; }

    /// <summary>A factor for all values of the affix.</summary>
    public double limitRate { get; private set; }

    public double baseRate { get; private set; }

    public double grRate1 { get; private set; }

    public double grRate2 { get; private set; }

    /// <summary>The price of a try to improve the affix; null for the usual price.</summary>
    public SimpleRewardConfig? crCost { get; private set; }

    public double crRate { get; private set; }

    public double crAddRate { get; private set; }

    public double crAddMinVal { get; private set; }

    public double crAddMaxVal { get; private set; }

    public string? crType { get; private set; }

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

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        equipmentId = parameters.intValue("equipment");
        className = parameters.stringValue("className", "EquipmentSmithAbilityNone");
        name = parameters.stringValue("name", null);
        desc = parameters.stringValue("desc", null);
        type = parameters.stringValue("type", null);
        order = parameters.intValue("order");
        forgeLevel = parameters.intValue("forgeLevel");
        time = parameters.floatValue("time");
        probability = parameters.floatValue("probability");
        skillRate = parameters.doubleValue("skillRate");
        limitRate = parameters.doubleValue("limitRate");
        baseRate = parameters.doubleValue("baseRate", EquipmentSmith.AbilityBaseRate);
        grRate1 = parameters.doubleValue("grRate1", EquipmentSmith.AbilityGrRate1);
        grRate2 = parameters.doubleValue("grRate2", EquipmentSmith.AbilityGrRate2);
        crRate = parameters.doubleValue("crRate");
        crAddRate = parameters.doubleValue("crAddRate");
        crAddMinVal = parameters.doubleValue("crAddMinVal", EquipmentSmith.AbilityCrAddMinVal);
        crAddMaxVal = parameters.doubleValue("crAddMaxVal", EquipmentSmith.AbilityCrAddMaxVal);
        crType = parameters.stringValue("crType", null);
        crCost = parameters.stringValue("crResType", null) is { } resource
            ? new SimpleRewardConfig(SimpleRewardType.Resource, Resource.Ids.GetValueOrDefault(resource), parameters.doubleValue("crResCount"))
            : null;
    }
}
