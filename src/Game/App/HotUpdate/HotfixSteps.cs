/*
 * Works out which files an update needs, in a chain of steps that leave their results on the
 * shared Manager and then enter the next one. The package's manifest is read first, then the
 * server's, and a server that is not newer sends the run straight to Hotfix_Finish. Otherwise the
 * outstanding in-game files are listed, the index is fetched unless the installed update already
 * matches, and the remaining list goes to Hotfix_Step6_StartDownload. StartInGameDownload enters
 * at Hotfix_Step5_GetDownloadList and relies on the list from an earlier run.
 */
using System.Collections;

namespace Game.App;

// The steps that find out what has to be downloaded.

public sealed class Hotfix_Step1_LoadStreamingVersion : StateBase
{
    protected override IEnumerator Run(object?[] args)
    {
        var path = PathTool.MakeStreamingLoadPath(PatchDefine.PatchManifestFileName);
        Log.Info("加载streamingAssetsPath 文件清单:" + path);
        using var request = new WebDataRequest(PathTool.GetLocalWWWLoadPath(path)) { Timeout = 5 };
        yield return request.DownLoad();
        Manager.SetStreamingManifest(request.GetData() ?? throw new InvalidDataException("加载streamingAssetsPath 文件清单失败: " + path));
        Manager.EnterState(typeof(Hotfix_Step2_DownloadWebManifest));
    }
}

public sealed class Hotfix_Step2_DownloadWebManifest : StateBase
{
    protected override IEnumerator Run(object?[] args)
    {
        PathTool.MakeABDownloadPath("");
        using var request = new WebDataRequest(Manager.GetWebDownloadURL(PatchDefine.PatchManifestFileName)) { Timeout = 15 };
        yield return request.DownLoad();
        var bytes = DataOf(request);
        Manager.SetWebManifest(bytes);
        // Equal versions count as nothing new: with package version 7, a server at 7 or 6 ends the
        // run here, before its names are checked or its bytes kept.
        if (Manager.GetWebVersion() <= Manager.GetStreamingVersion())
        {
            Manager.EnterState(typeof(Hotfix_Finish), HotfixFinishType.Web_Streaming_Match);
            yield break;
        }

        Check(Manager.WebPatchManifest);
        Manager.WebPatchDatas = bytes;
        Manager.EnterState(typeof(Hotfix_Step3_GetInGameDownloadList));
    }

    /// <summary>Checks the names, which become paths on the player's machine. A single invalid one refuses the whole manifest.</summary>
    private static void Check(PatchManifest manifest)
    {
        foreach (var element in manifest.Elements.Values)
        {
            PathTool.Below(PathTool.DownloadFolder, element.Name);
            // Only the first part of the path is compared, so "InGame/a" is refused as well as
            // "InGame", and "/a" because its first part is empty.
            if (element.FileSize < 0 || element.Name.Split('/')[0] is "" or PatchDefine.PatchManifestFileName or HotfixManager.InGameMarker)
                throw new InvalidDataException($"'{element.Name}' can't be a file of an update");
        }

        // Step 4 looks this entry up without testing for it, and checks the downloaded index
        // against its digest.
        if (!manifest.Elements.ContainsKey(PathTool.GetBundleRelationName()))
            throw new InvalidDataException("the manifest has no digest of the index");
    }
}

public sealed class Hotfix_Step3_GetInGameDownloadList : StateBase
{
    protected override IEnumerator Run(object?[] args)
    {
        // Opening may delete the stored update, and the marker with it.
        var stored = StoredUpdate.Instance.Open();
        List<PatchElement> due = Manager.CheckInGameDownloadFinish() ? [] : [.. Manager.WebPatchManifest.Tagged(EBundlePos.ingame)];
        var package = Manager.StreamingAssetManifest;
        if (due.Count > 0)
            yield return Beside(() => due.RemoveAll(element => StoredUpdate.IsInPlace(element, package)));

        Manager.InGameDownloadList = due;
        // With nothing due, the marker is written so that later runs for this server version skip
        // the comparison. Otherwise the size is at least 1, because StartInGameDownload refuses 0:
        // a 500-byte file that has fully arrived has 0 bytes missing and is counted as 1.
        if (due.Count == 0)
            Manager.SaveInGameFinish();
        else // files that have arrived whole still wait to be deployed
            Manager.InGameDownloadSize = Math.Max(1, due.Sum(Hotfix_Step6_StartDownload.BytesMissing));
        Manager.EnterState(typeof(Hotfix_Step4_CheckNeedHotfix), stored);
    }
}

