/*
 * Decides which offer stands below the rewards, and grants what it yields. reloadAdsBtn asks the
 * Offer method that fits adsType to fill extraButtonList, then shows those buttons and keeps or
 * drops adsUtils. A tap leads through onClickAdsBtn to playAdsResult, or straight through
 * onClickGemBtn. Doublings and trial stacks end in GrantAndClose, which sets hadExtra and closes
 * the window, while swapping and sharing change the page and leave it open.
 */
using CommonUI;

namespace Game.UI;

/// <summary>
/// The buttons below the list: more rewards for a tea break, for gems, or for sharing. The window itself gives these rewards.
/// </summary>
public partial class RewardWindow
{
    private const float ShareTime = 2;

    /// <summary>
    /// OnlyResource limits the doubling to one resource, with null for the whole page. IsTold asks
    /// for a notice on closing.
    /// </summary>
    private sealed record Doubling(string Title, string Scene, int? OnlyResource = null, bool IsTold = false);

    private static readonly Dictionary<RewardAdsType, Doubling> Doublings = new()
    {
        [RewardAdsType.GoldAds] = new("金币翻倍", AdsScene.SCENE_DOUBLE_REWARD_GOLD, Resource.Gold),
        [RewardAdsType.GemAds] = new("宝石翻倍", AdsScene.SCENE_DOUBLE_REWARD_GEM, Resource.Gem),
        [RewardAdsType.HdAds] = new("翻倍领取", AdsScene.SCENE_HD_DOUBLEREWARD, IsTold: true),
        [RewardAdsType.KFQDAds] = new("免费翻倍", AdsScene.SCENE_KFQD_DOUBLE, IsTold: true),
        [RewardAdsType.GQHDAds] = new("免费翻倍", AdsScene.SCENE_GQHD_DOUBLE, IsTold: true),
        [RewardAdsType.ZQHDAds] = new("翻倍领取", AdsScene.SCENE_ZQHD_DOUBLEREWARD),
    };

    /// <summary>The visible offers from the top, with the close button at the end.</summary>
    private readonly List<UIObject> extraButtonList = [];
    /// <summary>
    /// Exists while the current offer has a scene; onClickAdsBtn does nothing without it.
    /// </summary>
    private AdsUtils? adsUtils;
    private bool hadClickShareBtn, hadClaimShareRwd;

    /// <summary>Whether an offer that closes the window has been used. The window may still be there, behind the summary of a draw.</summary>
    private bool hadExtra;

    /// <summary>A message for the player when the window closes.</summary>
    private string? notice;

    public RewardAdsType adsType { get; set; }

    /// <summary>Whether the player owns something that replaces this window's tea break.</summary>
    public bool SparesTea { get; init; }

    /// <summary>Additional rewards for sharing.</summary>
    public SimpleRewardListConfig? shareReward { get; set; }

    private RewardAdapterNode Adapter => mainNode.adapterNode;

    /// <summary>
    /// Anything but TrialResultGold counts as iron here, so this and Trial have a meaning only for
    /// the two trial types.
    /// </summary>
    private int TrialResource => adsType == RewardAdsType.TrialResultGold ? Resource.Gold : Resource.Iron;

    private TrialDataRoot Trial => TrialResource == Resource.Gold ? educationData.goldTrialDataRoot : educationData.ironTrialDataRoot;

    /// <summary>
    /// With null the first test already lets each entry through; otherwise type and id must both
    /// match, because &amp;&amp; binds tighter than ||.
    /// </summary>
    private IEnumerable<SimpleRewardConfig> OnPage(int? resource) =>
        curSegReward.Where(one => resource == null || one.rewardType == SimpleRewardType.Resource && one.rewardId == resource);

    private void WireExtras()
    {
        Adapter.adsBtn.Clicked.Add(onClickAdsBtn);
        Adapter.adsBtn2.Clicked.Add(onClickAdsBtn);
        Adapter.adsBtn3.Clicked.Add(onClickGemBtn);
        Adapter.shareBtn.Clicked.Add(onClickShareBtn);
        // With NoAds on the button, onClickAdsBtn goes directly to the result. Changing this page
        // name here alone would break that test.
        if (SparesTea)
        {
            AdsButtonObj.UnregisterAdsButton(Adapter.adsBtn);
            Adapter.adsBtn.vip.SelectedPage = "NoAds";
        }
    }

