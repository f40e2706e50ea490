/*
 * Spreads each subscription over the networks that ForAll visits, and stores no handler here. A
 * network passes the request and play events on to its placements but holds playAdEndResultEvent
 * itself. ShowInterstitialAd, in contrast, asks only currentNetwork, with the ad type fixed.
 */
namespace Game.Sdk;

/// <summary>Events of all networks.</summary>
partial class AdsManager
{
    public event OnRequestAdResult? requestAdResultEvent
    {
        add => ForAll(network => network.requestAdResultEvent += value);
        remove => ForAll(network => network.requestAdResultEvent -= value);
    }

    public event OnPlayAdResult? playAdResultEvent
    {
        add => ForAll(network => network.playAdResultEvent += value);
        remove => ForAll(network => network.playAdResultEvent -= value);
    }

    public event OnPlayAdEndResult? playAdEndResultEvent
    {
        add => ForAll(network => network.playAdEndResultEvent += value);
        remove => ForAll(network => network.playAdEndResultEvent -= value);
    }

    public bool ShowInterstitialAd(string? adScene, string? adClickButton, Action<bool>? resultCallback) =>
        currentNetwork.ShowVideoAd(adScene, adClickButton, AdsType.InterstitialAd, resultCallback);
}
