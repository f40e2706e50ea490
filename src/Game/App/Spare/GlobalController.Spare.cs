/*
 * Reacts to events from outside the game: passes a store link to its listener, if any, wakes the
 * account SDK on return, and frees assets when memory is low.
 */
namespace Game.App;

partial class GlobalController
{
    public void onOpenStoreLinkGenerated(string link) => onOpenStoreLinkGeneratedAction?.Invoke(link);

    /// <summary>Called on phones only.</summary>
    public void DidBecomeActive(string? param)
    {
        Log.Info("游戏回复");
        ChannelManager.Instance.InitOrActiviteAccountSDK();
    }

    /// <inheritdoc cref="DidBecomeActive"/>
    public void OnLowMemory()
    {
        Log.Info("OnLowMemory");
        FreeAssets();
    }
}