    private void reloadAdsBtn()
    {
        extraButtonList.Clear();
        // The switch does more than choose a page: the Offer method it calls also fills
        // extraButtonList. After a used offer, or without the main screen, none is called and the
        // list stays empty.
        var (page, scene) = hadExtra || !HasMainScreen ? ("normal", null) : adsType switch
        {
            RewardAdsType.EquipmentSwap => ("adsButton", OfferSwap()),
            RewardAdsType.TrialResultGold or RewardAdsType.TrialResultIron => ("trial", OfferStacks()),
            RewardAdsType.Share => ("share", OfferSharing()),
            _ => ("adsButton", OfferDoubling()),
        };
        // This test and the loop below must come before the close button is added, or a page
        // without offers would no longer count as empty.
        Adapter.extraButtonType.SelectedPage = extraButtonList.Count > 0 ? page : "normal";
        foreach (var part in (UIObject[])[Adapter.adsDescLabel, Adapter.adsBtn, Adapter.adsBtn2, Adapter.adsBtn3, Adapter.shareBtn])
            part.Visible = extraButtonList.Contains(part);
        if (!IsDetail)
            extraButtonList.Add(Adapter.closeBtn);

        // No scene means the helper is released. If there is a scene and a helper already exists,
        // it is kept, so a reload after a swap does not call adShow a second time.
        if (scene == null)
        {
            Scope.Drop(nameof(adsUtils));
            adsUtils = null;
        }
        else if (adsUtils == null)
        {
            adsUtils = Scope.Fresh(nameof(adsUtils)).AddAds(scene, playAdsResult);
            adsUtils.adShow();
        }
    }

    // Each Offer... method lists its buttons and returns the scene of their tea break, if they have one.
    private string? OfferDoubling()
    {
        // Types without an entry, such as None and TaskAds, end here, and so does a gold offer on
        // a page without gold.
        if (!Doublings.TryGetValue(adsType, out var doubling) || !OnPage(doubling.OnlyResource).Any())
            return null;

        Adapter.adsBtn.Text = LocalizedUtils.StringForKey(doubling.Title);
        extraButtonList.Add(Adapter.adsBtn);
        return doubling.Scene;
    }

    private string? OfferStacks()
    {
        if (Trial.gemStackRemainCount > 0)
        {
            var price = ObjectConvert.toMPString(Trial.gemStackCost);
            // Too high a price only turns red. The button stays, and onClickGemBtn reports the
            // missing gems.
            if (Trial.gemStackCost > educationData.totalShowGem)
                price = StringConvert.colorString(price, "#ff0000");
            Adapter.adsBtn3.Text = $"{price} {Gain(Trial.gemStackRewardRate)}";
            Adapter.adsBtn3.descLabel.Text = LocalizedUtils.Format("剩余{0}次", Trial.gemStackRemainCount);
            extraButtonList.Add(Adapter.adsBtn3);
        }

        // The gem button may already be listed, so the trial page can still appear when null is
        // returned; only the scene is gone.
        if (Trial.adsStackRemainCount < 1)
            return null;

        Adapter.adsBtn2.Text = Gain(Trial.adsStackRewardRate);
        Adapter.adsBtn2.descLabel.Text = LocalizedUtils.Format("剩余{0}次", Trial.adsStackRemainCount);
        extraButtonList.Add(Adapter.adsBtn2);
        return AdsScene.SCENE_TRAIL_EXTRAREWARD;

        // Not of what bonuses have added.
        string Gain(double rate) => LocalizedUtils.Format("基础{0}+{1}", Resource.getResourceName(TrialResource), LongConvert.rateString(rate - 1));
    }

    private string? OfferSharing()
    {
        if (shareReward != null && !hadClaimShareRwd)
            extraButtonList.Add(Adapter.shareBtn);
        // Sharing has no scene: onClickShareBtn grants its reward by a timer instead.
        return null;
    }

    private void onClickAdsBtn()
    {
        // Nothing happens while the window is closing, while the chest opening animation is still
        // due, or when the channel is barred.
        if (isClosing || needPlayTenChestOpenAni || adsUtils == null
            || educationNode.checkRewardChannelFobbiden(RewardChannel.DoubleAds))
            return;

        // The countdown has to stop first, or it could close the window before the result arrives.
        cancelAutoClose();
        if (Adapter.adsBtn.vip.SelectedPage == "NoAds")
        {
            // Reports the success itself and calls the result handler at once, so the window is
            // not locked as it is below.
            educationData.playAdsSucc(adsUtils.adScene);
            playAdsResult(true);
            return;
        }

        // Blocks further taps until playAdsResult unlocks the window, which it does for failures
        // too.
        Touchable = false;
        adsUtils.btnEvent();
    }

