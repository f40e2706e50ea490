/*
 * Works through a list of file names in batches of at most count files. The caller sets the
 * properties and then calls start, which fills the queue. Each finished load reports to
 * succDownloadFile, and the last one of a batch leads to endDownloadFile, which begins the next
 * batch or, with an empty queue, calls completeAction.
 */
namespace Game.App;

/// <summary>Loads files of one kind into the caches, a few at a time. A missing one counts as done.</summary>
public sealed class FileDownloadObject
{
    public const string Package = "package", Skel = "skel", Json = "json";

    private Queue<string> remainFileNames = [];
    private int remainDownloadCount;

    /// <summary>How many are loaded at the same time.</summary>
    public int count { get; set; } = 1;

    public List<string>? fileNames { get; set; }

    public string? fileType { get; set; }

    /// <summary>Called once, when all are loaded.</summary>
    public Action? completeAction { get; set; }

    public void start()
    {
        if (fileNames is null or [])
            Log.Warning("FileDownloadObject.no files");
        else if (fileType is not (Package or Skel or Json))
            Log.Warning($"FileDownloadObject.fileType == {fileType ?? "null"}");
        else
            remainFileNames = new Queue<string>(fileNames);
        // Runs after a warning too: with nothing queued it completes at once, so the caller is not
        // left waiting.
        endDownloadFile();
    }

    private void beginDownloadFile()
    {
        // The counter is set to the whole batch before the first load, since a load that calls
        // back at once would otherwise end the batch too early. The loop uses its own copy because
        // the callbacks change the field. Five files with a count of 2 give batches of 2, 2 and 1;
        // a count of 0 is raised to 1.
        var batch = remainDownloadCount = Math.Clamp(count, 1, remainFileNames.Count);
        for (var i = 0; i < batch; i++)
            Load(remainFileNames.Dequeue());
    }

    private void Load(string name)
    {
        switch (fileType)
        {
            case Package:
                CacheManager.AddPackage(name, succDownloadFile);
                break;
            case Skel:
                CacheManager.Instance.AddCache(
                    CacheManager.SkeletonDataAssetPool, CacheManager.SkeletonDataAssetCache, new SkeletonDataAssetCacheParam(name, _ => succDownloadFile()));
                break;
            default:
                FileUtils.Instance.LoadFromFileAsync<TextAsset>(name, text =>
                {
                    if (text != null)
                        CacheManager.Instance.cacheTextAssets[name] = text;
                    succDownloadFile();
                });
                break;
        }
    }

    private void succDownloadFile()
    {
        if (--remainDownloadCount == 0)
            endDownloadFile();
    }

    private void endDownloadFile()
    {
        if (remainFileNames.Count > 0)
        {
            beginDownloadFile();
            return;
        }

        // Cleared before the call, so that an action which sets a new completeAction for another
        // run does not lose it.
        var complete = completeAction;
        completeAction = null;
        complete?.Invoke();
    }
}
