namespace Game.App;

public static partial class PatchDefine
{
    public const string AssetBundleDefaultVariantWithPoint = ".resource";
    public const string PatchManifestFileName = "PatchManifest.bytes";

    /// <summary>
    /// Raise it when the form of the content changes so that older programs can't read it. Updates are only offered to games that name the same number.
    /// </summary>
    public const int ContentForm = 3;
}
