namespace Game.Meta;

/// <summary>The two growth rules for skills on a piece of equipment.</summary>
internal static class LevelTable
{
    /// <summary>For levels that the player buys: each adds a fixed step.</summary>
    public static UnitValueType[] Bought<TConfig, TData>(UnitCalculate effect = UnitCalculate.EffectAddMultiply1)
        where TConfig : UnitValueConfig where TData : UnitValueData =>
        [new(UnitValueType.Effect, UnitCalculate.EffectAddMultiply, effect, typeof(TConfig).Name, typeof(TData).Name)];

    /// <summary>For values that each star of the piece multiplies.</summary>
    public static UnitValueType[] ByStars<TConfig, TData>() where TConfig : UnitValueConfig where TData : UnitValueData =>
        [new(UnitValueType.Effect, UnitCalculate.EffectMultiplyPow, UnitCalculate.EffectMultiplyPow, typeof(TConfig).Name, typeof(TData).Name)];

    /// <summary>The highest level of a table; 1 without a table.</summary>
    public static int MaxLevel(UnitConfig? table) => table?.values[UnitValueType.Effect].maxLevel ?? 1;
}