/// <summary>Gets the manifest of the installed update, if there is one.</summary>
public sealed class Hotfix_Step4_CheckNeedHotfix : StateBase
{
    protected override IEnumerator Run(object?[] args)
    {
        var stored = args is [PatchManifest manifest] ? manifest : null;
        var version = stored?.Version ?? Manager.GetStreamingVersion();
        Log.Info($"{this}: StreamingVersion:{Manager.GetStreamingVersion()} , WebVersion: {Manager.GetWebVersion()} , PersistantVersion:{version}");
        var index = Manager.GetWebPatchFileList()[PathTool.GetBundleRelationName()];
        // The version alone is not enough: if both are 12 but the index has another digest, the
        // update is still downloaded. Without an installed update the first comparison is false,
        // so Holds is not reached on null.
        if (stored?.Version == Manager.GetWebVersion() && stored.Holds(index))
        {
            Log.Info("服务器和本地版本一致,跳过热更流程: Version: " + version);
            Manager.EnterState(typeof(Hotfix_Finish), HotfixFinishType.Web_Persistant_Match);
            yield break;
        }

        // Only a wrong digest leads to another try, each with a new request.
        for (var tries = 0; tries < Hotfix_Step6_StartDownload.Passes; tries++)
        {
            using var request = new WebDataRequest(Manager.GetWebDownloadURL(index.Name)) { Timeout = 15 };
            yield return request.DownLoad();
            if (HashUtility.BytesMD5(DataOf(request)) != index.MD5)
                continue;

            // Stays in memory until step 6 writes it beside the finished files.
            Manager.WebBundleRelationDatas = request.GetData();
            Log.Info("Web BundleRelation File Download Success");
            Manager.EnterState(typeof(Hotfix_Step5_GetDownloadList), EBundlePos.buildin, stored);
            yield break;
        }

        throw new InvalidDataException("the index keeps arriving damaged");
    }
}

/// <summary>Gets an <see cref="EBundlePos"/>, and the manifest of the installed update.</summary>
public sealed class Hotfix_Step5_GetDownloadList : StateBase
{
    protected override IEnumerator Run(object?[] args)
    {
        var mode = (EBundlePos)args[0]!;
        Log.Info($"{this} BundlePosType: {mode}");
        // A copy, so that removing entries here or in step 6 leaves InGameDownloadList as it was.
        // That list was already filtered in step 3.
        List<PatchElement> needed = [.. mode == EBundlePos.ingame ? Manager.InGameDownloadList : Manager.WebPatchManifest.Tagged(mode)];
        if (mode == EBundlePos.buildin)
        {
            // Compared by digest instead of version, since the published versions say nothing about a player's package.
            var known = (args is [_, PatchManifest stored] ? stored.Tagged(mode) : []).Select(element => (element.Name, element.MD5))
                .ToHashSet();
            var (package, index) = (Manager.StreamingAssetManifest, PathTool.GetBundleRelationName());
            // The index is left out because step 4 has already fetched it.
            yield return Beside(() => needed.RemoveAll(element =>
                element.Name == index || known.Contains((element.Name, element.MD5)) || StoredUpdate.IsInPlace(element, package)));
        }

        Manager.NeedDownloadList = needed;
        // Entered even with an empty list, since step 6 still has to install the new manifest and
        // index.
        Manager.EnterState(typeof(Hotfix_Step6_StartDownload), mode);
    }
}
