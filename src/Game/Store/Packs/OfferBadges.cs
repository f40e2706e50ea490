/*
 * Sets up the conditions for three badges and ties each to the events after which it must be
 * judged again. Watch gives a condition to Offer and hands rule.Check to the data's events through
 * On, so a condition that comes to depend on other data needs a matching event here.
 */
namespace Game.Store;

/// <summary>Badges of the side buttons for battle bonuses, the beginners' pack and the gem gift.</summary>
public sealed class OfferBadges : BadgeWatcher
{
    protected override void Watch()
    {
        if (educationData.battleAdsDataRoot is { } bonuses)
        {
            Badge(RedPointKey.BattleAds).Offer(() => bonuses.isNew)
                .On(bonuses, (it, rule) => it.newStatusChangeEvent += rule.Check);
        }

        if (educationData.beginnersPackData is { } pack)
        {
            Badge(RedPointKey.beginnersPack)
                .Offer(educationData.beginnerspackShouldRedDot)
                .Locked(() => !pack.shouldShowEntry(educationData.StoreStage))
                .On(educationData.chapterData, (it, rule) => it.maxStageChangeEvent += rule.Check)
                .On(pack, (it, rule) =>
                {
                    it.redPointStatusChangeEvent += rule.Check;
                    it.onBeginnersPackDataUpdated += rule.Check;
                });
        }

        var gifts = educationData.storeDataRoot.gemGiftDataList;
        var giftBadge = Badge(RedPointKey.GemGift)
            .Offer(() => gifts.Exists(static gift => gift.cost is { costType: StoreCostType.Ads, limit.inCooldown: false }));
        // The condition searches the whole list, but events are tied to each gift. With an empty
        // list Exists is false and nothing is subscribed.
        foreach (var gift in gifts)
        {
            giftBadge.On(gift, (it, rule) =>
            {
                it.costLimitStatusChangeEvent += rule.Check;
                it.purchaseEvent += rule.Check;
            });
        }
    }
}
