/*
 * Stands in for an ad provider with a timer alone. Both placements answer a request with success
 * at once. A show plays a sound, and three seconds later Finish reports the reward and schedules
 * the next request.
 */
namespace Game.Sdk;

/// <summary>Used for an unknown network: it loads at once, shows no card and always rewards.</summary>
public sealed class AdTestNetwork : AdNetwork
{
    public override void InitData()
    {
        Add(new AdTestInterstitial(), "interstitialAd");
        Add(new AdTestRewardVideo(), "rewardedVideo");
        // Comes last, so that both placements exist when listeners hear of the start.
        onSdkInitSucc();
    }
}

public sealed class AdTestInterstitial() : AdTestPlacement(AdsType.InterstitialAd);

public sealed class AdTestRewardVideo() : AdTestPlacement(AdsType.RewardVideo);

public abstract partial class AdTestPlacement(AdsType type) : AdPlacement(type)
{
    private const float Seconds = 3;

    protected override void DoRequestVideoAd() => RequestAdWithResult(true);

    protected override bool DoShowVideoAd()
    {
        GameSoundManager.playAds();
        UITimers.Add(Seconds, 1, Finish);
        ShowIndicator(true);
        return true;
    }

    private void Finish()
    {
        PlayAdWithResult(true);
        ShowIndicator(false);
        ScheduleRequestVideoAd();
    }
}
