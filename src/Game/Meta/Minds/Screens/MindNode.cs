/*
 * Shows the pools as one virtual list, in which a title row precedes the arts of each pool.
 * Everything starts with reload, which stores the education node, subscribes to the hub and fills
 * dataList. When a pool unlocks, the rows are rebuilt, the list scrolls to the first art that can
 * be worked on, and the locks of new arts open. Changes to learned arts only refresh the total at
 * the top, since each cell listens to its own art.
 */
using EducationUI;

namespace TalentUI;

/// <summary>The page of inner arts: all unlocked pools and the next locked one.</summary>
public partial class MindNode
{
    private const float ScrollTime = 0.4f;

    private const string Rules = "1.领悟可以获得内力\n2.花费内力可以选择学习和升级不同心法\n3.心法能提升攻击力、血量以及不同类型的材料获得\n"
        + "4.心法总共有5阶，上一个阶段所有心法学习并升满才可以学习下一个阶段的心法哦～";

    /// <summary>
    /// An index here is also the row number in vList; the cell type, the rendering and the
    /// scrolling all rely on that, so the list must be told whenever this changes.
    /// </summary>
    private readonly List<MindNodeMindData> dataList = [];
    private EducationNode educationNode = null!;
    private VirtualGListObj vList = null!;

    private EducationData Hub => educationNode.mainData;

    private UnlockSystemData Unlock => Hub.unlockSystemDataRoot.mindUnlockData;

    public void reload(EducationNode educationNode)
    {
        Scope.Renew(educationNode);
        this.educationNode = educationNode;
        Scope.Listen(Hub, it =>
        {
            it.unlockMindPoolEvent += _ => OnPoolOpened();
            it.gainMindEvent += _ => ReloadAddition();
            it.upgradeMindEvent += _ => ReloadAddition();
            it.resetEndEvent += reloadLockText;
        });
        Scope.Listen(educationNode.uiNode, it => it.tabChangeEvent += (_, tab) =>
        {
            if (tab == EduTab.Talent)
                ScrollToFirstOpen();
        });
        Scope.BindResource(Resource.InternalForce,
            () => resourceNode.Text = $"x{ObjectConvert.toMPString(Hub.totalShowInternalForce, 999)}");
        Scope.BindUnlock(Unlock, isLocked);
        reloadLockText();
        reloadList();
        ReloadAddition();
    }

    /// <summary>Scrolls the art's row to the centre, without animation.</summary>
    /// <returns>The art's cell; null if its pool isn't listed.</returns>
    public MindCellNode? scrollToView(MindData mindData)
    {
        var row = dataList.FindIndex(one => one.mindData == mindData);
        if (row < 0)
            return null;

        vList.scrollToCenter(row, needAni: false);
        // Lays the list out at once, so that getChild can find the cell of the row just scrolled
        // to within this call.
        list.LayoutNow();
        return vList.getChild(row) as MindCellNode;
    }

    /// <summary>The first listed art that matches.</summary>
    public MindData? Find(Predicate<MindData> fits) => dataList.Find(row => row.mindData is { } mind && fits(mind))?.mindData;

    /// <summary>Plays the unlock animation on the cells of new arts, after the list has stopped scrolling.</summary>
    public void OpenNewLocks()
    {
        foreach (var cell in NewCells())
            cell.isLocked.SelectedIndex = 1; // its lock is still to be seen opening
        // The cells are gathered anew after the wait, because scrolling may have changed which
        // cells the list holds.
        Scope.Fresh(nameof(OpenNewLocks)).After(ScrollTime, () =>
        {
            foreach (var cell in NewCells())
                cell.playNewAnime();
        });
    }

    protected override void OnCreated()
    {
        vList = new VirtualGListObj(list)
        {
            itemProvider = row => dataList[row].mindData == null ? MindLineCellNode.URL : MindCellNode.URL,
            itemRenderer = Render,
        };
        infoBtn.Clicked.Add(ShowRules);
    }

    /// <summary>
    /// OfType drops title rows and rows without a cell, so only arts that currently have a cell can
    /// play the animation.
    /// </summary>
    private List<MindCellNode> NewCells() => Unlock.isUnlock
        ? [.. Enumerable.Range(0, dataList.Count).Select(vList.getChild).OfType<MindCellNode>().Where(static cell => cell.needPlayNewAnime)]
        : [];

    private static void ShowRules() => PopupManager.Instance.ShowWindow(new SimpleAlertWindow(
        LocalizedUtils.StringForKey("心法系统介绍"), LocalizedUtils.StringForKey(Rules), SimpleAlertWindowType.NoBtn)
    {
        alignType = Align.Left,
    });

    private void reloadLockText() => lockLabel.Text = Unlock.getLockDesc(Hub, containsName: false);

    private void reloadList()
    {
        dataList.Clear();
        MindPoolData? lastShown = null;
        foreach (var pool in Hub.mindDataRoot?.poolList ?? [])
        {
            // A locked pool is listed only directly after an unlocked one. With pools open, open,
            // locked, locked, the third is shown as a preview and the fourth is skipped, because
            // lastShown is then the locked third. If no pool is open, the list stays empty.
            if (!pool.isUnlock && lastShown is not { isUnlock: true })
                continue;

            dataList.Add(new(LocalizedUtils.StringForKey(pool.config.title), null));
            dataList.AddRange(pool.list.Select(static mind => new MindNodeMindData(null, mind)));
            lastShown = pool;
        }

        // Going through zero makes the next assignment a change even if the count is the same.
        // That happens when the last pool unlocks: it was already listed as the next locked one.
        vList.numItems = 0;
        vList.numItems = dataList.Count;
    }

    /// <summary>
    /// The casts hold because itemProvider picks the cell type by the same test, whether the row
    /// has an art.
    /// </summary>
    private void Render(int row, UIObject item)
    {
        if (item is MindCellNode cell)
            cell.reload(educationNode, dataList[row].mindData);
        else
            ((MindLineCellNode)item).Text = dataList[row].title!;
    }

    private void OnPoolOpened()
    {
        // The rows come first, as both later steps read them; the scroll starts before
        // OpenNewLocks, which waits ScrollTime for it to end.
        reloadList();
        ScrollToFirstOpen();
        OpenNewLocks();
    }

    private void ScrollToFirstOpen()
    {
        // Finds the first art with status Unlock, Gain or Reset. Title rows have no art and fail
        // the pattern; without a match the list stays where it is.
        var row = dataList.FindIndex(static one => one.mindData is { status: not (MindStatus.Lock or MindStatus.MaxLevel) });
        if (row >= 0)
            vList.scrollToCenter(row, needAni: true);
    }

    private void ReloadAddition()
    {
        // The rates are fractions, summed over the learned arts and rounded to whole percents:
        // 0.05 and 0.1 show as 15%.
        var learned = Hub.mindDataRoot?.dataList.FindAll(static mind => mind.IsLearned) ?? [];
        additionLabel.Text = LocalizedUtils.Format(
            "总加成:[color=#FF930F]<img src='ui://CommonUI/attackIcon'  height=75 width=75 />+{0}<img src='ui://CommonUI/healthIcon'  height=95 width=95 />+{1}[/color]",
            $"{learned.Sum(static mind => mind.attackRate) * 100:0}%", $"{learned.Sum(static mind => mind.healthRate) * 100:0}%");
    }

    /// <summary>A row of the list: the title of a pool, or an art.</summary>
    private sealed record MindNodeMindData(string? title, MindData? mindData);
}
