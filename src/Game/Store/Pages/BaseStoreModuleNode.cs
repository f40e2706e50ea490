using EducationUI;

namespace StoreUI;

/// <summary>A shelf on a page: its title, the time until its refresh, and a card for each item.</summary>
public abstract class BaseStoreModuleNode : UIComponent
{
    private const float MinHeight = 600, Margin = 20;

    public StoreModuleData moduleData { get; private set; } = null!;

    public List<BaseStoreItemNode> itemNodeList { get; } = [];

    protected EducationNode educationNode { get; private set; } = null!;

    protected EducationData educationData => educationNode.mainData;

    /// <summary>The visible list of cards.</summary>
    protected abstract UIList Cards { get; }

    public virtual void reload(EducationNode educationNode, StoreModuleData moduleData)
    {
        Scope.Renew(educationNode);
        (this.educationNode, this.moduleData) = (educationNode, moduleData);
        Scope.Listen(moduleData, it =>
        {
            it.refreshItemEvent += _ => ShowNewItems();
            it.updateEvent += reloadTimeLabel;
        });
        reloadView();
    }

    /// <summary>Fills another part of a long shelf.</summary>
    /// <returns>False if it is complete.</returns>
    public virtual bool FillMore() => false;

    public virtual void getFocus() { }

    public void viewNew() => educationData.viewStoreModule(moduleData);

    /// <summary>Called when the shelf has other items than before.</summary>
    protected virtual void ShowNewItems()
    {
        reloadView();
        while (FillMore()) { }
    }

    protected virtual void reloadView()
    {
        GetChild("title")!.Text = moduleData.name;
        itemNodeList.Clear();
        reloadList();
        reloadHeight();
        reloadTimeLabel();
    }

    protected virtual void reloadList() => ShowCards(Cards, moduleData.itemList);

    protected virtual void reloadHeight()
    {
        Cards.ResizeToFit();
        Height = Math.Max(MinHeight, Cards.Y + Cards.Height + Margin);
    }

    protected virtual void reloadTimeLabel()
    {
        if (moduleData.config.refreshType == UpdateTimeType.None)
            return;

        GetController("showTimeLabel")!.SelectedIndex = 1;
        GetChild("timeLabel")!.Text =
            LocalizedUtils.Format("{0}后刷新", DateTimeFormatter.Default2Unit.GetFormatString(moduleData.remainTime));
    }

    protected void ShowCards(UIList cards, List<StoreItemData> items)
    {
        cards.ChooseItem = index => items[index].config.showUrl;
        cards.Fill(items, (BaseStoreItemNode card, StoreItemData item) => itemRenderer(card, item));
    }

    protected virtual void itemRenderer(BaseStoreItemNode card, StoreItemData item)
    {
        card.reload(educationNode, item);
        card.Scope.Listen(card, it => it.visibleChangeEvent += reloadHeight);
        itemNodeList.Add(card);
    }

    /// <summary>The player's number of keys for that cost; 0 if it needs none that count.</summary>
    internal static int KeysFor(EducationData hub, StoreItemCostData cost, bool goldOnly) =>
        cost.isKeyCost && (!goldOnly || Resource.isGoldKey(cost.resourceType))
        && hub.resourceShowCount(cost.resourceType) is var keys && double.IsFinite(keys)
            ? (int)keys
            : 0;
}
