/*
 * Defines the states, callbacks and keys that networks, placements and their callers share.
 * AdvertisersName supplies the keys of AdsManager's dictionary, where OnInit enters just Mopub and
 * Test; a lookup with Ironsource or BUAd therefore ends at the test network.
 */
namespace Game.Sdk;

public enum AdsType { RewardVideo, InterstitialAd }

/// <summary>The loading state of a placement.</summary>
public enum AdsStatus { None, Init, Request, Success, Failed }

/// <summary>The display state of a placement.</summary>
public enum AdsPlayStatus { None, Show, Rejected, Rewarded }

public delegate void OnRequestAdResult(string? adScene, string? adClickButton, AdsType type, bool result);

public delegate void OnRequestAdTimeout(AdsType type);

public delegate void OnPlayAdResult(string? adScene, string? adClickButton, AdsType type, bool result);

public delegate void OnPlayAdEndResult(bool result);

/// <summary>Keys of the networks.</summary>
public static class AdvertisersName
{
    public const string Mopub = "Mopub";
    public const string Ironsource = "Ironsource";
    public const string BUAd = "BUAd";
    public const string Test = "Test";
}
