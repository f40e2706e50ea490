/*
 * Shows one row for each paid reward of the event, on the page variant named by its channel. A row
 * listens to its reward and redraws when the count, the status or the multiplier changes. Its
 * button claims the reward at once or opens a window first, depending on the reward's type.
 */
using EducationUI;

namespace PaidHDUI;

/// <summary>The page of an event's paid rewards.</summary>
public sealed partial class HDPaidNode : EventPage<HDData>
{
    protected override void Show()
    {
        type.SelectedPage = Event.channel;
        taskList.Fill(
            Event.currData!.paidRewardList, (HDPaidTaskCellNode row, HDPaidRewardData reward) => row.reload(educationNode, reward));
    }
}

/// <summary>One of the paid rewards.</summary>
public sealed partial class HDPaidTaskCellNode
{
    private EducationNode educationNode = null!;
    private HDPaidRewardData rewardData = null!;

    private HDData Event => rewardData.parent.parent;

    public void reload(EducationNode educationNode, HDPaidRewardData rewardData)
    {
        // A row can be filled again with another reward, so its scope is renewed before listeners
        // are attached for the new one.
        Scope.Renew(educationNode);
        (this.educationNode, this.rewardData) = (educationNode, rewardData);
        Scope.Listen(rewardData, it =>
        {
            it.countChangeEvent += reloadView;
            it.statusChangeEvent += reloadView;
            it.changeRateEvent += reloadView;
        });
        reloadView();
    }

    protected override void OnCreated()
    {
        // These handlers are added once for the row and read the fields at the time of the click,
        // so they follow each reload.
        btn.Clicked.Add(onClickAction);
        goBtn.Clicked.Add(() => educationNode.LeaveForStore(StoreUI.StoreMainNode.ShopPageIndex));
    }

    private void reloadView()
    {
        var isClaimed = rewardData.status == HDClaimStatus.Claim;
        // A needed count of 0 is reached without any purchase (0 >= 0), so the text asks only for
        // a login.
        titleLabel.Text = rewardData.config.count == 0 ? LocalizedUtils.StringForKey("活动期间登录即可领取") : rewardData.taskDesc;
        descLabel.Text = rewardData.desc;
        hasDesc.SelectedIndex = rewardData.hasDesc && !isClaimed ? 1 : 0;
        itemList.FillRewards(rewardData.reward, isClaimed);
        // The enum's numbers serve as page indices: 0 not earned, 1 claimable, 2 claimed.
        // Renumbering HDClaimStatus would show the wrong page.
        status.SelectedIndex = (int)rewardData.status;
    }

    private void onClickAction()
    {
        var (popups, hub) = (PopupManager.Instance, educationNode.mainData);
        if (rewardData.status != HDClaimStatus.Complete)
            return;

        // The last case also takes a selectOne reward with no costume left to choose: Choices is
        // then empty, and reward has already turned its first costume into gems.
        if (rewardData.config.rewardType == HDPaidRewardType.addRate)
            popups.ShowWindow(new HDPaidGemWindow(rewardData, Event));
        else if (rewardData is { IsChoice: true, Choices.Count: > 0 })
            popups.ShowWindow(new HDPaidVanityWindow(rewardData, Event, 1));
        else if (hub.claimPaidReward(rewardData, Event) is { } given)
            popups.ShowWindow(new RewardWindow(given));
    }
}
