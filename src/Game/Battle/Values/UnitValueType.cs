namespace Game.Battle;

/// <summary>The type of a value that the player can upgrade, with its classes.</summary>
/// <param name="key">The value's name in data rows and saves, such as "effect".</param>
/// <param name="cost">The formula of its cost.</param>
/// <param name="effect">The formula of its effects.</param>
/// <param name="className">The class of its data row.</param>
/// <param name="dataClassName">The class of the player's data.</param>
public sealed partial record UnitValueType(string key, UnitCalculate cost, UnitCalculate effect, string className, string dataClassName)
{
    public const string Count = "count";
    public const string Target = "target";
    public const string Speed = "speed";
    public const string Attack = "attack";
    public const string Health = "health";
    public const string Effect = "effect";
    public const string Quality = "quality";
    public const string Value = "value";
    public const string Probability = "probability";
    public const string Rate = "rate";
    public const string Time = "time";
    public const string Dodge = "dodge";
    public const string AttackRate = "attackRate";
    public const string AttackRate1 = "attackRate1";
    public const string HealthRate = "healthRate";
    public const string MinCount = "minCount";
    public const string MaxCount = "maxCount";
    public const string Max = "max";
    public const string EnergyLimit = "energyLimit";
    public const string SkillDamageRate = "skillDamageRate";
    public const string ARate = "arate";
    public const string ARate1 = "arate1";
    public const string DamageRate = "damageRate";
    public const string DotRate = "dotRate";
    public const string Mul = "mul";
    public const string Mul1 = "mul1";
}
