namespace Game.App;

public static class PatchDefine
{
    public const string AssetBundleDefaultVariant = "resource";
    public const string AssetBundleDefaultVariantWithPoint = ".resource";
    public const string PatchManifestFileName = "PatchManifest.bytes";
}
