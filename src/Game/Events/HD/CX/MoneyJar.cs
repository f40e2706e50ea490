namespace Game.Events;

/// <summary>
/// A jar that fills with every point gained in a run. Its tiers are bought in order, each once the jar holds its value.
/// </summary>
/// <param name="Tiers">Store items. The count of an item's first reward is the tier's value.</param>
public sealed record MoneyJar(List<StoreItemData> Tiers, HDData Event)
{
    private const int UnitsPerPoint = 10;

    /// <summary>The first tier that is not bought; the last when all are.</summary>
    public StoreItemData Current => Tiers.Find(IsOnSale) ?? Tiers[^1];

    public bool IsComplete => !Tiers.Exists(IsOnSale);

    public int Value => Math.Min(UnitsPerPoint * Event.totalHdPoint, ValueOf(Tiers[^1]));

    /// <summary>The value of the tier before the current one.</summary>
    public int From => Tiers.IndexOf(Current) is > 0 and var place ? ValueOf(Tiers[place - 1]) : 0;

    public int Goal => ValueOf(Current);

    public bool IsFull => Value >= Goal;

    public string ValueText => IsFull ? LocalizedUtils.StringForKey("完成！") : ObjectConvert.toMPString(Value);

    public static MoneyJar Of(EducationData hub, HDData data) => new(hub.storeDataRoot.cxhdChestPackDataList, data);

    /// <summary>Calls <paramref name="show"/> now, and whenever points change or a tier is bought.</summary>
    public void Bind(Scope scope, EducationData hub, Action show)
    {
        scope.Listen(Event, it => it.changeCountAction += _ => show());
        scope.Listen(hub, it => it.buyStoreItemSuccEvent += (item, _) =>
        {
            if (Tiers.Contains(item))
                show();
        });
        show();
    }

    private static bool IsOnSale(StoreItemData tier) => tier.cost.limit.remainCount > 0;

    private static int ValueOf(StoreItemData tier) => (int)tier.reward[0].count;
}
