using System.Text;

namespace Game.App;

/// <summary>Names and folders of the files that an update may replace.</summary>
public static partial class PathTool
{
    public const string BundleRelationFilePath = "Assets/AssetBundle/BundleRelation";

    /// <summary>The update's files, which take precedence over the packaged ones.</summary>
    public static string PersistentFolder => $"{Folders.PersistentPath}/HURes";

    /// <summary>Downloaded files that are not checked yet.</summary>
    public static string DownloadFolder => $"{Folders.PersistentPath}/Download";

    public static string MakeStreamingLoadPath(string path) => Below(Folders.PackagedPath, path);

    /// <summary>Also creates the file's folder.</summary>
    public static string MakePersistentLoadPath(string path) => WithFolder(Below(PersistentFolder, path));

    /// <summary>Also creates the file's folder.</summary>
    public static string MakeABDownloadPath(string path) => WithFolder(Below(DownloadFolder, path));

    /// <summary>The normalised path of a file in a folder; that of the folder itself for an empty name.</summary>
    /// <exception cref="InvalidDataException">The name leads out of the folder.</exception>
    public static string Below(string folder, string name)
    {
        var path = $"{folder}/{name}";
        return name == "" || Folders.Combine(folder, name) == path
            ? path
            : throw new InvalidDataException($"'{name}' is no plain name of a file");
    }

    public static void CreateFileDirectory(string filePath) => Directory.CreateDirectory(Path.GetDirectoryName(filePath)!);

    /// <summary>Deletes the folder part of the path: only a path that ends with a slash names the folder itself.</summary>
    public static void ClearFolder(string folderPath)
    {
        if (Path.GetDirectoryName(folderPath) is { } folder && Directory.Exists(folder))
            Directory.Delete(folder, recursive: true);
    }

    public static void ClearPersistentPath() => ClearFolder(PersistentFolder + "/");

    /// <summary>The container with the <see cref="BundleRelation"/>.</summary>
    public static string GetBundleRelationName() => GetBundleRelationFileMD5() + PatchDefine.AssetBundleDefaultVariantWithPoint;

    public static string GetBundleRelationFileMD5() => HashUtility.BytesMD5(Encoding.UTF8.GetBytes(BundleRelationFilePath));

    /// <summary>The index's name within its container.</summary>
    public static string GetEditorBundleRelationAsset() => BundleRelationFilePath + ".asset";

    public static string GetLocalWWWLoadPath(string path) => path;

    public static string GetRegularPath(string path) => path.Replace('\\', '/');

    private static string WithFolder(string filePath)
    {
        CreateFileDirectory(filePath);
        return filePath;
    }
}
