/*
 * Lets the player pick a title from a list and act on it with one button. OnInit fills the list,
 * and itemRenderer selects the first title to show through setCurNode, which draws the details.
 * After that, title events lead to reloadData and gem changes to reloadResource. Both work on the
 * title of the selected cell, curNode.
 */
using TitleUI;

namespace Game.Meta;

/// <summary>All titles. The player can put his own on and off, buy others, or see where he gets them.</summary>
public sealed class TitleSettingWindow : DressWindow<TitleSettingMainNode, TitleSettingNode>
{
    private TitleSettingCellNode? curNode;

    private PlayerTitleData? currData => curNode?.titleData;

    protected override void OnInit()
    {
        base.OnInit();
        var list = viewNode.list.list;
        Scope.OnSingleClick(viewNode.btn.Clicked, onClickAction);
        list.Fill<TitleSettingCellNode, PlayerTitleData>(Player.titleList, itemRenderer);
        list.AddChild(TitleSettingMoreCellNode.CreateInstance()!);
        Scope.Listen(educationData, it =>
        {
            it.titleUnlockChangeEvent += _ => reloadData();
            it.changeTitleEvent += reloadData;
        });
        Scope.BindResource(Resource.Gem, reloadResource);
        if (curNode == null)
            return;

        // The cell's Y is only right after layout. Half of the free height is taken off to centre
        // the cell: with Y 900, a list of 700 and a cell of 100, the position is 900 - 300 = 600.
        list.LayoutNow();
        list.Scroll!.SetPos(0, curNode.Y - (list.Height - curNode.Height) / 2, animate: true);
    }

    private void itemRenderer(TitleSettingCellNode cell, PlayerTitleData title)
    {
        cell.reload(educationNode, title);
        cell.Scope.On(cell.Clicked, () => setCurNode(cell));
        // Without a worn title the first one is selected. Index 0 exists here, since the title
        // being rendered comes from the same list.
        if (title == (Player.curTitle ?? Player.titleList[0]))
            setCurNode(cell);
    }

    private void setCurNode(TitleSettingCellNode cellNode)
    {
        // The old cell is cleared before the new one is marked, so a tap on the selected cell
        // leaves it selected.
        curNode?.isSelected.SelectedIndex = 0;
        curNode = cellNode;
        cellNode.isSelected.SelectedIndex = 1;
        var title = cellNode.titleData;
        // A timed title raises updateEvent at each clock update, which makes the shown remaining
        // time count down.
        Scope.Fresh("title").Listen(title, it => it.updateEvent += _ => reloadData());
        viewNode.shownNode.reloadTitle(title);
        viewNode.descLabel.Text = LocalizedUtils.StringForKey(title.config.desc);
        viewNode.btn.countLabel.Text = Short(title.config.gemCost);
        ShowChannel(DressChannel.Of(title.config), viewNode.channel, viewNode.channelBtn);
        reloadData();
        reloadResource();
    }

    private void reloadData()
    {
        if (currData is not { } title)
            return;

        viewNode.status.SelectedPage = StatusPage(title.unlocked, title == Player.curTitle);
        viewNode.showRemainTimeLabel.SelectedIndex = title.IsTimed ? 1 : 0;
        if (title.IsTimed)
            viewNode.remainTimeLabel.Text = LocalizedUtils.Format("剩余:{0}", DateTimeFormatter.Default.GetFormatString(title.remainTime));
    }

    private void reloadResource()
    {
        // Without a selected title the comparison with null is false, which gives 0.
        viewNode.btn.isEnough.SelectedIndex = currData?.config.gemCost <= Gems ? 1 : 0;
        viewNode.gemCountLabel.Text = Short(Gems);
    }

    private void onClickAction()
    {
        if (currData is not { } title)
            return;

        if (title.unlocked)
        {
            // The same button takes off the title that is worn.
            educationData.setPlayerTitle(title == Player.curTitle ? null : title);
            Toast.Show("修改成功");
        }
        else if (Pay(title.config.gemCost, title.config.channel))
        {
            educationData.unlockTitle(title, PlayerTitleData.ForEver);
            // unlockTitle puts the title on only if none is worn; this call also replaces another
            // one, and returns early if nothing is left to do.
            educationData.setPlayerTitle(title);
            Toast.Show("购买成功");
        }
    }
}
