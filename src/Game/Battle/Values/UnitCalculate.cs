namespace Game.Battle;

/// <summary>
/// Rules for calculations: how contributions are combined (<see cref="MultiplyObjectByDouble"/>,
/// <see cref="MultiplyObjectByBool"/>), and how costs and effects grow with the level (<see cref="UnitValueConfig"/>).
/// </summary>
public enum UnitCalculate
{
    CostContainsBuy = 1,
    CostIgnoreBuy = 2,

    /// <summary>Levels: each one adds its step.</summary>
    EffectAddMultiply = 3,

    /// <summary>Levels: each one multiplies by its step.</summary>
    EffectMultiplyPow = 4,

    /// <summary>Contributions: the sum.</summary>
    Add = 5,

    /// <summary>Contributions: the product.</summary>
    Mul = 6,

    /// <summary>Flags: at least one is true.</summary>
    Or = 7,

    /// <summary>Flags: all are true.</summary>
    And = 8,

    /// <summary>Contributions: the largest.</summary>
    Max = 9,

    Time = 10,

    /// <summary>Levels: each one multiplies by its step and adds the extra value.</summary>
    EffectMultiplyPowExtra = 11,

    /// <summary>Levels: one step for each, counted from level 0.</summary>
    EffectAddNExtra = 12,

    /// <summary>Levels: each one adds its step as a rate, so that 0.2 means 20 % more.</summary>
    EffectCal1 = 13,

    /// <summary>Contributions: 1 minus the product of what each leaves, as for two chances of which one must succeed.</summary>
    MinusMul = 13,

    /// <summary>Levels: level n adds the extra value times step n to the power of n.</summary>
    EffectCal2 = 14,

    /// <summary>Levels: each one adds the first step; the last level adds the last step.</summary>
    EffectAddMultiply1 = 15,

    /// <summary>Like <see cref="EffectCal2"/>, but with the base value as the factor, and nothing is added to it.</summary>
    EffectCal3 = 16,
}
