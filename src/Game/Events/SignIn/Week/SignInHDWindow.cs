/*
 * Contains the window of a sign-in event and the window that sells one of its tracks.
 * SignInHDWindow supplies the rules and the page of days. SignInHDPurchaseWindow answers its base
 * class's questions about owner, product, bonus and picture from the event and the chosen track,
 * and closes when the event's run ends.
 */
namespace Game.Events;

/// <summary>A sign-in event: its head over the ladder of its days.</summary>
public sealed class SignInHDWindow(SignInHDData data) : EventWindow(data)
{
    /// <summary>
    /// Must agree with SignInHDData.NextDay: by period, days count even when the player stays away;
    /// otherwise one row opens for each day of login.
    /// </summary>
    protected override string Rules => data.config.signInDayByPeriod
        ? "1.活动开始后每天开放一行奖励，没来的日子也算。\n2.开通付费奖励后，已开放的一并可领。\n3.已开放而未领取的奖励，活动结束后通过邮件补发。"
        : "1.活动期间每登录一天，开放一行奖励。\n2.开通付费奖励后，已开放的一并可领。\n3.已开放而未领取的奖励，活动结束后通过邮件补发。";

    /// <summary>
    /// The module's name is ignored, because a sign-in event lists just one module, its rewards.
    /// </summary>
    protected override EventPage? MakePage(string module) => SignInHDUI.SignInHDNode.CreateInstance();
}

/// <summary>Sells one track of a sign-in event with three tracks.</summary>
public sealed class SignInHDPurchaseWindow : TrackPurchaseWindow
{
    private readonly SignInHDData hdData;

    public SignInHDPurchaseWindow(SignInHDData hdData, RewardTrack rewardType) : base(rewardType)
    {
        // Assigned only after the base constructor has run, so that constructor must not read
        // Owner, productConfig, paidReward or Picture.
        this.hdData = hdData;
        AddPackages("HDCommonUI");
    }

    protected override ITrackOwner Owner => hdData;

    /// <summary>
    /// Null if the shop has no product of the type that the event builds for this track.
    /// </summary>
    protected override ShopProductConfig? productConfig => educationData.shopProductConfigRoot.getConfigByType(hdData.ProductTypeOf(Track));

    protected override SimpleRewardListConfig paidReward => hdData.BonusOf(Track);

    protected override string Picture => hdData.appearance.bannerUrl;

    protected override (int Type, int Id)[] Foremost { get; } =
    [
        (SimpleRewardType.Chest, 3045), (SimpleRewardType.Resource, Resource.Iron), (SimpleRewardType.Resource, Resource.Honor),
        (SimpleRewardType.Resource, Resource.Gem), (SimpleRewardType.Resource, Resource.Key3),
    ];

    protected override void OnInit()
    {
        base.OnInit();
        // Does nothing if the label has no controller named "titleAt".
        viewNode.bgLabel.GetController("titleAt")?.SelectedPage = "center"; // between the banner's emblem and its figure
        Scope.OnRunEnd(educationData, hdData, CloseBtnEvent);
    }
}
