/*
 * Answers a shortage with a pack, an offer to open the shop, or a toast that names a source.
 * ResourceNotEnough is the entry and tries them in that order. The toast's text comes from
 * WaysToGems for gems; for other resources WayThroughVip goes first, and WayTo serves when that
 * returns null. The unlock states decide which sources are named, so that a player isn't sent to a
 * feature he can't open yet.
 */
namespace EducationUI;

/// <summary>Tells a player who can't pay for something where he can get more.</summary>
public partial class EducationNode
{
    public void goldNotEnough() => ResourceNotEnough(Resource.Gold);

    /// <param name="popupBuy">For gems: offers to open the shop.</param>
    /// <param name="popupPack">For inner force: may offer a pack.</param>
    public void ResourceNotEnough(int resourceId, bool popupBuy = false, bool popupPack = false)
    {
        // When the pack check returns true, it has answered the shortage and no toast follows.
        if (resourceId == Resource.InternalForce && popupPack && mainData.checkPopupMindPackByResourceNotEnough())
            return;

        var name = Resource.getResourceName(resourceId);
        var hasShop = mainData.unlockSystemDataRoot.storeUnlockData.isUnlock;
        // && binds tighter than ||: the two trial energies lead to the shop offer whatever the
        // flags say, while gems need both popupBuy and an unlocked shop. Gems without either get
        // the toast.
        if (resourceId is Resource.TrialEnergy or Resource.PvpTrialEnergy || resourceId == Resource.Gem && popupBuy && hasShop)
            OfferShop(resourceId, name);
        else
            Toast.ShowText(resourceId == Resource.Gem ? WaysToGems() : WayThroughVip(resourceId) ?? LocalizedUtils.Format(WayTo(resourceId), name));
    }

    /// <summary>
    /// Gems open the gem tabs, and the trial energies the limited ones. The shop window is only
    /// created once the player confirms.
    /// </summary>
    private void OfferShop(int resourceId, string name)
    {
        var goods = resourceId == Resource.Gem ? mainData.storeDataRoot.resourceGemTabList : mainData.storeDataRoot.limitTabList;
        PopupManager.Instance.ShowWindow(new SimpleAlertWindow(
            LocalizedUtils.Format("{0}不足", name), LocalizedUtils.Format("{0}不足，是否前往商店购买?", name), SimpleAlertWindowType.CloseBtn,
            () => PopupManager.Instance.ShowWindow(new StoreWindow(goods!, resourceId)),
            okBtnTitle: LocalizedUtils.StringForKey("去购买")));
    }

    /// <summary>
    /// Joins the ways that are open now. With shop and tasks unlocked the text reads
    /// "宝石不足,可通过宝石商店购买或完成任务获得"; with neither, only the first part remains. Daily and weekly tasks
    /// share one entry, so either is enough.
    /// </summary>
    private string WaysToGems()
    {
        var unlocks = mainData.unlockSystemDataRoot;
        List<string> ways = [];
        if (unlocks.storeUnlockData.isUnlock)
            ways.Add(LocalizedUtils.StringForKey("宝石商店购买"));
        if (unlocks.dailyTaskData.isUnlock || unlocks.weekTaskData.isUnlock)
            ways.Add(LocalizedUtils.StringForKey("完成任务"));
        var lack = LocalizedUtils.StringForKey("宝石不足");
        return ways.Count == 0 ? lack : LocalizedUtils.Format("{0},可通过{1}获得", lack, string.Join(LocalizedUtils.StringForKey("或"), ways));
    }

    /// <summary>
    /// Returns null if no VIP level helps, and the caller then falls back to WayTo. Only reset
    /// energy and Sutongwan can get a text here.
    /// </summary>
    private string? WayThroughVip(int resourceId)
    {
        // Names the next level that raises the energy limit. Without one, the return below yields
        // null for this resource, and the player is told to wait.
        if (resourceId == Resource.ResetEnergy && mainData.NextVipLevelWith(VIPSkill.ResetEnergyLimit) is { } roomier)
            return LocalizedUtils.Format("体力不足,达到[color=#ff6600]vip{0}[/color]时可提升体力上限", roomier.id);

        // Names the first level in the list whose reward still holds pills for him.
        return resourceId == Resource.Sutongwan && mainData.IsVipOpen && mainData.vipDataRoot.dataList.Find(OwesPills) is { } giving
            ? LocalizedUtils.Format("速通丸不足，可通过推关卡、在商店中购买或达到[color=#ff6600]vip{0}[/color]领取", giving.id)
            : null;

        // Looks only at whether the reward is unclaimed and contains the pills, not at whether the
        // player has reached the level.
        static bool OwesPills(VipData level) => !level.rewardClaimed
            && level.config.reward.Any(static one => one is { rewardType: SimpleRewardType.Resource, rewardId: Resource.Sutongwan });
    }

