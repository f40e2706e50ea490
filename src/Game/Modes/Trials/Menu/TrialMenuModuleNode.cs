using EducationUI;
using TrialUI.UserDefineObject;

namespace TrialUI;

/// <summary>A group of trials in the menu, with its name and tickets.</summary>
public partial class TrialMenuModuleNode
{
    private EducationNode educationNode = null!;

    public TrialModuleObject moduleObject { get; private set; } = null!;

    /// <summary>Mysteries that are not open, listed after the open ones.</summary>
    public List<MysteryData> mysteryDatas { get; } = [];

    public IEnumerable<TrialMenuCellNode> Cells => list.Children.OfType<TrialMenuCellNode>();

    private bool IsChipModule => moduleObject.id == TrialModuleObject.Chips;

    public void reload(EducationNode educationNode, TrialModuleObject moduleObject)
    {
        Scope.Renew(educationNode);
        (this.educationNode, this.moduleObject) = (educationNode, moduleObject);
        Scope.Listen(educationNode.mainData, it => it.changeChapterObjEvent += changeChaterObjEvent);
        titleLabel.Text = moduleObject.title;
        energyNode.reload(educationNode, moduleObject.energyResourceType, moduleObject.energyId);
        if (moduleObject.id == TrialModuleObject.Normal)
            Scope.BindBadge(RedPointKey.TrialTickets, ticketsCall);
        type.SelectedPage = IsChipModule ? "chip" : "normal";
        if (IsChipModule)
            reloadChipIndex();
        else
            reloadList();
    }

    /// <summary>Scrolls to the first open chip trial.</summary>
    public void reloadChipIndex()
    {
        var open = moduleObject.trialList.FindIndex(static trial => trial.dataRoot is TrialDataRoot { isOpen: true });
        page.SelectedIndex = Math.Max(0, open);
        reloadList();
    }

    protected override void OnCreated()
    {
        list.ChooseItem = itemProvider;
        list.RenderItem = itemRenderer;
        page.Changed.Add(reloadList);
    }

    private void reloadList()
    {
        reloadMysteryInfo();
        list.ItemCount = 0;
        list.ItemCount = IsChipModule ? 1 : moduleObject.trialList.Count + mysteryDatas.Count;
        list.ResizeToFit();
    }

    private void reloadMysteryInfo()
    {
        mysteryDatas.Clear();
        if (moduleObject.id != TrialModuleObject.Mysteries)
            return;

        var open = moduleObject.trialList.Select(static trial => ((TrialDataRoot)trial.dataRoot).mysteryData).ToList();
        mysteryDatas.AddRange(educationNode.mainData.mysteryDataRoot.dataList.Where(one => !one.config.disable && !open.Contains(one)));
    }

    private string itemProvider(int index) => moduleObject.id switch
    {
        TrialModuleObject.Arena => TrialMenuPvpCellNode.URL,
        TrialModuleObject.Mysteries => TrialMenuMysteryCellNode.URL,
        _ => TrialMenuNormalCellNode.URL,
    };

    private void itemRenderer(int index, UIObject item)
    {
        var trials = moduleObject.trialList;
        if (index < trials.Count)
            ((TrialMenuCellNode)item).reload(educationNode, trials[IsChipModule ? page.SelectedIndex : index]);
        else
            ((TrialMenuMysteryCellNode)item).reload(educationNode, mysteryDatas[index - trials.Count]);
    }

    private void changeChaterObjEvent(TrialModuleObject moduleObj)
    {
        if (moduleObj == moduleObject)
            reloadList();
    }
}
