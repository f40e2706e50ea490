namespace Game.Battle;

/// <summary>
/// How numbers make up one: the shares of a value that many contribute to (<see cref="MultiplyObjectByDouble"/>,
/// <see cref="MultiplyObjectByBool"/>), and how costs and effects grow with the level (<see cref="UnitValueConfig"/>).
/// </summary>
public static class UnitCalculate
{
    public const int CostContainsBuy = 1;
    public const int CostIgnoreBuy = 2;

    /// <summary>Each level adds its step.</summary>
    public const int EffectAddMultiply = 3;

    /// <summary>Each level multiplies by its step.</summary>
    public const int EffectMultiplyPow = 4;

    /// <summary>Shares: the sum.</summary>
    public const int Add = 5;

    /// <summary>Shares: the product.</summary>
    public const int Mul = 6;

    /// <summary>Flags: at least one.</summary>
    public const int Or = 7;

    /// <summary>Flags: all of them.</summary>
    public const int And = 8;

    /// <summary>Shares: the largest.</summary>
    public const int Max = 9;

    public const int Time = 10;

    /// <summary>Each level multiplies by its step and adds the extra value.</summary>
    public const int EffectMultiplyPowExtra = 11;

    /// <summary>One step for each level, counted from level 0.</summary>
    public const int EffectAddNExtra = 12;

    /// <summary>Each level adds its step as a rate: 0.2 makes it 1.2 times as much.</summary>
    public const int EffectCal1 = 13;

    /// <summary>Shares: what is left of one after each took its part, such as two chances of which one is enough.</summary>
    public const int MinusMul = 13;

    /// <summary>Level n adds the extra value times step n to the power of n.</summary>
    public const int EffectCal2 = 14;

    /// <summary>Each level adds the first step; the last level adds the last one.</summary>
    public const int EffectAddMultiply1 = 15;

    /// <summary>As <see cref="EffectCal2"/>, but the base value is multiplied, and nothing stands beside it.</summary>
    public const int EffectCal3 = 16;
}
