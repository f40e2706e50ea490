using EducationUI;

namespace Game.UI;

/// <summary>
/// The base of all windows. It shows one item of a package over everything else, and darkens what lies behind; see
/// docs/screens/windows.md. Create a new one for each opening and show it with <see cref="PopupManager"/>; once closed, it is disposed.
/// </summary>
/// <typeparam name="T">Its main item. The type's name gives the package and the item, unless a subclass names others.</typeparam>
public abstract partial class PopupWindow<T> : Window, IPopupWindow where T : UIComponent
{
    /// <summary>The <see cref="BackgroundAlpha"/> of windows whose content stands on the dark sheet, without a frame.</summary>
    protected const float FramelessAlpha = 0.94f;

    private const float UsualAlpha = 0.8f;

    private static readonly string[] CloseButtons = ["closeButton", "fullScreenCloseButton"];
    private static int lastNumber;

    private readonly List<BaseUISource> packages = [];
    private readonly List<UIObject> closeButtons = [];
    private readonly EducationNode? main = EducationNode.Instance;
    private UIComponent? view;
    private Graph? ground;
    private bool hasRedeemed;

    protected PopupWindow()
    {
        Name = $"{GetType().Name}{++lastNumber}"; // pauses know their window by it
        Modal = true;
        if (typeof(T) != typeof(UIComponent))
        {
            (PackageName, ResourceName) = (typeof(T).Namespace!, typeof(T).Name);
            AddPackages(PackageName);
        }

        main?.onDestroyAction += onDestroy;
        AddedToRoot.Add(OnAddedToStageEvent);
    }

    /// <summary>Raised when it is fully open.</summary>
    public event Action? onShownEvent;

    /// <summary>Raised once, when it is added to the screen.</summary>
    public event Action? addedToStageEvent;

    /// <summary>Raised once, when it has left the screen.</summary>
    public event Action? removedFromStageEvent;

    public WindowAniType windowAniType { get; set; }

    /// <summary>Its main item, available from <c>OnInit</c> on.</summary>
    public T mainNode { get; private set; } = null!;

    public UIComponent? MainNode => Content;

    public bool HasBackgroundAlphaChannel { get; set; } = true;

    public string PackageName { get; set; } = "";

    public string ResourceName { get; set; } = "";

    public float BackgroundAlpha { get; set; } = UsualAlpha;

    public bool ProhibitAppQuit { get; set; }

    public bool OnShowWindow { get; set; }

    public bool CanShowTopResource { get; set; }

    public virtual bool CanAppQuit => true;

    /// <summary>Whether waiting windows open when this one has closed.</summary>
    public bool CheckPopup { get; set; } = true;

    /// <summary>Whether it leaves a notch of the screen free.</summary>
    public bool NeedCheckIsBang { get; set; } = true;

    /// <summary>Whether the tutorial is told that it has closed.</summary>
    public bool ClosePopupTriggerGuide { get; set; } = true;

    /// <summary>Whether the tutorial is told that it has opened.</summary>
    public bool OnShowPopupTriggerGuide { get; set; } = true;

    /// <summary>False opens it without an animation.</summary>
    public bool HadPopupAni { get; set; } = true;

    /// <summary>The sound for its opening. The usual windows have one; alerts, transitions and adventures open silently.</summary>
    public string? PopupWindowSFX { get; set; }

    public bool hadHideImmediately { get; private set; }

    /// <summary>
    /// Only needed by windows that also open elsewhere (alerts, the login), or that outlive the main screen.
    /// </summary>
    protected bool HasMainScreen => main is { destroying: false };

    /// <summary>
    /// The main screen over which it opened. It stays available after either has ended, for late answers.
    /// </summary>
    protected EducationNode educationNode =>
        main ?? throw new InvalidOperationException($"{GetType().Name} needs the main screen.");

    protected EducationData educationData => educationNode.mainData;

