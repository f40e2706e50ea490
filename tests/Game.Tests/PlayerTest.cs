/*
 * Gives a test a temporary player folder and stands for the program's start and end. Restart
 * resets the game loop and points it at the folder again, so what was stored there outlives the
 * restart. Pack writes a content bundle with its index and then restarts, and Dispose lets go of
 * the folder before deleting it. Errors from the log are gathered across restarts.
 */
using System.Text;

namespace Game.Tests;

/// <summary>A player with a folder of his own, whose program can end and start again.</summary>
public abstract class PlayerTest : IDisposable
{
    /// <summary>
    /// Field and property initializers run before this body, so Folder and Errors exist when
    /// Restart uses them.
    /// </summary>
    protected PlayerTest() => Restart();

    protected string Folder { get; } = Directory.CreateTempSubdirectory("player").FullName;

    protected List<string> Errors { get; } = [];

    /// <summary>What the player was told.</summary>
    protected static IEnumerable<string> Told => Global.Instance.showNoticeStructs.Select(notice => notice.text);

    public virtual void Dispose()
    {
        Log.Written -= Listen;
        GameLoop.Reset();
        Folders.Use(null, null);
        Directory.Delete(Folder, recursive: true);
    }

    /// <summary>The program ends, and the same player starts it again.</summary>
    protected void Restart(string user = "u7")
    {
        GameLoop.Reset();
        Folders.Use(Path.Join(Folder, "store"), Path.Join(Folder, "content"));
        // Removing first keeps the listener registered once. Otherwise an error after the second
        // start would be listed twice.
        Log.Written -= Listen;
        Log.Written += Listen;
        DatabaseManager.Instance.setSecretSourceKey(user);
    }

    /// <summary>Packs files as the build does.</summary>
    protected void Pack(params (string Name, string Text)[] files)
    {
        var content = Directory.CreateDirectory(Path.Join(Folder, "content")).FullName;
        var container = new AssetFileWriter();
        foreach (var (name, text) in files)
            container.Add(name, "text", Encoding.UTF8.GetBytes(text));
        container.Save(Path.Join(content, "all.resource"));

        // The index maps each name to its place in the one bundle, here under the same name and
        // without encryption.
        var index = new AssetFileWriter();
        index.Add(PathTool.GetEditorBundleRelationAsset(), BundleRelation.Kind, new BundleRelation
        {
            Bundles = [new BundleInfo("all.resource", [], "", EBundleEncryptMethod.None)],
            AssetRefs = [.. files.Select(file => new AssetRef(file.Name, 0, 0))],
            Reses = [.. files.Select(file => new ResInfo(file.Name, ResPathType.BundleAssets, file.Name, EAssetEncryptMethod.None))],
        }.ToBytes());
        var indexName = PathTool.GetBundleRelationName();
        // The offset is derived from the index's own name, so file name and offset have to change
        // together.
        index.Save(Path.Join(content, indexName), (int)BundleCrypto.GetQuickDecryptOffset(indexName));
        // The content was written after the first start, so the program starts again to find it.
        Restart();
    }

    private void Listen(LogLevel level, string text)
    {
        if (level == LogLevel.Error)
            Errors.Add(text);
    }
}
