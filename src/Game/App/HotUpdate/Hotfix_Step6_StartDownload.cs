using System.Collections;

namespace Game.App;

/// <summary>
/// Downloads the files, repeats those that arrive damaged, and installs them when all are correct. Gets an <see cref="EBundlePos"/>.
/// </summary>
public sealed class Hotfix_Step6_StartDownload : StateBase
{
    /// <summary>How often a file may arrive damaged before the run fails.</summary>
    internal const int Passes = 3;

    private const int AtOnce = 5;

    private readonly List<DownloadJob> jobs = new(AtOnce);
    private long totalDownloadSize;

    /// <summary>Bytes of the finished downloads.</summary>
    private long currentDownloadSize;

    private DownloadJob? failedOnDownload;

    public override void OnExit()
    {
        base.OnExit();
        jobs.ForEach(job => job.req.Dispose());
        jobs.Clear();
    }

    /// <summary>The bytes still to download: an earlier run may have left the file's beginning.</summary>
    internal static long BytesMissing(PatchElement element) =>
        new FileInfo(PathTool.Below(PathTool.DownloadFolder, element.Name)) is { Exists: true } begun && begun.Length <= element.FileSize
            ? element.FileSize - begun.Length
            : element.FileSize;

    protected override IEnumerator Run(object?[] args)
    {
        var mode = (EBundlePos)args[0]!;
        List<string> names = [.. Manager.NeedDownloadList.Select(element => element.Name)];
        for (var pass = 0; Manager.NeedDownloadList is { Count: > 0 } needed; pass++)
        {
            if (pass == Passes)
                throw new InvalidDataException($"'{needed[0].Name}' keeps arriving damaged");

            foreach (var frame in Download(needed))
                yield return frame;
            yield return Beside(() => needed.RemoveAll(KeepIfWhole));
        }

        if (names.Count > 0)
        {
            Manager.Download(totalDownloadSize, totalDownloadSize);
            yield return Wait.Real(0.1f); // the player sees that it is complete
        }

        if (mode == EBundlePos.buildin)
            names.AddRange(AddManifestAndIndex());
        var update = StoredUpdate.Instance;
        yield return Beside(() => update.Deploy(names));
        Log.Info("Download assetbundle Deploy Success!!!! ");
        Manager.EnterState(
            typeof(Hotfix_Finish),
            mode == EBundlePos.buildin ? HotfixFinishType.AllABDownloadFinsih : HotfixFinishType.InGameDownloadFinsih);
    }

    private static bool KeepIfWhole(PatchElement element)
    {
        var path = PathTool.MakeABDownloadPath(element.Name);
        if (new FileInfo(path).Length == element.FileSize && HashUtility.FileMD5(path) == element.MD5)
            return true;

        File.Delete(path);
        Log.Info("Download assetbundle md5 error,Add to RepairDownloadList,path: " + path);
        return false;
    }

    /// <summary>Manifest and index are installed together with the files, or the game could search new files in an old index.</summary>
    private static string[] AddManifestAndIndex()
    {
        var index = PathTool.GetBundleRelationName();
        File.WriteAllBytes(PathTool.MakeABDownloadPath(index), Manager.WebBundleRelationDatas!);
        var listed = Manager.GetWebPatchFileList().Keys.ToHashSet();
        if (BundleRelation.Of(PathTool.DownloadFolder)?.Bundles.All(bundle => listed.Remove(bundle.Name)) != true)
            throw new InvalidDataException("the index does not belong to the manifest");

        File.WriteAllBytes(PathTool.MakeABDownloadPath(PatchDefine.PatchManifestFileName), Manager.WebPatchDatas!);
        return [index, PatchDefine.PatchManifestFileName];
    }

    /// <summary>After a failure no new download starts. The running ones are awaited, so that the next run doesn't write to the same files.</summary>
    private IEnumerable Download(List<PatchElement> files)
    {
        var waiting = new Queue<PatchElement>(files);
        (totalDownloadSize, currentDownloadSize, failedOnDownload) = (files.Sum(BytesMissing), 0, null);
        Log.Info($"开启下载任务,下载数量: {files.Count} ,下载大小: {totalDownloadSize} ,当前时间: {Time.SinceStart}");
        Report();
        do
        {
            while (failedOnDownload == null && jobs.Count < AtOnce && waiting.TryDequeue(out var next))
                Begin(next);
            yield return null;
            if (jobs.RemoveAll(HasEnded) > 0)
                Report();
        }
        while (jobs.Count > 0 || failedOnDownload == null && waiting.Count > 0);

        if (failedOnDownload is { } job)
            throw job.req.CouldNotWrite
                ? new IOException(job.req.Error)
                : new HttpRequestException($"Failed to download file: {job.info.Name}.");
    }

    private void Begin(PatchElement element)
    {
        var request = new WebFileRequest(
            Manager.GetWebDownloadURL(element.Name), PathTool.MakeABDownloadPath(element.Name), (_, _) => Report());
        jobs.Add(new DownloadJob(request, element, BytesMissing(element)));
        CoroutineUtils.Instance.StartRoutine(request.DownLoad());
    }

    private bool HasEnded(DownloadJob job)
    {
        if (!job.req.IsDone())
            return false;

        if (job.req.States == EWebRequestStates.Fail)
            failedOnDownload ??= job;
        currentDownloadSize += job.Arrived;
        job.req.Dispose();
        return true;
    }

    private void Report() => Manager.Download(currentDownloadSize + jobs.Sum(job => job.Arrived), totalDownloadSize);

    /// <param name="Missing">Bytes that were missing at the start.</param>
    private sealed record DownloadJob(WebFileRequest req, PatchElement info, long Missing)
    {
        public long Arrived => Math.Min((long)req.DownloadedBytes, Missing);
    }
}
