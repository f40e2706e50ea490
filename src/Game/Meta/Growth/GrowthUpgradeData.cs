namespace Game.Meta;

/// <summary>The level of a book, a tech or a mind. Its table has a single column, "effect".</summary>
public abstract class GrowthUpgradeData<C> : UnitData<C> where C : UnitConfig
{
    /// <summary>Raised with the number of levels gained.</summary>
    public event Action<int>? upgradeEvent
    {
        add => Effect.upgradeEvent += value;
        remove => Effect.upgradeEvent -= value;
    }

    public UnitValueConfig effectConfig => Effect.config;

    public int level => Effect.level;

    public int maxLevel => Effect.maxLevel;

    public bool isMaxLevel => Effect.isMaxLevel;

    /// <summary>The price of the next level.</summary>
    public double cost => Effect.cost;

    public UnitValueData Effect => effectData!;

    public void upgradeLevel(int lv) => Effect.upgradeLevel(lv);

    public void ResetLevel() => Effect.upgradeLevel(1, replace: true);
}

public static class GrowthUpgrade
{
    /// <summary>The value types for one kind of books, techs or minds: cost and values grow by a fixed step.</summary>
    public static UnitValueType[] TypesOf<TConfig, TData>() where TConfig : UnitValueConfig where TData : UnitValueData =>
    [
        new(UnitValueType.Effect, UnitCalculate.EffectAddMultiply, UnitCalculate.EffectAddMultiply, typeof(TConfig).Name,
            typeof(TData).Name),
    ];
}
