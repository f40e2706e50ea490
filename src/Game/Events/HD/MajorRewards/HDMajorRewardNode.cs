/*
 * Draws the ladder as a list of cells, from which the player claims reached rungs or buys the next
 * one. A change of points or of the tab's selection refills the list; if the page is selected, the
 * rungs whose unlocking was not yet shown are then played one after the other. Rungs are marked as
 * shown before their animation starts, and each cell keeps its locked look until its own animation
 * calls reloadView.
 */
using CommonUI;
using EducationUI;

namespace HDUI;

/// <summary>The page of an event's ladder. The unlocking of each newly reached rung is shown once.</summary>
public sealed partial class HDMajorRewardNode : EventPage<HDData>
{
    private const float FirstStep = 1 / 3f, StepTime = 0.6f;

    /// <summary>
    /// True from the start of the unlocking sequence to its last timer. A refill in between would
    /// show rungs as unlocked before their turn, since their uiUnlocked is already set.
    /// </summary>
    private bool inAni;

    private List<HDMajorRewardData> Rungs => Event.currData!.majorRewardList;

    protected override void Show()
    {
        type.SelectedPage = Event.channel;
        Scope.Listen(Event, it => it.changeCountAction += _ => onMajorRewardLevelUp());
        reloadView();
        if (Rungs.FindIndex(static rung => rung.status == HDMajorRewardStatus.Unlock) is >= 0 and var first)
            ScrollTo(first);
    }

    protected override void OnSelected(bool isSelected) => onMajorRewardLevelUp();

    private void reloadView() =>
        majorRewardList.Fill(Rungs, (HDMajorRewardCellNode cell, HDMajorRewardData rung) => cell.reload(educationNode, rung));

    private void onMajorRewardLevelUp()
    {
        if (inAni)
            return; // the animation calls this again at its end

        reloadView();
        if (isSelected)
            playLevelUpAni();
    }

    private void playLevelUpAni()
    {
        // Must be collected before the next call marks these rungs as shown, or the list would be
        // empty.
        var reached = Rungs.FindAll(static rung => !rung.uiUnlocked && rung.status != HDMajorRewardStatus.None);
        if (reached.Count == 0)
            return;

        educationData.updateHDMajorRewardUILock(Event);
        (inAni, majorRewardList.Touchable) = (true, false);
        // With two rungs, the animations start at about 0.33 and 0.93 seconds, and the closing
        // step runs at about 1.53.
        foreach (var (step, rung) in reached.Index())
            Scope.After(FirstStep + step * StepTime, () => ScrollTo(Rungs.IndexOf(rung)).playUnlockAni());
        Scope.After(FirstStep + reached.Count * StepTime, () =>
        {
            (inAni, majorRewardList.Touchable) = (false, true);
            // Catches up on points gained while inAni held refills back. The rungs just played are
            // marked by now, so the sequence repeats only for newly reached ones.
            onMajorRewardLevelUp();
        });
    }

    private HDMajorRewardCellNode ScrollTo(int index)
    {
        // The list may just have been refilled, so it is laid out before the cell is fetched and
        // centred.
        majorRewardList.LayoutNow();
        var cell = (HDMajorRewardCellNode)majorRewardList.GetItem(index)!;
        GObjectConvert.scrollToCenter(majorRewardList, cell);
        return cell;
    }
}

/// <summary>One rung, with the piece of the bar that leads to it. The next one can be bought.</summary>
public sealed partial class HDMajorRewardCellNode
{
    /// <summary>Drawings of what a rung repairs: Mark-hd1-1 to -6 are the forms of the manual.</summary>
    private const int Marks = 6;

    private EducationNode educationNode = null!;
    private HDMajorRewardData rewardData = null!;

    public void reload(EducationNode educationNode, HDMajorRewardData rewardData)
    {
        // Comes before the new bindings, because reload runs again at each refill of the list.
        Scope.Renew(educationNode);
        (this.educationNode, this.rewardData) = (educationNode, rewardData);
        var (hub, data, config) = (educationNode.mainData, rewardData.parent.parent, rewardData.config);
        // At least 1, because the bar's share is divided by it.
        var step = Math.Max(1, hub.getHDMajorRewardUpgradeCost(rewardData));
        var price = hub.getHDMajorRewardUpgradeGemCost(rewardData);
        type.SelectedPage = data.channel;
        levelLabel.Text = $"{config.hdPoint}";
        // The filled share of this step alone: for a rung at 150 above one at 100, a total of 130
        // gives 1 - 20 / 50 = 0.6. The clamp keeps passed rungs full and distant ones empty.
        bar.Height = track.Height * Math.Clamp(1 - (float)(config.hdPoint - data.totalHdPoint) / step, 0, 1);
        var content = rewardData.parent;
        mark.Url = $"ui://HDUI/Mark-{data.channel}-{content.majorRewardList.IndexOf(rewardData) % Marks + 1}";
        // The first rung is not offered for sale, even when it is the next one.
        showBtn.SelectedIndex = rewardData == content.NextMajorReward && rewardData != content.majorRewardList[0] ? 1 : 0;
        purchaseBtn.Text = ObjectConvert.toMPString(price);
        Scope.BindResource(Resource.Gem, () => isEnough.SelectedIndex = hub.totalShowGem >= price ? 1 : 0);
        Scope.Listen(rewardData, it => it.claimFreeAction += _ => reloadView());
        reloadView();
    }

    public void playUnlockAni() => ani.Play();

    protected override void OnCreated()
    {
        ani.SetHook("change", reloadView);
        btn.Clicked.Add(onClickAction);
        claimArea.Clicked.Add(onClickAction);
        purchaseBtn.Clicked.Add(() => PopupManager.Instance.ShowWindow(new HDLevelPurchaseWindow(rewardData)));
    }

    private void reloadView()
    {
        // A reached rung looks locked until uiUnlocked is set, which leaves the change of look to
        // the animation's hook.
        status.SelectedIndex = rewardData.uiUnlocked ? (int)rewardData.status : (int)HDMajorRewardStatus.None;
        list.FillRewards(rewardData.config.free, rewardData.status == HDMajorRewardStatus.Claim);
    }

    private void onClickAction()
    {
        // The claim gives null for a rung that is locked or already claimed, so such taps do
        // nothing.
        if (educationNode.mainData.claimHDMajorRewardByFree(rewardData) is { } given)
            educationNode.onClaimReward(given, itemNode: ((ItemNode1)list.GetItem(0)!).node);
    }
}
