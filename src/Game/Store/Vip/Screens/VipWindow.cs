/*
 * Shows the level in curData, which starts as the player's own and changes with a tap on a tab.
 * OnInit wires the controls once; reloadView redraws everything that depends on curData, also
 * after each change of points. A claim runs from Claim through instantiateReward to Give, and
 * inClaimReward blocks tab changes and further claims in between.
 */
using VipUI;

namespace Game.Store;

/// <summary>Shows a VIP level: its perks, its reward, and the missing points.</summary>
public sealed class VipWindow : BattleWindow<VipMainNode, VipNode>
{
    private const int RoomyRewards = 5;

    /// <summary>Whether the player is choosing from a bucket.</summary>
    private bool inClaimReward;

    /// <summary>The displayed level; the player's own, unless another one is set.</summary>
    public VipData curData { get; set; } = null!;

    private VipDataRoot Levels => educationData.vipDataRoot;

    private bool IsReached => curData.id <= Levels.level;

    protected override void OnInit()
    {
        base.OnInit();
        // Has to come before reloadView, which reads curData throughout.
        curData ??= Levels.curData!;
        viewNode.activeNode.reload(educationNode, forAni: false);
        viewNode.activeNode.infoBtn.Clicked.Add(ShowRules);
        viewNode.rewardList.Clicked.Add(Claim);
        viewNode.claimBtn.Clicked.Add(Claim);
        Scope.Listen(Levels, it => it.pointChangeEvent += reloadView);
        reloadView();
        // The tab positions are read right below, so the layout of the newly filled list can't
        // wait.
        viewNode.tabList.LayoutNow();
        var tab = viewNode.tabList.GetItem(Levels.dataList.IndexOf(curData))!;
        // Centres the tab: at 600, 100 wide, in a list 400 wide, it scrolls to 600 + (100 - 400) /
        // 2 = 450.
        viewNode.tabList.Scroll!.SetPos(tab.Position.X + (tab.Width - viewNode.tabList.Width) / 2, 0);
    }

    private static void ShowRules() => PopupManager.Instance.ShowWindow(new SimpleAlertWindow(
        LocalizedUtils.StringForKey("系统规则"),
        LocalizedUtils.StringForKey("一、可通过购买宝石以及圣火令获得VIP点数，提升VIP等级\n二、VIP等级越高，就能获得越多的VIP特权"),
        SimpleAlertWindowType.NoBtn)
    {
        alignType = Align.Start,
    });

    private void Choose(VipData level)
    {
        // Give claims for curData, so the level must not change while a choice is open.
        if (inClaimReward || level == curData)
            return;

        curData = level;
        reloadView();
        viewNode.skillList.Scroll!.SetPos(0, 0);
    }

    private void reloadView()
    {
        viewNode.tabList.Fill(Levels.dataList, (VipLevelTabNode tab, VipData level) =>
        {
            tab.reload(educationNode, level);
            tab.Selected = level == curData;
            // Added after tab.reload, because that renews the tab's Scope.
            tab.Scope.On(tab.Clicked, () => Choose(level));
        });
        viewNode.levelLabel.Text = $"{curData.id}";
        viewNode.titleLabel2.Text = LocalizedUtils.Format("VIP{0}特权", curData.id);
        viewNode.skillList.Fill(curData.config.skillList, static (VipSkillCellLabel row, VipSkillConfig perk) =>
        {
            (row.Text, row.Icon) = (perk.desc, perk.Words?.Icon ?? "");
            row.status.SelectedPage = perk.isNew ? "new" : perk.isUpgrade ? "upgrade" : "normal";
        });
        viewNode.skillList.ShowFoot(viewNode.tray);
        viewNode.status.SelectedPage = curData.id < Levels.level ? "prev" : IsReached ? "curr" : "next";
        // Positive only for levels ahead: with 300 points needed in total and 120 earned, it shows
        // 180.
        viewNode.nextTipLabel.Text = LocalizedUtils.Format(
            "解锁当前特权还需要<img src='ui://CommonUI/VipPointIcon' height=50 width=50 />[color=#ff6600]{0}[/color]",
            Levels.PointsFor(curData.id) - Levels.totalVipPoint);
        ShowRewards();
    }

    private void ShowRewards()
    {
        viewNode.rewardList.Fill(curData.config.reward, (VipRewardCellNode cell, SimpleRewardConfig entry) =>
        {
            // Buckets have their own flag, so one level can show claimed and unclaimed cells side
            // by side.
            var isClaimed = entry.rewardType == SimpleRewardType.Bucket ? curData.bucketClaimed : curData.rewardClaimed;
            cell.node.reload(entry);
            cell.node.Touchable = isClaimed || !IsReached; // else a tap claims, and does not explain
            cell.status.SelectedPage = !IsReached ? "locked" : isClaimed ? "claimed" : "unlocked";
        });
        viewNode.rewardList.Scale = new Vector2(curData.config.reward.count <= RoomyRewards ? 1.05f : 0.9f);
        viewNode.claim.SelectedPage = !IsReached ? "locked" : curData.IsAllClaimed ? "claimed" : "ready";
    }

    private void Claim()
    {
        if (inClaimReward || !IsReached || curData.IsAllClaimed || educationNode.checkRewardChannelFobbiden(RewardChannel.Vip)
            || !NTPManager.CheckConnectionEnabledByTips(LocalizedUtils.StringForKey("暂时无法领取奖励，请检查你的网络后重试。")))
            return;

        // True when the rest was claimed earlier and only buckets remain. Give receives the same
        // value, so that the offered entries and the flag it sets belong together.
        var onlyBuckets = curData.rewardClaimed;
        inClaimReward = true;
        // Both callbacks clear inClaimReward; if one didn't, tabs and claims would stay blocked in
        // this window.
        educationNode.instantiateReward(
            [.. curData.config.reward.Where(entry => !onlyBuckets || entry.rewardType == SimpleRewardType.Bucket)],
            reward => Give(reward, onlyBuckets), () => inClaimReward = false);
    }

    private void Give(SimpleRewardListConfig reward, bool onlyBuckets)
    {
        inClaimReward = false;
        // The claim comes before the payout, and a false result ends here, so no reward is paid
        // without a successful claim.
        if (!(onlyBuckets ? educationData.claimVipBucketData(curData) : educationData.claimVipData(curData)))
            return;

        educationData.claimReward(reward, RewardChannel.Vip);
        educationData.addCurrentPackDelay(1);
        educationNode.onClaimReward(reward);
        // Enough without reloadView: the points are not touched here, and the tabs listen to
        // claimVipDataEvent themselves.
        ShowRewards();
    }
}
