namespace Game.State;

/// <summary>What the bonuses share: the sale of the luxury track, and the mail to its buyer when the period is over.</summary>
partial class EducationData
{
    private bool BuyLuxuryTrack(IBonusLadder bonus, ShopProductConfig? product)
    {
        if (!bonus.isOpen || bonus.HasBought(RewardTrack.Paid) || product == null)
            return false;

        buyIAP(product);
        return true;
    }

    private SimpleRewardListConfig GrantBonusVipPoints(IBonusLadder bonus, ShopProductConfig product)
    {
        SimpleRewardListConfig points = [new SimpleRewardConfig(SimpleRewardType.Resource, Resource.VIPPoint, product.VipPoint)];
        claimReward(points, bonus.rewardChannel);
        addCacheData(bonus.module);
        return points;
    }

    /// <summary>
    /// Mails the buyer of the luxury track everything that he has not claimed, including the rows that he never reached.
    /// </summary>
    private void MailBonusLeftovers(IBonusLadder bonus, string title, string text)
    {
        if (!bonus.HasBought(RewardTrack.Paid) || bonus.Leftovers(alsoUnreached: true) is not { count: > 0 } left)
            return;

        OpenEveryMailTab();
        var goods = instantiateReward(left);
        foreach (var one in goods)
        {
            // This reward sends its tickets by a mail of their own. Inside a mail, it is replaced by the tickets themselves.
            if (one is { rewardType: SimpleRewardType.GetResource, rewardId: Resource.GetTrialEnergy })
                (one.rewardType, one.rewardId) = (SimpleRewardType.Resource, Resource.TrialEnergy);
        }

        goods.merge();
        var mail = addMailByReward(goods);
        (mail.name, mail.desc) = (LocalizedUtils.StringForKey(title), LocalizedUtils.StringForKey(text));
    }
}
