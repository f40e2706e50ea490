/*
 * Lists the event's unlocked offers above a countdown to its end. The list is filled when the page
 * is shown and again when the event or a store starts; between these, each cell follows its own
 * offer, the event's counts and the player's gems. A tap on a cell opens the purchase window,
 * which does the buying.
 */
using EducationUI;

namespace WeekHDUI;

/// <summary>The offers that can be bought for the event's coins and for gems.</summary>
public sealed partial class WeekHDStoreNode : EventPage<WeekHDData>
{
    protected override void Show()
    {
        Scope.Listen(Event, it =>
        {
            it.startAction += _ => reloadView();
            it.startStoreAction += _ => reloadView();
        });
        Scope.EverySecond(() => timeLabel.Text = LocalizedUtils.Format(
            "{0}后结束", DateTimeFormatter.Default2Unit.GetFormatString(Event.openData?.remainTime ?? 0)));
        reloadView();
    }

    private void reloadView() => list.Fill(
        Event.unlockRewardList, (WeekHDStoreCellNode cell, WeekHDStoreRewardData offer) => cell.reload(educationNode, Event, offer));
}

public sealed partial class WeekHDStoreCellNode
{
    public void reload(EducationNode mainNode, WeekHDData hdData, WeekHDStoreRewardData rewardData)
    {
        Scope.Renew(mainNode);
        costIcon.Url = Resource.getResourceIcon(rewardData.ResourceId);
        costLabel.Text = $"{rewardData.config.cost}";
        itemNode.reload(rewardData.config.reward[0]);
        itemNode.FollowName(Scope, () => nameLabel.Text = itemNode.nameLabel.Text);
        // A claim redraws the number left, and a change in what the player owns redraws only
        // whether he can pay.
        Scope.Listen(rewardData, it => it.claimRewardAction += _ => reloadCount());
        Scope.Listen(hdData, it => it.changeCountAction += _ => reloadEnough());
        Scope.BindResource(Resource.Gem, reloadEnough);
        Scope.On(Clicked, () =>
        {
            // A sold-out cell ignores the tap. One that the player cannot pay for still opens the
            // window, where Buy reports what is lacking.
            if (!rewardData.reachMaxCount)
                PopupManager.Instance.ShowWindow(new WeekHDPurchaseWindow(hdData, rewardData));
        });
        reloadCount();

        void reloadEnough() => isEnough.SelectedIndex = hdData.CanPay(rewardData, mainNode.mainData) ? 1 : 0;

        void reloadCount()
        {
            // Daily and weekly offers show units left and offered, such as 2/5. Other schedules,
            // and offers without a group or open data, fall to the last case and show only the
            // units left.
            countLabel.Text = rewardData.item?.refresh?.openData?.config.type switch
            {
                OpenConfigType.day => LocalizedUtils.Format("每日限购{0}/{1}件", rewardData.remainCount, rewardData.count),
                OpenConfigType.week => LocalizedUtils.Format("每周限购{0}/{1}件", rewardData.remainCount, rewardData.count),
                _ => LocalizedUtils.Format("剩余{0}件", rewardData.remainCount),
            };
            reachMaxBuyCount.SelectedIndex = rewardData.reachMaxCount ? 1 : 0;
        }
    }
}
