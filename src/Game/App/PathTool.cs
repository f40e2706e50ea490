using System.Security.Cryptography;
using System.Text;

namespace Game.App;

/// <summary>Names and folders of the files that an update may replace.</summary>
// TODO: hot update - the folders
public static class PathTool
{
    public const string BundleRelationFilePath = "Assets/AssetBundle/BundleRelation";

    /// <summary>The container with the <see cref="BundleRelation"/>.</summary>
    public static string GetBundleRelationName() => GetBundleRelationFileMD5() + PatchDefine.AssetBundleDefaultVariantWithPoint;

    public static string GetBundleRelationFileMD5() => Convert.ToHexStringLower(MD5.HashData(Encoding.UTF8.GetBytes(BundleRelationFilePath)));

    /// <summary>The index's name within its container.</summary>
    public static string GetEditorBundleRelationAsset() => BundleRelationFilePath + ".asset";
}
