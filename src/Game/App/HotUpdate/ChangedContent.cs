using System.Collections;
using Engine.UI;
using Game.Core;
using Game.Data;

namespace Game.App.HotUpdate;

/// <summary>An update has come or gone, and much was read before: behind the splash, for the loading screen, in an earlier visit.</summary>
internal static class ChangedContent
{
    /// <summary>The loading screen itself keeps its look until it is shown the next time.</summary>
    public static IEnumerator ReadAnew()
    {
        StoredUpdate.Instance.HasChanged = false;
        foreach (var package in UIPackages.Names.ToArray())
        {
            if (FileUtils.Instance.OpenContainerOf($"{package}_fui.bytes") is { } container)
                UIPackages.Add(container);
            yield return null;
        }

        SoundManager.LoadCatalogue();
        DataUtils.Instance.ReadFilesAnew();
        yield return ConfigLoading.Run(again: true);
        LocalizableDataHandler.Instance.ReloadCurrentLocalizable();
        LocalizableDataHandler.Instance.ReloadFairyLocalizable();
    }
}
