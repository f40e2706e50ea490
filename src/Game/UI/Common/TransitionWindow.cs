using TransitionUI;

namespace Game.UI;

/// <summary>Covers the change from one scene to the next, by way of an empty scene in which everything is unloaded.</summary>
public sealed class TransitionWindow : PopupWindow<TransitionNode>
{
    public const string TransitionCloseWindowNotification = "TransitionCloseWindowNotification";

    private const float FadeTime = 0.1f;
    private const float CloseDelay = 0.25f;

    private readonly SceneName _sceneName;
    private readonly TransitionType _type;
    private bool _canClose;

    public TransitionWindow(SceneName sceneName = SceneName.Battle, TransitionType type = TransitionType.Scene)
    {
        (_sceneName, _type) = (sceneName, type);
        ClosePopupTriggerGuide = false;
    }

    public override bool CanAppQuit => false;

    public override void Dispose()
    {
        if (IsDisposed)
            return;

        SceneLoader.SceneLoaded -= SceneLoaded;
        NotificationCenter.Default.RemoveRegister(this);
        base.Dispose();
    }

    protected override void OnInit()
    {
        base.OnInit();
        ProhibitAppQuit = false;
        HasBackgroundAlphaChannel = false;
        SceneLoader.SceneLoaded += SceneLoaded;
        NotificationCenter.Default.Register(TransitionCloseWindowNotification, this, _ => checkCloseWindow());
    }

    protected override void ShowAnimation(Action callback)
    {
        mainNode!.bg.Alpha = 0.8f;
        OpenAfter(UIAction.createSequence(this).Append(UITweenConvert.fadeTo(mainNode.bg, 1, FadeTime)), callback);
    }

    protected override void OnShown()
    {
        base.OnShown();
        PopupManager.Instance.HideAllWindow(this);
        if (_type == TransitionType.Scene)
            Global.Instance.LoadNewScene(SceneName.Transition);
        else
            Global.Instance.UnloadUnusedAssets(loadNewSceneWindow);
    }

    protected override void DoHideAnimation() => CloseAfter(UIAction.createSequence(this).Wait(FadeTime));

    private void SceneLoaded(Scene scene)
    {
        if (scene.Index == (int)SceneName.Transition)
            Global.Instance.UnloadUnusedAssets(() => Global.Instance.LoadNewScene(_sceneName));
        else
            _canClose = true;
    }

    private void loadNewSceneWindow()
    {
        _canClose = true;
        if (_sceneName == SceneName.Education)
            GameSoundManager.playMusic(CommonDefine.EducationBGM);
        checkCloseWindow();
    }

    private void checkCloseWindow()
    {
        if (_canClose)
            UIAction.runDelayAction(this, CloseDelay, () => ClosePopupWindow(cleanStack: false));
    }
}