    /// <summary>A source sentence; {0} is the resource's name.</summary>
    private string WayTo(int resourceId) => resourceId switch
    {
        Resource.Gold when mainData.unlockSystemDataRoot.trial1UnlockData.isUnlock => "金币不足，可通过推关卡或金币副本获得",
        Resource.Gold => "金币不足，先去多推关卡吧～",
        Resource.Contribution when mainData.unlockSystemDataRoot.resetUnlockData.isUnlock => "天赋点不足，去领悟就能拿到哦～",
        Resource.Contribution => "天赋点不足，等领悟开放就能拿到哦～",
        Resource.InternalForce => "内力不足，可通过领悟、内力试炼获得",
        Resource.Focus when !mainData.trainingDataRoot.canUpgradeTrainingLevel => "悟性不足，修炼已不再增加，去商店的每周兑换看看吧",
        Resource.Focus => "悟性不足，先去多多修炼吧～",
        Resource.Sutongwan => "速通丸不足，可通过推关卡或在商店中购买哦",
        Resource.Iron when mainData.unlockSystemDataRoot.trial4UnlockData.isUnlock => "陨铁不足，挑战陨铁试炼可获得更多",
        Resource.Iron => "陨铁不足，分解多余的装备可获得一些",
        >= Resource.CommonForgeMat1 and <= Resource.CommonForgeMat3 when mainData.unlockSystemDataRoot.cycleTrialUnlockData.isUnlock =>
            "{0}不足，可通过玄铁试炼或每周任务获得", // the road's last ones lie at stage 295
        >= Resource.CommonForgeMat1 and <= Resource.CommonForgeMat3 => "{0}不足，可通过推关卡或每周任务获得",
        Resource.Key1 or Resource.Key2 => "{0}不足，可通过领悟获得",
        Resource.Honor => "荣誉值不足，可通过英雄大会、推关卡或速通获得更多～",
        Resource.ResetEnergy => "体力不足，请等待时间恢复",
        Resource.HDPoint => "望月残卷不足，多多完成入场券派送任务吧",
        Resource.HDPoint2 => "宝匣钥匙不足，多多完成侍女的神秘宝匣任务吧",
        Resource.HDPoint3 => "火柴不足，每天按时签到可获得更多火柴",
        Resource.HDPoint4 => "红包礼劵不足，多多完成礼券任务吧",
        Resource.HDPoint6 => "公主发簪不足，多多完成公主香囊任务吧～",
        Resource.HDPoint7 => "骰子不足，通过做春日任务领取吧~",
        Resource.BWHDPoint => "纪念银币不足，多多完成银币任务吧",
        Resource.HDPoint8 => "VIP点数不足，通过充值领取吧~",
        Resource.TrialHDPoint => "瘦头陀圆糖不足，可通过参与瘦头陀试炼和购买礼包获得",
        Resource.CHDPoint => "通过开箱任务获取铃铛！",
        Resource.TreeHDPoint => "铃铛不足，可通过完成冬日任务获得",
        Resource.HDPoint13 => "充值金额不足~",
        Resource.TrialHDPoint2 => "面具大师面具不足，可通过参与周年大挑战和购买礼包获得",
        Resource.BattleGold => "天赋点不足",
        Resource.WeekHDPoint => "周活动点数不足，可通过参与周活动挑战头目获得",
        >= Resource.Key11 and <= Resource.Key42 => "{0}不足，可通过公主香囊活动、达叔商店、英雄大会结算奖励获得",
        Resource.XMWCMHTicket or Resource.YLXXLHTicket => "{0}不足！",
        Resource.Key102 => "{0}不足，可通过推进关卡获得",
        _ => "{0}不足",
    };
}
