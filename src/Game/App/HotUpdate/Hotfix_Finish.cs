/*
 * Ends a run by recording its result and raising the finish event. After an in-game download only
 * the pending list, its size and the marker change, while the other results select the manifest
 * and index of the package or of the installed update.
 */
using System.Collections;

namespace Game.App;

public enum HotfixFinishType
{
    /// <summary>The server has nothing newer than the package.</summary>
    Web_Streaming_Match,

    /// <summary>The server's version is already installed.</summary>
    Web_Persistant_Match,

    AllABDownloadFinsih,
    InGameDownloadFinsih,
}

/// <summary>Switches to the right content at the end of a run. Gets a <see cref="HotfixFinishType"/>.</summary>
public sealed class Hotfix_Finish : StateBase
{
    protected override IEnumerator Run(object?[] args)
    {
        if (args is not [HotfixFinishType type, ..])
            throw new ArgumentException("missing finish type args");

        if (type == HotfixFinishType.InGameDownloadFinsih)
        {
            (Manager.InGameDownloadList, Manager.InGameDownloadSize) = ([], 0);
            Manager.SaveInGameFinish();
        }
        else
        {
            PutInForce(type);
        }

        Manager.NeedDownloadList = [];
        // Raised last, so that subscribers find the chosen content in force; an exception before
        // this line means no finish event.
        Manager.Finish();
        yield break;
    }

    private static void PutInForce(HotfixFinishType type)
    {
        var isPersistant = type is HotfixFinishType.Web_Persistant_Match or HotfixFinishType.AllABDownloadFinsih;
        // Both persistent results come after step 2 has kept these bytes, so they are parsed
        // before being released below.
        if (isPersistant)
            Manager.SetPersistantManifest(Manager.WebPatchDatas!);
        else if (type == HotfixFinishType.Web_Streaming_Match)
            StoredUpdate.Instance.Discard();

        var bundles = AssetBundleManager.Instance;
        bundles.SetPatchInfo(isPersistant ? Manager.PersistantManifest : Manager.StreamingAssetManifest, Manager.GetStreamingVersion());
        Log.Info($"Hotfix_Finish persistantMode: {isPersistant}  ,HotfixFinishType: {type}");
        Manager.WebPatchDatas = Manager.WebBundleRelationDatas = null;
        // Reads the index from the chosen folder and throws if there is none.
        bundles.LoadBundleRelation(isPersistant);
    }
}
