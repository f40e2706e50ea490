/*
 * Runs the store's tabs and builds their pages in small steps. reload makes the tab buttons and
 * the pages; after that FillMore fills one part per call, while PageAt completes a page at once
 * when it is wanted. A change of the page controller leads to onTabChange, which shows the page,
 * gives it the focus through curPageNode and marks it as viewed. Entering and leaving the store
 * arrive through onEduTabChange.
 */
using EducationUI;

namespace StoreUI;

/// <summary>The store's tab: decides which page is shown, and clears a page's marks once the player has seen it.</summary>
public partial class StoreMainNode
{
    /// <summary>
    /// These index tabDataList, which holds only the tabs on screen, so they rely on the order of
    /// that list.
    /// </summary>
    public const int PackPageIndex = 0, ChestPageIndex = 1, ShopPageIndex = 2, DashuPageIndex = 3;

    /// <summary>Pages that have shelves. These are filled one by one, or when the page is wanted: all at once would hold up the battle.</summary>
    private readonly HashSet<StorePageNode> begun = [];

    private EducationNode educationNode = null!;

    public List<StoreTabData> tabDataList { get; private set; } = [];

    public Dictionary<StoreTabData, StoreTabBtn> tabBtns { get; } = [];

    /// <summary>The page that the player looks at; none while he is elsewhere.</summary>
    public StorePageNode? curPageNode
    {
        get;
        private set
        {
            // Selecting the same page again must not repeat the focus calls. The field changes
            // between them, so getFocus already finds the new page in curPageNode.
            if (field == value)
                return;

            field?.lostFocus();
            field = value;
            value?.getFocus();
        }
    }

    public StorePageNode? packPageNode => PageAt(PackPageIndex);

    public StorePageNode? chestPageNode => PageAt(ChestPageIndex);

    public StorePageNode? shopPageNode => PageAt(ShopPageIndex);

    public StorePageNode? dashuPageNode => PageAt(DashuPageIndex);

    private EducationData educationData => educationNode.mainData;

    public void reload(EducationNode educationNode)
    {
        Scope.Renew(educationNode);
        this.educationNode = educationNode;
        tabDataList = educationData.storeDataRoot.tabList.FindAll(static tab => tab.config.IsOnScreen);
        tabList.Fill(tabDataList, (StoreTabBtn button, StoreTabData tab, int index) =>
        {
            button.reload(educationNode, tab);
            button.index = index;
            tabBtns[tab] = button;
        });
        list.ChooseItem = itemProvider;
        // Begin skips a node that is still in this set, so it must be empty before the pages are
        // made again.
        begun.Clear();
        list.ItemCount = tabDataList.Count;
        ShowSelected();
        Scope.Listen(educationNode.uiNode, it => it.tabChangeEvent += onEduTabChange);
    }

    /// <returns>False when all pages are complete.</returns>
    public bool FillMore()
    {
        for (var i = 0; i < tabDataList.Count; i++)
        {
            // The search starts at the first tab each time, and finished pages return false. If
            // page 0 is complete, this call fills a part of page 1 and stops.
            if (Begin(i) is { } page && page.FillMore())
                return true;
        }

        return false;
    }

    public void viewCurrPage() => PageAt(page.SelectedIndex)?.viewNew();

    protected override void OnCreated()
    {
        page.Changed.Add(onTabChange);
        tabList.ItemClicked.Add(onClickTab);
    }

    /// <summary>
    /// Finishes the page before returning it, so reading packPageNode or its siblings can be costly
    /// the first time.
    /// </summary>
    private StorePageNode? PageAt(int index)
    {
        var node = Begin(index);
        while (node != null && node.FillMore()) { }
        return node;
    }

    private StorePageNode? Begin(int index)
    {
        var node = list.GetItem(index) as StorePageNode;
        if (node != null && begun.Add(node))
            node.Begin(educationNode, tabDataList[index]);
        return node;
    }

    private string itemProvider(int index) => tabDataList[index].config.type switch
    {
        StoreTabType.Dashu => StoreDashuPageNode.URL,
        StoreTabType.Chest => StoreChestPageNode.URL,
        _ => StorePageNode.URL,
    };

    private void ShowSelected()
    {
        tabList.SelectedIndex = page.SelectedIndex;
        for (var i = 0; i < list.ItemCount; i++)
            (list.GetChildAt(i).Visible, list.GetChildAt(i).Size) = (i == page.SelectedIndex, list.Size);
        list.LayoutNow();
    }

    private void onTabChange()
    {
        // Before reload there are no tabs and educationNode is unset, so a change then must do
        // nothing.
        if (tabDataList.Count == 0)
            return;

        ShowSelected();
        curPageNode = PageAt(page.SelectedIndex);
        viewCurrPage();
    }

    private void onClickTab(EventContext click)
    {
        viewCurrPage();
        page.SelectedIndex = ((StoreTabBtn)click.Data!).index;
        curPageNode?.ShowMarkedShelf();
        if (page.SelectedIndex == DashuPageIndex)
            GuideDataHandler.PostNotification(GuideNotification.ClickStoreDashuTabBtnNotification);
    }

    private void onEduTabChange(EduTab prevTab, EduTab currTab)
    {
        if (currTab == EduTab.Store)
        {
            Enter();
        }
        else if (prevTab == EduTab.Store)
        {
            // Takes the focus away first. viewCurrPage still finds the page, as it goes by the
            // selected index.
            curPageNode = null;
            viewCurrPage();
        }
    }

    /// <summary>Opens at the last page with news, or at the chests while a new player holds a key.</summary>
    private void Enter()
    {
        ShowSelected();
        foreach (var button in tabBtns.Values.Where(button => button.redPointObj.isNew && educationNode.needAutoChangeTab))
        {
            // Several pages may be new: each is selected and viewed in turn, and the last one
            // stays.
            page.SelectedIndex = button.index;
            viewCurrPage();
        }

        // Needed when the index didn't change above and onTabChange didn't run. Otherwise the
        // setter finds the same page and does nothing.
        curPageNode = PageAt(page.SelectedIndex);
        if (educationNode.needAutoChangeTab && educationData.storeDataRoot.curChestViewCount < StoreDataRoot.maxChestViewCount
            && Resource.KeyResource.Any(key => educationData.resourceShowCount(key) > 0))
            page.SelectedIndex = ChestPageIndex;
        if (educationNode.needAutoChangeTab) // nobody has led him to a certain shelf
            curPageNode?.ShowMarkedShelf();
    }
}
