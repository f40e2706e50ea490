using EducationUI;
using StoreUI;

namespace HDCommonUI;

/// <summary>The store page of an event, with the store items that the event names. Those that are sold out come last.</summary>
public sealed partial class EventStoreNode : EventPage
{
    private List<int> itemIds = [];

    public static EventStoreNode Selling(IEnumerable<int> storeItemIds)
    {
        var page = CreateInstance()!;
        page.itemIds = [.. storeItemIds];
        return page;
    }

    protected override void Show()
    {
        List<StoreItemData> itemDataList = [.. itemIds.Select(educationData.storeDataRoot.getData).OfType<StoreItemData>()];
        Scope.Listen(educationData, it => it.buyStoreItemSuccEvent += (item, _) =>
        {
            if (itemDataList.Contains(item))
                reloadView();
        });
        reloadView();

        void reloadView()
        {
            nodeList.Fill(
                itemDataList.OrderBy(static item => item.cost.limit.inCooldown),
                (EventStoreCellNode row, StoreItemData item) => row.reload(educationNode, item, itemDataList.IndexOf(item)));
            ShowRest(nodeList);
        }
    }
}

/// <summary>A pack on the store page. A tap on its price buys it.</summary>
public sealed partial class EventStoreCellNode : StorePackItemNode2
{
    /// <param name="place">The pack's place among the event's packs: the later, the grander it looks.</param>
    public void reload(EducationNode educationNode, StoreItemData item, int place)
    {
        worth.SelectedIndex = Math.Min(place, worth.PageCount - 1);
        reload(educationNode, item);
    }

    protected override string? LimitText(StoreItemLimitData limit) =>
        limit.count < 0 ? null : LocalizedUtils.Format("可购买{0}/{1}次", limit.remainCount, limit.count);
}
