using ClanUI;

namespace Game.Social;

/// <summary>The player's own clan tasks, and the goals of all members.</summary>
public sealed class ClanTaskWindow(ClanData clanData) : BattleWindow<ClanTaskMainNode, ClanTaskNode>
{
    /// <summary>The bar of the clan's experience; null while the window is closed.</summary>
    public static UIObject? ExpBar =>
        (PopupManager.Instance.GetTopWindow() as ClanTaskWindow ?? PopupManager.Instance.GetSecondWindow() as ClanTaskWindow)
        is { MainNode: not null } window ? window.viewNode.topNode.process : null;

    public ButtonUI.SubTabBtn5 perTabBtn => viewNode.tabBtn1;

    public ButtonUI.SubTabBtn5 memTabBtn => viewNode.tabBtn2;

    protected override void OnInit()
    {
        base.OnInit();
        Scope.BindBadge(RedPointKey.ClanPerTaskTab, perTabBtn.redPointStatus);
        Scope.BindBadge(RedPointKey.ClanMemTaskTab, memTabBtn.redPointStatus);
        viewNode.perTaskList.Fill(
            clanData.perTaskList, (ClanPerTaskCellNode row, ClanPerTaskData task) => row.reload(educationNode, task));
        viewNode.memTaskList.Fill(
            clanData.memTaskList, (ClanMemTaskCellNode row, ClanMemTaskData task) => row.reload(educationNode, clanData, task));
        viewNode.infoBtn.Clicked.Add(infoBtnEvent);
        Scope.EverySecond(ShowTimeLeft);
        Scope.Listen(clanData, it => it.updateAction += _ => ShowLevel());
        ShowLevel();
    }

    private static void infoBtnEvent() =>
        ClanScreens.ShowRules(LocalizedUtils.StringForKey("协作任务介绍"), LocalizedUtils.StringForKey(
        "1.所有门派成员都可参与协作任务，直到任务完成\n2.达成任务目标后，给对应任务贡献过次数的成员即可领取任务奖励，奖励数量与成员所在的关卡进度相关\n3.每次贡献任务次数可获得门派贡献点，每次参与试炼/英雄大会/购买达叔商店物品，可获得1点贡献点。每次开启黄金装备宝箱，获得8点贡献点。每次开启黄金武器宝箱，获得24点贡献点\n4.每个任务，单个成员有最多可贡献的次数上限。超出上限后无法再贡献任务次数，也无法获得贡献点\n5.协作任务每周日24点刷新，请及时完成任务及领取奖励"));

    private void ShowTimeLeft()
    {
        if (clanData.periodTargetTime - NTPManager.Instance.time is > 0 and var left)
            viewNode.timeLabel.Text = LocalizedUtils.Format("{0}后刷新", DateTimeFormatter.ClockHour.GetFormatString(left));
    }

    private void ShowLevel()
    {
        var top = viewNode.topNode;
        top.noLabel.Text = LocalizedUtils.StringForKey("完成门派任务，提升门派等级，共享门派福利");
        top.nameLabel.Text = LocalizedUtils.Format("门派等级:{0}", clanData.level);
        top.process.Show(clanData.currentLevelExp, clanData.levelExp, $"{clanData.currentLevelExp:0}/{clanData.levelExp:0}");
    }
}
