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
                (EventStoreCellNode row, StoreItemData item) => row.reload(educationNode, window.Event, item, itemDataList.IndexOf(item)));
            ShowRest(nodeList);
        }
    }
}

/// <summary>A pack on the store page. A tap on its price buys it, unless it holds nothing but points that he can no longer spend.</summary>
public sealed partial class EventStoreCellNode : StorePackItemNode2
{
    private IPointEvent? points;

    private string? WhyUseless => itemData.reward.All(one => one.rewardType == SimpleRewardType.Resource && one.rewardId == points?.resourceType)
        ? points?.WhyNoMorePoints
        : null;

    /// <param name="place">The pack's place among the event's packs: the later, the grander it looks.</param>
    public void reload(EducationNode educationNode, IHDData data, StoreItemData item, int place)
    {
        points = data as IPointEvent;
        scene.Show(data, place);
        reload(educationNode, item);
        Scope.Listen(points, it => it.changeCountAction += _ => reloadCost());
    }

    protected override void reloadCooldownLabel()
    {
        base.reloadCooldownLabel();
        btn.Greyed = WhyUseless != null;
    }

    protected override void Purchase()
    {
        if (WhyUseless is { } reason)
            Toast.Show(reason);
        else
            base.Purchase();
    }

    protected override string? LimitText(StoreItemLimitData limit) =>
        limit.count < 0 ? null : LocalizedUtils.Format("可购买{0}/{1}次", limit.remainCount, limit.count);
}

/// <summary>The picture on the card of a pack: the event's place, and somebody there who shows what the pack is.</summary>
public sealed partial class PackScene
{
    /// <summary>A place is wider than a card: neighbours show its left end, its middle and its right end.</summary>
    private static readonly Align[] Parts = [Align.Left, Align.Center, Align.Right];

    /// <param name="hasFigure">False if the rewards need the room.</param>
    public void Show(IHDData data, int place, bool hasFigure = true)
    {
        var picture = data.appearance.bannerBg;
        placeLabel.Icon = $"ui://HDCommonUI/PackPlace{picture}";
        placeLabel.icon.Align = Parts[place % Parts.Length];
        figure.Url = hasFigure ? $"ui://HDCommonUI/PackFigure{picture}-{place}" : "";
        worth.SelectedIndex = Math.Min(place, worth.PageCount - 1);
        wares.Fill(data);
    }
}

/// <summary>The vessel on the card of a pack.</summary>
public sealed partial class PackWares
{
    /// <summary>Fills it with the points or tickets of this event.</summary>
    public void Fill(IHDData data)
    {
        var icon = data is IPointEvent { resourceType: > 0 } points ? Resource.getResourceIcon(points.resourceType) : "";
        foreach (var piece in Children.OfType<Loader>())
            piece.Url = icon;
        vessels.SelectedIndex = data.appearance.bannerBg % vessels.PageCount;
    }
}
