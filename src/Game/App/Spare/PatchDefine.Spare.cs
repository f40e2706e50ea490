/*
 * Names the default variant of asset bundles, without a leading point.
 */
namespace Game.App;

partial class PatchDefine
{
    public const string AssetBundleDefaultVariant = "resource";
}
