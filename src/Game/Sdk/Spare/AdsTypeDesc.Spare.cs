/*
 * Holds the Chinese text for the interstitial ad type.
 */
namespace Game.Sdk;

partial class AdsTypeDesc
{
    public const string AdTypeInterstitial = "插屏";
}
