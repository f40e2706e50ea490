using ButtonUI;
using CommonUI;
using Engine.Window;
using LoadingUI;

namespace Game.App;

/// <summary>The loading scene, at the start and whenever the player has to log in again.</summary>
public sealed class LoadingController : Component
{
    public static void Register() => SceneLoader.Register(
        (int)SceneName.Loading, nameof(SceneName.Loading), () => new SceneObject(nameof(LoadingController)).Add<LoadingController>());

    protected override void OnStarted()
    {
        Input.MultiTouch = false;
        UIDefaults.ModalLayerColor = Color.Black;
        SettingManager.Instance.SetDefaultFont(null);
        LocalizableDataHandler.Instance.ReloadFairyLocalizable();
        LoadingUIBinder.BindAll();
        CommonUIBinder.BindAll();
        ButtonUIBinder.BindAll();
        foreach (var left in UIRoot.Instance.Children.OfType<Window>())
            left.HideImmediately(); // some open when others close, such as the next page of rewards
        PopupManager.Instance.clearOption(); // what the main screen queued in its last moments
        new LoadingWindow().Show();
    }
}
