/*
 * Builds a group of badges for each event: three tabs under the event's own key, and offers, gifts
 * and pass rows under the tabs. A rule is given as a lambda together with the events that recheck
 * it, so whatever a new rule reads needs its event added too. The group itself is checked when the
 * event is renewed or a store or pass starts, as WatchEvent reads the current store, gifts and
 * pass.
 */
namespace Game.Events;

/// <summary>Marks offers that the player can pay for, gifts for packs, and days of the pass with something to claim.</summary>
public sealed class WeekHDBadges : TrackBadges
{
    protected override void Watch()
    {
        foreach (var data in educationData.weekHDDataRoot?.dataList ?? [])
        {
            Group(() => WatchEvent(data))
                .On(educationData, (it, group) => it.EventRenewed += group.Check)
                .On(data, (it, group) =>
                {
                    it.startStoreAction += group.Check;
                    it.startBPAction += group.Check;
                });
        }
    }

    private void WatchEvent(WeekHDData data)
    {
        Badge(data.redPointStoreTabKey, under: data.redPointKey);
        Badge(data.redPointRewardTabKey, under: data.redPointKey);
        Badge(data.redPointPassTabKey, under: data.redPointKey);
        foreach (var offer in data.curStoreData?.rewardList ?? [])
        {
            // Needs an offer that is open, not sold out and payable. The price may be in coins or
            // gems, so both kinds of change recheck it.
            Badge(offer.redPointKey, under: data.redPointStoreTabKey)
                .Offer(() => offer is { status: WeekHDRewardStatus.Unlock, reachMaxCount: false } && data.CanPay(offer, educationData))
                .On(data, (it, rule) => it.changeCountAction += rule.Check)
                .On(offer, (it, rule) =>
                {
                    it.statusChangeAction += rule.Check;
                    it.claimRewardAction += rule.Check;
                })
                .OnResource(Resource.Gem);
        }

        foreach (var gift in data.curRewardData?.stageList ?? [])
        {
            Badge($"{data.redPointKey}RewardStage{gift.id}", under: data.redPointRewardTabKey)
                .Dot(() => gift.IsReady)
                .On(gift, (it, rule) =>
                {
                    it.resetAction += rule.Check;
                    it.completeAction += rule.Check;
                    it.claimAction += rule.Check;
                });
        }

        // Without a current pass its tab gets no rows.
        if (data.curBPData is { } pass)
            WatchRows(pass, data.redPointKey + "BPReward", under: data.redPointPassTabKey);
    }
}
