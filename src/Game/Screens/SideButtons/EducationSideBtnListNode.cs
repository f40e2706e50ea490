/*
 * Arranges side buttons in a column that folds down to its first visible ones. The method reload
 * takes the buttons for its side from SideButtons and passes them to addBtn, which initializes
 * them and listens to their visibility and badges. Each change of visibility leads to reloadView,
 * which measures the column again, rebuilds foldBtnList and then derives the toggle's badge from
 * it.
 */
namespace EducationUI;

/// <summary>A column of buttons beside the battle. Four are always shown; a toggle shows the others, and has a badge when one of them has.</summary>
public partial class EducationSideBtnListNode
{
    public const int MinBtnCount = 4;

    private const float Below = 2;

    private EducationNode educationNode = null!;

    public EducationSideBtnListNodeType type { get; private set; }

    /// <summary>
    /// In the order of the column, including buttons that are invisible at the moment.
    /// </summary>
    public List<ISideBtn> btnList { get; } = [];

    /// <summary>The buttons that are hidden while the column is folded.</summary>
    public List<ISideBtn> foldBtnList { get; } = [];

    public UIList list => listNode.list;

    public void reload(EducationNode educationNode, EducationSideBtnListNodeType type)
    {
        Scope.Renew(educationNode);
        (this.educationNode, this.type) = (educationNode, type);
        // The view is rebuilt once after the loop instead of once per button.
        foreach (var button in type == EducationSideBtnListNodeType.Left ? SideButtons.Left() : SideButtons.Right())
            addBtn(button, needReloadView: false);
        reloadView();
    }

    /// <summary>
    /// Throws if the column has no such button, so reload must have run and SideButtons must list
    /// the type for this side.
    /// </summary>
    public T Find<T>() where T : ISideBtn => btnList.OfType<T>().First();

    public void addBtn(ISideBtn btn, bool needInitBtn = true, bool needReloadView = true)
    {
        btnList.Add(btn);
        list.AddChild((UIObject)btn);
        if (needInitBtn)
            btn.reload(educationNode);
        // Listening starts after the button's own reload, because a SideButton gets its
        // redPointObj only there. Whoever passes false for needInitBtn must have loaded the button
        // already.
        var listening = Scope.Fresh(btn);
        listening.Listen(btn, it => it.visibleChangeEvent += reloadView);
        listening.Listen(btn.redPointObj, it => it.statusChangeEvent += onItemRedPointChange);
        if (needReloadView)
            reloadView();
    }

    public void reloadView()
    {
        // Must come first, since the badges are read from the foldBtnList it rebuilds.
        reloadController(true);
        onItemRedPointChange(null);
    }

    /// <param name="resetSize">Also updates the size of the current page.</param>
    public void reloadController(bool resetSize)
    {
        // The positions read below are only current after the layout.
        list.LayoutNow();
        foldBtnList.Clear();
        var (folded, full, count) = (0f, 0f, 0);
        foreach (var each in btnList)
        {
            var button = (UIObject)each;
            if (!button.Visible)
                continue;

            count++;
            // With buttons 100 high and no gaps, five visible ones give folded = 300 + 100 + 2 =
            // 402 and full = 502. With four or fewer both are equal, and the toggle disappears.
            full = button.Y + button.Height + Below;
            if (count <= MinBtnCount)
                folded = full;
            else
                foldBtnList.Add(each);
        }

        full = Math.Max(folded, full);
        list.Height = full;
        listNode.PageValues.SetSize(0, new Vector2(listNode.Width, folded));
        listNode.PageValues.SetSize(1, new Vector2(listNode.Width, full));
        btn.Visible = full > folded + 1;
        if (resetSize)
            listNode.Height = status.SelectedPage == "fold" ? folded : full;
    }

    protected override void OnCreated() => btn.Clicked.Add(onClickBtn);

    /// <summary>
    /// Ignores which badge changed and checks all folded buttons again, so null is fine.
    /// </summary>
    private void onItemRedPointChange(RedPointObj? changed)
    {
        btn.isRedPoint.SelectedIndex = foldBtnList.Exists(static button => button.redPointObj is { isRedPoint: true }) ? 1 : 0;
        btn.isQuiet.SelectedIndex = foldBtnList.Exists(static button => button.isCalling) ? 0 : 1;
    }

    private void onClickBtn()
    {
        // Stores both sizes but leaves the current height alone, as the change of page that
        // follows brings the new one.
        reloadController(false);
        status.SelectedPage = status.SelectedPage == "fold" ? "unfold" : "fold";
    }
}