    public bool CanQuit() => !ProhibitAppQuit && CanAppQuit;

    public virtual void reloadTopResource() { }

    /// <summary>
    /// The dark sheet moves up to the new window. One whose content stood on it keeps a sheet of its own, or the windows beneath would be seen
    /// between its parts.
    /// </summary>
    public void OnCovered()
    {
        if (ground != null || BackgroundAlpha <= UsualAlpha)
            return;

        ground = new Graph { Alpha = BackgroundAlpha, Touchable = false };
        ground.DrawRect(UIRoot.Instance.Width, UIRoot.Instance.Height, 0, Color.Clear, UIDefaults.ModalLayerColor);
        ground.Position = -Position;
        AddChildAt(ground, 0);
    }

    public virtual void CloseWindowDoEvent(Action action)
    {
        addRemovedFromStageEvent(removedFromStageEvent + action); // somebody may be waiting for this window already
        CloseBtnEvent();
    }

    public virtual void addRemovedFromStageEvent(Action action) => removedFromStageEvent = action;

    /// <summary>The action of its close buttons.</summary>
    public virtual void CloseBtnEvent()
    {
        foreach (var button in closeButtons)
            button.Clicked.Remove(CloseBtnEvent);
        closeButtons.Clear();
        ClosePopupWindow(CheckPopup);
    }

    public virtual void ClosePopupWindow(bool checkPopup = true) => ClosePopupWindow(false, checkPopup);

    /// <param name="cleanStack">Closes all other windows as well.</param>
    /// <param name="checkPopup">Lets waiting windows open afterwards.</param>
    public virtual void ClosePopupWindow(bool cleanStack, bool checkPopup = true)
    {
        PopupManager.Instance.CheckWindowOcclusionCulling(this);
        CheckPopup = checkPopup;
        CanShowTopResource = false;
        ProhibitAppQuit = true;
        Touchable = false; // a second tap would close it twice
        ground?.Dispose();
        if (cleanStack)
            PopupManager.Instance.HideAllWindow(null);
        else
            Hide();

        // A window that closes below another one uncovers nothing.
        if (PopupManager.Instance.GetTopWindow() != this || PopupManager.Instance.GetSecondWindow() is not { } uncovered)
            return;

        Backdrop.Set(uncovered.BackgroundAlpha);
        uncovered.reloadTopResource();
    }

    public override void HideImmediately()
    {
        if (!IsShowing)
            return;

        hadHideImmediately = true;
        UIRoot.Instance.CloseWindow(this, dispose: true);
        Tell("PopupWindowWillHideNotification");
        if (CheckPopup)
        {
            PopupManager.Instance.TriggerAniOption();
            PopupManager.Instance.CheckPopupOption(false);
            PopupManager.Instance.TriggerPopupOption();
        }

        if (ClosePopupTriggerGuide)
            Tell("PopupWindowOnHideNotification");
    }

    public override void Dispose()
    {
        if (IsDisposed)
            return;

        onDestroy();
        base.Dispose();
        foreach (var package in packages)
            package.RemovePackage();
    }

    /// <summary>Adds packages that it needs besides its own. They are loaded before <see cref="OnInit"/>.</summary>
    protected void AddPackages(params string[] names)
    {
        var source = new BaseUISource(names);
        packages.Add(source);
        AddSource(source);
    }

    /// <summary>Creates the content. Subclasses call this first; then <see cref="mainNode"/> can be filled.</summary>
    protected override void OnInit()
    {
        base.OnInit();
        hadHideImmediately = OnShowWindow = false;
        Global.Instance.decreaseMultiTouchCount();
        Scope.Defer(Global.Instance.increaseMultiTouchCount);
        Backdrop.Set(BackgroundAlpha);
        if (PopupManager.Instance.GetTopWindow() == this)
            PopupManager.Instance.GetSecondWindow()?.OnCovered();
        Touchable = false;
        ProhibitAppQuit = true;
        RemovedFromRoot.Add(OnRemovedFromStageEvent);
        HasBackgroundAlphaChannel = true;
        if (PackageName.Length > 0)
            Content = UIPackages.Create(PackageName, ResourceName) as UIComponent;
        FitToScreen();
        mainNode = (Content as T)!;
        if (!HasMainScreen)
            return;

        educationNode.windowCount++;
        Scope.Defer(() => educationNode.windowCount--);
    }

