/*
 * Connects the ad networks to the life of this node. startAds subscribes to timeouts, to the
 * provider's start and to the pause of the application; the start leads, after a delay, to the
 * first load. Shows pass through playRewardedVideoAd, which guards the caller's callback.
 */
namespace EducationUI;

/// <summary>Rewarded breaks for all screens: loads them, and tells the player when none is available.</summary>
public partial class EducationNode
{
    /// <summary>Seconds between the provider's start and the first load.</summary>
    private const float adsRequestDelay = 30;

    /// <inheritdoc cref="AdNetwork.ShowVideoAd"/>
    public bool playRewardedVideoAd(string? adScene, string? adClickButton, Action<bool>? resultCallback) =>
        AdsManager.Instance.ShowRewardedVideoAd(adScene, adClickButton, result =>
        {
            // A node that is going down drops the result, so the callback can't touch screens that
            // are being destroyed.
            if (!destroying)
                resultCallback?.Invoke(result);
        });

    private void startAds()
    {
        var ads = AdsManager.Instance;
        Scope.Listen(ads, it => it.requestAdTimeoutEvent += onRequestAdTimeout);
        Scope.Listen(ads.currentNetwork, it => it.sdkInitSuccEvent += adSdkInitSuccEvent);
        Scope.Listen(Game.App.Global.Instance, it => it.OnPause += OnApplicationPauseAds);
        // The network may have started before the line above subscribed, and its event would then
        // not reach this node.
        if (ads.currentNetwork.sdkInited)
            adSdkInitSuccEvent();
    }

    private void adSdkInitSuccEvent() => Scope.After(adsRequestDelay, requestAds);

    private void requestAds()
    {
        // Checked after the delay, so a level gained in those 30 seconds counts.
        if (!mainData.isNoAds)
            AdsManager.Instance.ScheduleRequestVideoAd();
    }

    private void OnApplicationPauseAds(bool pauseStatus)
    {
        if (pauseStatus)
            AdsManager.Instance.onPause();
        else
            AdsManager.Instance.onResume();
    }

    private void onRequestAdTimeout(AdsType type)
    {
        // Only a rewarded break is something the player asked for; other timeouts pass silently.
        if (type == AdsType.RewardVideo)
            Game.App.Global.Instance.showNoticeInformationNodeByErrorCode((int)ServerErrorCode.ADS_NOT_PLAY);
    }
}