    private void playAdsResult(bool result)
    {
        Touchable = true;
        if (!result || isClosing)
            return;

        if (Doublings.TryGetValue(adsType, out var doubling))
        {
            // Works on copies, since the page's own entries are still to be redeemed when the
            // window closes.
            SimpleRewardListConfig again = [.. OnPage(doubling.OnlyResource).Select(static one => one.copy())];
            // Twice the copy, because the player receives the page and the extra: 100 gold on the
            // page grants 100 more, and the notice says 200.
            notice = doubling.IsTold ? NoticeOf(again * 2) : null;
            GrantAndClose(again);
        }
        else if (adsType == RewardAdsType.EquipmentSwap)
        {
            SwapEquipment();
        }
        else
        {
            // Only the two trial types arrive here, as no other remaining type returns a scene.
            var more = StackOf(Trial.adsStackRewardRate);
            notice = LocalizedUtils.Format("额外获得{0}x{1}", Resource.getResourceName(more.rewardId), ObjectConvert.toMPString(more.count));
            educationData.addTrialAdsStackCount(Trial);
            GrantAndClose([more]);
        }
    }

    private void onClickGemBtn()
    {
        // hadExtra matters when the window stays open behind the summary of a draw: a second tap
        // must not pay again.
        if (isClosing || hadExtra)
            return;

        cancelAutoClose();
        if (Trial.gemStackCost > educationData.totalShowGem)
        {
            educationNode.ResourceNotEnough(Resource.Gem);
            return;
        }

        educationData.costResource(Resource.Gem, Trial.gemStackCost);
        var more = StackOf(Trial.gemStackRewardRate);
        notice = LocalizedUtils.Format("额外获得{0}{1}", ObjectConvert.toMPString(more.count), Resource.getResourceName(more.rewardId));
        educationData.addTrialGemStackCount(Trial);
        GrantAndClose([more]);
    }

    /// <summary>
    /// The page already holds the plain reward, so only the part above 1 is added, and on
    /// baseCount. With a rate of 1.5 and entries of 200 and 100, this gives 150.
    /// </summary>
    private SimpleRewardConfig StackOf(double rate) =>
        new(SimpleRewardType.Resource, TrialResource, OnPage(TrialResource).Sum(one => (rate - 1) * one.baseCount));

    /// <summary>
    /// Claims the rewards as they are, since the page already includes all bonuses. They are counted when the page's rewards have flown.
    /// </summary>
    private void GrantAndClose(SimpleRewardListConfig extra)
    {
        // Must be set before reloadAdsBtn, which then lists no offers and drops the helper.
        hadExtra = true;
        educationData.claimReward(extra, RewardChannel.DoubleAds, temp: true);
        educationData.Redeem(extra); // the offer has said what it gives
        reloadAdsBtn();
        CloseBtnEvent();
    }

    /// <summary>
    /// Only a list of exactly one entry of these two kinds gets a text; others return null, and the
    /// window closes without a notice.
    /// </summary>
    private static string? NoticeOf(SimpleRewardListConfig claimReward) => claimReward.rewardList switch
    {
        [{ rewardType: SimpleRewardType.Resource } one] =>
            LocalizedUtils.Format("获得{0}x{1}", Resource.getResourceName(one.rewardId), ObjectConvert.toMPString(one.count)),
        [{ rewardType: SimpleRewardType.GetResource } one] => LocalizedUtils.Format(
            "你成功获得了{0}X{1},在邮箱领取后立即生效", LocalizedUtils.StringForKey(one.objectConfig?.Title), ObjectConvert.toMPString(one.count)),
        _ => null,
    };

    private void onClickShareBtn()
    {
        if (hadClickShareBtn)
            return;

        // Not reset, so a window grants its sharing reward at most once.
        hadClickShareBtn = true;
        cancelAutoClose();
        Scope.After(ShareTime, OnShared);
    }

    private void OnShared()
    {
        // On closing, the page has been redeemed and the next step begun, so nothing may be added
        // any more.
        if (isClosing)
            return;

        // From here on OfferSharing no longer lists the button.
        hadClaimShareRwd = true;
        Adapter.shareBtn.Text = LocalizedUtils.StringForKey("已分享");
        var more = educationData.instantiateReward(shareReward!);
        educationData.claimReward(more, RewardChannel.DoubleAds, temp: true);
        educationData.Redeem(more);
        // Joining the page makes the new rewards appear in the list and fly home with the others.
        curSegReward.AddList(more);
        reloadList();
        Toast.Show("奖励已翻倍");
    }
}
