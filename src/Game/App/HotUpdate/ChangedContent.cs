using System.Collections;

namespace Game.App;

/// <summary>Reloads everything that was read before an update was installed or removed.</summary>
internal static class ChangedContent
{
    /// <summary>The loading screen itself keeps its look until it is shown the next time.</summary>
    public static IEnumerator ReadAnew()
    {
        StoredUpdate.Instance.HasChanged = false;
        DataUtils.Instance.ReadFilesAnew();
        yield return FirstMoment.Forget();
        GlobalController.FreeAssets();
        SoundManager.LoadCatalogue();
        foreach (var package in UIPackages.Names.ToArray())
        {
            if (FileUtils.Instance.LoadBundleFromFile($"{package}_fui.bytes") is { } container)
                UIPackages.Add(container);
        }

        yield return ConfigLoading.Run(again: true);
        LocalizableDataHandler.Instance.ReloadCurrentLocalizable();
        LocalizableDataHandler.Instance.ReloadFairyLocalizable();
        RebuildOverlays(Global.Instance);
    }

    private static void RebuildOverlays(Global global)
    {
        global.noticeInfoNode?.Dispose(); // the next notice makes a new one
        global.loadingNode?.Dispose();
        global.CreateNetworkLoadingNode();
        global.locusNode?.Dispose();
        global.CreateLocusAnimationNode();
    }
}
