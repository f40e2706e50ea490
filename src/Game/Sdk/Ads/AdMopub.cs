/*
 * Connects the placements to TeaHouse, which loads and shows breaks and reports through callbacks.
 * InitData registers both placements before it starts TeaHouse, so they exist when the start is
 * reported. The rewarded placement passes each load result to RequestAdWithResult and each end to
 * PlayAdWithResult, then asks for the next load.
 */
namespace Game.Sdk;

/// <summary>The network of rewarded breaks that players use. Its provider is the <see cref="TeaHouse"/>.</summary>
public sealed class AdMopub : AdNetwork
{
    public override void InitData()
    {
        Add(new AdMopubInterstitial(), Settings.Text("interstitialUnitId"));
        Add(new AdMopubRewardVideo(), Settings.Text("rewardedUnitId"));
        TeaHouse.Start(onSdkInitSucc, onSdkInitFail);
    }

    public override void ScheduleRequestVideoAd(float firstDelay = 0)
    {
        // A call before the provider has started is dropped, not kept for later, so loads have to
        // be scheduled again after onSdkInitSucc.
        if (sdkInited)
            base.ScheduleRequestVideoAd(firstDelay);
    }
}

/// <summary>Breaks without a reward: they are loaded, but never shown.</summary>
public sealed class AdMopubInterstitial() : AdPlacement(AdsType.InterstitialAd)
{
    protected override void DoRequestVideoAd() => TeaHouse.Load(error => RequestAdWithResult(error == null));

    /// <summary>
    /// False makes ShowVideoAd schedule a load and report that no break has begun.
    /// </summary>
    protected override bool DoShowVideoAd() => false;
}

public sealed class AdMopubRewardVideo() : AdPlacement(AdsType.RewardVideo)
{
    /// <summary>True between the call and the appearance of the card.</summary>
    private bool waitingShow
    {
        set
        {
            // Only a change is posted, so OnEnded may set false again after OnDisplayed, and still
            // hides the indicator if the card never appeared.
            if (field != value)
                ShowIndicator(field = value);
        }
    }

    protected override void DoRequestVideoAd()
    {
        TeaHouse.Load(error =>
        {
            RequestAdWithResult(error == null);
            StatManager.gt_ad_send(placementId, error ?? "succ");
        });
        StatManager.gt_ad_request(placementId);
    }

    protected override bool DoShowVideoAd()
    {
        waitingShow = true;
        TeaHouse.Show(OnDisplayed, OnEnded);
        return true;
    }

    private void OnDisplayed()
    {
        waitingShow = false;
        GameSoundManager.playAds();
    }

    private void OnEnded(bool rewarded)
    {
        waitingShow = false;
        PlayAdWithResult(rewarded);
        // The break that was shown is used up. If a load is already running, this call changes
        // nothing.
        ScheduleRequestVideoAd();
    }
}
