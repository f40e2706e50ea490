namespace Game.Battle;

/// <summary>
/// Rules for calculations: how contributions are combined (<see cref="MultiplyObjectByDouble"/>,
/// <see cref="MultiplyObjectByBool"/>), and how costs and effects grow with the level (<see cref="UnitValueConfig"/>).
/// </summary>
public static class UnitCalculate
{
    public const int CostContainsBuy = 1;
    public const int CostIgnoreBuy = 2;

    /// <summary>Levels: each one adds its step.</summary>
    public const int EffectAddMultiply = 3;

    /// <summary>Levels: each one multiplies by its step.</summary>
    public const int EffectMultiplyPow = 4;

    /// <summary>Contributions: the sum.</summary>
    public const int Add = 5;

    /// <summary>Contributions: the product.</summary>
    public const int Mul = 6;

    /// <summary>Flags: at least one is true.</summary>
    public const int Or = 7;

    /// <summary>Flags: all are true.</summary>
    public const int And = 8;

    /// <summary>Contributions: the largest.</summary>
    public const int Max = 9;

    public const int Time = 10;

    /// <summary>Levels: each one multiplies by its step and adds the extra value.</summary>
    public const int EffectMultiplyPowExtra = 11;

    /// <summary>Levels: one step for each, counted from level 0.</summary>
    public const int EffectAddNExtra = 12;

    /// <summary>Levels: each one adds its step as a rate, so that 0.2 means 20 % more.</summary>
    public const int EffectCal1 = 13;

    /// <summary>Contributions: 1 minus the product of what each leaves, as for two chances of which one must succeed.</summary>
    public const int MinusMul = 13;

    /// <summary>Levels: level n adds the extra value times step n to the power of n.</summary>
    public const int EffectCal2 = 14;

    /// <summary>Levels: each one adds the first step; the last level adds the last step.</summary>
    public const int EffectAddMultiply1 = 15;

    /// <summary>Like <see cref="EffectCal2"/>, but with the base value as the factor, and nothing is added to it.</summary>
    public const int EffectCal3 = 16;
}
