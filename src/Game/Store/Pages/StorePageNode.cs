using EducationUI;

namespace StoreUI;

/// <summary>The shelves of one tab, on the store's screen or in <see cref="StoreWindow"/>.</summary>
public partial class StorePageNode
{
    public StoreTabData tabData { get; private set; } = null!;

    public List<BaseStoreModuleNode> moduleNodeList { get; } = [];

    protected EducationNode educationNode { get; private set; } = null!;

    protected EducationData educationData => educationNode.mainData;

    public virtual void reload(EducationNode educationNode, StoreTabData tabData)
    {
        Scope.Renew(educationNode);
        (this.educationNode, this.tabData) = (educationNode, tabData);
        moduleNodeList.Clear();
        list.ChooseItem = itemProvider;
        list.Fill(tabData.moduleList, (BaseStoreModuleNode node, StoreModuleData module) =>
        {
            node.reload(educationNode, module);
            moduleNodeList.Add(node);
        });
        if (tabData.config.containFirstPayBtn)
            firstPayBtn.reload(educationNode);
    }

    public virtual void getFocus() => moduleNodeList.ForEach(static node => node.getFocus());

    public virtual void lostFocus() { }

    public void viewNew()
    {
        moduleNodeList.ForEach(static node => node.viewNew());
        tabData.view();
    }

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
