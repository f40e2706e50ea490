/*
 * Gives access to the update states and manifests.
 */
namespace Game.App;

partial class HotfixManager
{
    public T? GetState<T>() where T : StateBase => (T?)Find(typeof(T));

    public void Tick(float timeScale) => curState?.Tick();

    /// <summary>
    /// Version 0 counts as having no persistent manifest, so the streaming version answers instead.
    /// </summary>
    public int GetPersistentVersion() => PersistantManifest.Version != 0 ? PersistantManifest.Version : GetStreamingVersion();

    /// <summary>
    /// Puts new empty objects in place and does not clear the old ones.
    /// </summary>
    public void ReleaseAll() =>
        (StreamingAssetManifest, WebPatchManifest, PersistantManifest, NeedDownloadList) = (new(), new(), new(), []);
}
