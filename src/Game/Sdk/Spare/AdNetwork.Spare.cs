namespace Game.Sdk;

partial class AdNetwork
{
    public Dictionary<string, AdPlacement> interstitialAd => placements[AdsType.InterstitialAd];

    public Dictionary<string, AdPlacement> rewardedVideoAd => placements[AdsType.RewardVideo];

    public void OnDestroy()
    {
        All.ForEach(static placement => placement.OnDestroy());
        (requestAdResultEvent, requestAdTimeoutEvent, playAdResultEvent, playAdEndResultEvent) = (null, null, null, null);
    }
}