    protected override void OnShown()
    {
        foreach (var name in CloseButtons)
        {
            if ((Content?.GetChild(name) ?? Content?.GetChild<UIComponent>("adapterNode")?.GetChild(name)) is not { } button)
                continue;

            closeButtons.Add(button);
            button.Clicked.Add(CloseBtnEvent);
        }

        PopupManager.Instance.CheckWindowOcclusionCulling(null);
        if (OnShowPopupTriggerGuide)
            Tell("PopupWindowOnShowNotification");
        ProhibitAppQuit = false;
        OnShowWindow = Touchable = true;
        onShownEvent?.Invoke();
    }

    /// <summary>Releases the main screen, when the window or the screen ends.</summary>
    protected virtual void onDestroy()
    {
        Scope.Dispose();
        main?.onDestroyAction -= onDestroy;
        AddedToRoot.Remove(OnAddedToStageEvent);
        RemovedFromRoot.Remove(OnRemovedFromStageEvent);
        onShownEvent = addedToStageEvent = removedFromStageEvent = null;
    }

    protected virtual void OnAddedToStageEvent()
    {
        var heard = addedToStageEvent;
        addedToStageEvent = null;
        heard?.Invoke();
    }

    protected virtual void OnRemovedFromStageEvent()
    {
        var heard = removedFromStageEvent;
        removedFromStageEvent = null;
        heard?.Invoke();
    }

    /// <summary>
    /// Called when the player has read what he was given. Until then, whatever ends the window leaves it to the main screen to tell him.
    /// Only the first call counts: a second one might redeem others of the same kind.
    /// </summary>
    protected void Redeem(SimpleRewardListConfig given)
    {
        if (hasRedeemed || !HasMainScreen)
            return;

        hasRedeemed = true;
        educationData.Redeem(given);
    }

    /// <summary>
    /// The visible frame, without what surrounds it. It is cached, because a disposed component has no children.
    /// </summary>
    private protected UIComponent? FindView() =>
        view ??= Content?.GetChild<UIComponent>("adapterNode")?.GetChild<UIComponent>("mainNode");

    private void FitToScreen()
    {
        if (Content is not { } content)
            return;

        var size = Global.Instance.RootWH;
        if (!Global.Instance.isBang || !NeedCheckIsBang)
        {
            content.Size = size;
            return;
        }

        var area = Global.Instance.FreeArea;
        if (content.GetChild("adapterNode") is { } adapter)
        {
            content.Size = size;
            adapter.Size = area.Size;
            adapter.Position = area.Position;
        }
        else
        {
            content.Size = area.Size;
            Position = area.Position;
        }
    }

    private void Tell(string name) => NotificationCenter.Default.Post(name, null, ResourceName);
}

/// <summary>A window with a <c>window</c> layout, whose content is <see cref="viewNode"/>.</summary>
public abstract class PopupWindow<T, TView> : PopupWindow<T> where T : UIComponent where TView : UIComponent
{
    protected PopupWindow() => PopupWindowSFX = CommonDefine.PopupWindowSFX;

    /// <summary>The content of the layout, available from <c>OnInit</c> on.</summary>
    public TView viewNode => (TView)FindView()!;

    /// <summary>Makes close buttons without another action close the window.</summary>
    protected override void OnShown()
    {
        if (viewNode.GetChild<Button>("closeButton") is { Clicked.HasHandlers: false } button)
            button.Clicked.Add(CloseBtnEvent);
        base.OnShown();
    }
}
