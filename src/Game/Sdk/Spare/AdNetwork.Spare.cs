/*
 * Lets a caller treat a network's placements as one. The two events store no handler here: adding
 * or removing goes straight to the placements that All holds at that moment.
 */
namespace Game.Sdk;

partial class AdNetwork
{
    public event OnRequestAdResult? requestAdResultEvent
    {
        add => All.ForEach(placement => placement.requestAdResultEvent += value);
        remove => All.ForEach(placement => placement.requestAdResultEvent -= value);
    }

    public event OnPlayAdResult? playAdResultEvent
    {
        add => All.ForEach(placement => placement.playAdResultEvent += value);
        remove => All.ForEach(placement => placement.playAdResultEvent -= value);
    }

    public Dictionary<string, AdPlacement> interstitialAd => placements[AdsType.InterstitialAd];

    public Dictionary<string, AdPlacement> rewardedVideoAd => placements[AdsType.RewardVideo];

    public void OnDestroy()
    {
        // Placements clear their own handlers; the network then clears the two events it holds
        // itself.
        All.ForEach(static placement => placement.OnDestroy());
        (requestAdTimeoutEvent, playAdEndResultEvent) = (null, null);
    }
}
