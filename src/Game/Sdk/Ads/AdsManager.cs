/*
 * Keeps the ad networks by key and the screens' buttons by scene. OnInit builds and starts the
 * networks; after that a rewarded show goes to currentNetwork alone, while load requests, pause
 * and resume go to all networks. AdsUtils.btnEvent reaches the show through EducationNode, and
 * playAdsResult comes back here to look for a newer button when its own callback is gone.
 */
namespace Game.Sdk;

/// <summary>Shows rewarded breaks. The result tells whether the player has watched to the end; the caller gives the reward.</summary>
public sealed partial class AdsManager : SingletonData<AdsManager>
{
    private readonly Dictionary<string, AdNetwork> _adNetworks = [];
    private readonly Dictionary<string, AdsUtils> _adUtils = [];

    public event OnRequestAdTimeout? requestAdTimeoutEvent;

    public static string defaultType => AdvertisersName.Mopub;

    public static string[] adsKeys => [AdvertisersName.Test, defaultType];

    public int adsFreeCount { get; set; }

    /// <summary>
    /// While this holds, AdsUtils.btnEvent reports success at once, without a show or its
    /// statistics.
    /// </summary>
    public bool adsFree => adsFreeCount != 0;

    public AdNetwork testNetwork => _adNetworks[AdvertisersName.Test];

    public AdNetwork currentNetwork => GetCacheData(defaultType);

    /// <summary>
    /// The fallback is looked up only when the key has no entry, and it throws if OnInit has not
    /// yet stored the test network.
    /// </summary>
    public AdNetwork GetCacheData(string key) => _adNetworks.GetValueOrDefault(key) ?? testNetwork;

    /// <inheritdoc cref="AdNetwork.ShowVideoAd"/>
    public bool ShowRewardedVideoAd(string? adScene, string? adClickButton, Action<bool>? resultCallback) =>
        currentNetwork.ShowVideoAd(adScene, adClickButton, AdsType.RewardVideo, resultCallback);

    public void ScheduleRequestVideoAd(float delay = 0) => ForAll(network => network.ScheduleRequestVideoAd(delay));

    public void onPause() => ForAll(static network => network.onPause());

    public void onResume() => ForAll(static network => network.onResume());

    public AdsUtils? getUtils(string scene) => _adUtils.GetValueOrDefault(scene);

    public AdsUtils addUtils(string adScene, Action<bool>? callback) => addUtils(adScene, $"点击{adScene}", callback);

    public AdsUtils addUtils(string adScene, string adButton, Action<bool>? callback)
    {
        var utils = new AdsUtils();
        utils.init(adScene, adButton, callback);
        // Replaces an earlier button of the scene without disposing it: that one keeps its
        // callback until its owner disposes it.
        return _adUtils[adScene] = utils;
    }

    public void removeUtils(string adScene)
    {
        if (_adUtils.Remove(adScene, out var utils))
            utils.dispose();
    }

    protected override void OnInit()
    {
        foreach (var key in adsKeys)
        {
            AdNetwork network = key == AdvertisersName.Test ? new AdTestNetwork() : new AdMopub();
            network.InitData();
            // Reads the manager's event at the time of the call, so listeners added later are
            // heard too.
            network.requestAdTimeoutEvent += type => requestAdTimeoutEvent?.Invoke(type);
            _adNetworks[key] = network;
        }
    }

    private void ForAll(Action<AdNetwork> act)
    {
        foreach (var network in _adNetworks.Values)
            act(network);
    }
}
