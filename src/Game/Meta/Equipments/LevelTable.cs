namespace Game.Meta;

/// <summary>The two ways in which things on a piece of equipment grow.</summary>
internal static class LevelTable
{
    /// <summary>The player buys level after level, and each adds a step.</summary>
    public static UnitValueType[] Bought<TConfig, TData>(int effect = UnitCalculate.EffectAddMultiply1)
        where TConfig : UnitValueConfig where TData : UnitValueData =>
        [new(UnitValueType.Effect, UnitCalculate.EffectAddMultiply, effect, typeof(TConfig).Name, typeof(TData).Name)];

    /// <summary>Each star of the piece multiplies.</summary>
    public static UnitValueType[] ByStars<TConfig, TData>() where TConfig : UnitValueConfig where TData : UnitValueData =>
        [new(UnitValueType.Effect, UnitCalculate.EffectMultiplyPow, UnitCalculate.EffectMultiplyPow, typeof(TConfig).Name, typeof(TData).Name)];

    /// <summary>1 for what has no table.</summary>
    public static int MaxLevel(UnitConfig? table) => table?.values[UnitValueType.Effect].maxLevel ?? 1;
}
