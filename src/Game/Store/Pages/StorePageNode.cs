/*
 * Builds a page of shelves step by step. Begin creates empty shelves, and each FillMore fills one
 * more shelf or a part of one, until it returns false. reload does both at once, for callers that
 * need the complete page. moduleNodeList holds only the shelves already begun, so getFocus and
 * viewNew reach no others.
 */
using EducationUI;

namespace StoreUI;

/// <summary>The shelves of one tab, on the store's screen or in <see cref="StoreWindow"/>.</summary>
public partial class StorePageNode
{
    public StoreTabData tabData { get; private set; } = null!;

    public List<BaseStoreModuleNode> moduleNodeList { get; } = [];

    protected EducationNode educationNode { get; private set; } = null!;

    protected EducationData educationData => educationNode.mainData;

    public void reload(EducationNode educationNode, StoreTabData tabData)
    {
        Begin(educationNode, tabData);
        while (FillMore()) { }
    }

    /// <summary>The page with empty shelves.</summary>
    public virtual void Begin(EducationNode educationNode, StoreTabData tabData)
    {
        Scope.Renew(educationNode);
        (this.educationNode, this.tabData) = (educationNode, tabData);
        // The count of this list is the position of FillMore, so it must start again at 0.
        moduleNodeList.Clear();
        list.ChooseItem = itemProvider;
        list.ItemCount = tabData.moduleList.Count;
        if (tabData.config.containFirstPayBtn)
            firstPayBtn.reload(educationNode);
    }

    /// <returns>False when all are filled.</returns>
    public bool FillMore()
    {
        // A shelf is completed before the next one begins.
        if (moduleNodeList.LastOrDefault()?.FillMore() == true)
            return true;

        // The count is the index of the next shelf. With two begun, item 2 is fetched; after Add
        // the count is 3, so its data is moduleList[2].
        if (list.GetItem(moduleNodeList.Count) is not BaseStoreModuleNode shelf)
            return false;

        moduleNodeList.Add(shelf);
        shelf.reload(educationNode, tabData.moduleList[moduleNodeList.Count - 1]);
        return true;
    }

    public virtual void getFocus() => moduleNodeList.ForEach(static node => node.getFocus());

    public virtual void lostFocus() { }

    /// <summary>Scrolls to the first shelf with a red dot. What the dot on its tab calls the player for may lie below the edge.</summary>
    public virtual void ShowMarkedShelf() => list.ScrollToItem(
        tabData.moduleList.FindIndex(shelf => educationNode.redPointManager.getRedPointObj(RedPointKey.StoreModule + shelf.id).isRedPoint));

    public void viewNew()
    {
        moduleNodeList.ForEach(static node => node.viewNew());
        tabData.view();
    }

    /// <summary>
    /// A theme shelf with a showType other than 0 or 1 gets the plain node.
    /// </summary>
    private string itemProvider(int index) => tabData.moduleList[index].config switch
    {
        { type: StoreModuleType.Chest } => StoreChestModuleNode.URL,
        { type: StoreModuleType.Dashu } => StoreDashuModuleNode.URL,
        { type: StoreModuleType.Gem } => StoreGemModuleNode.URL,
        { type: StoreModuleType.Theme, showType: 0 } => StoreThemeModuleNode.URL,
        { type: StoreModuleType.Theme, showType: 1 } => StoreThemeModuleNode2.URL,
        _ => StoreNormalModuleNode.URL,
    };
}
