namespace Engine.UI;

/// <summary>Packages that a window needs before it can be built.</summary>
public interface IPackageSource
{
    string fileName { get; set; }

    bool loaded { get; }

    /// <summary>Loads the packages, now or over several frames, and calls back once when done.</summary>
    void Load(Action callback);

    void Cancel();
}

/// <summary>
/// A component that is shown on the root, above everything else. If its sources load at once, the content exists when
/// <see cref="Show"/> returns.
/// </summary>
public class Window : UIComponent
{
    private readonly List<IPackageSource> sources = [];
    private UIComponent? content;
    private bool modal;
    private bool isInitialized, isLoading;

    /// <summary>Number of the current load: the end of an earlier, cancelled one is ignored.</summary>
    private int load;

    public Window() => Opaque = false;

    /// <summary>The single component in it. The window takes its size, so a pivot in the window's middle is in the content's.</summary>
    public UIComponent? Content
    {
        get => content;
        set
        {
            if (content == value || IsDisposed)
                return;

            if (content != null)
                RemoveChild(content);
            content = value;
            if (content == null)
                return;

            AddChild(content);
            Size = content.Size;
        }
    }

    /// <summary>Whether a dark layer lies under it that catches all touches beside it.</summary>
    public bool Modal
    {
        get => modal;
        set
        {
            if (modal == value)
                return;

            modal = value;
            if (IsShowing)
                UIRoot.Instance.PlaceModalLayer();
        }
    }

    public bool IsShowing => Parent is UIRoot;

    public void AddSource(IPackageSource source) => sources.Add(source);

    /// <summary>Shows it on top. A window that is already shown is only raised, and a disposed one stays away.</summary>
    public void Show()
    {
        if (IsDisposed)
            Log.Warning($"{this} has been disposed and can't be shown again");
        else
            UIRoot.Instance.AddChild(this);
    }

    public void Hide()
    {
        if (IsShowing)
            DoHideAnimation();
    }

    /// <summary>
    /// Removes it from the root. Further calls do nothing, so animations may call it at their end and when they are stopped.
    /// </summary>
    public virtual void HideImmediately()
    {
        if (IsShowing)
            UIRoot.Instance.CloseWindow(this, dispose: false);
    }

    /// <summary>Creates the content. Called once, when all sources are loaded.</summary>
    protected virtual void OnInit()
    {
    }

    /// <summary>Plays the opening animation, then calls <see cref="OnShown"/>.</summary>
    protected virtual void DoShowAnimation() => OnShown();

    /// <summary>Called when it is fully open.</summary>
    protected virtual void OnShown()
    {
    }

    /// <summary>Plays the closing animation, then calls <see cref="HideImmediately"/>.</summary>
    protected virtual void DoHideAnimation() => HideImmediately();

    /// <summary>Called when it has left the root.</summary>
    protected virtual void OnHide()
    {
    }

    internal override void SetOnRoot(bool now)
    {
        if (OnRoot == now)
            return;

        base.SetOnRoot(now);
        if (OnRoot != now)
            return; // somebody who heard of it took it off again

        if (now)
        {
            Begin();
            return;
        }

        CancelLoading();
        Guard.Run(OnHide, $"hiding {this}");
    }

    internal override void ChildResized(UIObject child, in Rect from, in Rect to)
    {
        base.ChildResized(child, from, to);
        if (child == content)
            Size = child.Size;
    }

    private void Begin()
    {
        if (isInitialized)
        {
            Guard.Run(DoShowAnimation, $"showing {this}");
            return;
        }

        var current = ++load;
        isLoading = true;
        foreach (var source in sources)
        {
            if (!source.loaded)
                Guard.Run(() => source.Load(() => SourceLoaded(current)), $"loading packages of {this}");
        }

        SourceLoaded(current);
    }

    private void SourceLoaded(int which)
    {
        if (!isLoading || which != load || IsDisposed || sources.Exists(static source => !source.loaded))
            return;

        isLoading = false;
        isInitialized = true;
        Guard.Run(OnInit, $"making {this}");
        if (IsShowing)
            Guard.Run(DoShowAnimation, $"showing {this}");
    }

    private void CancelLoading()
    {
        if (!isLoading)
            return;

        isLoading = false;
        load++;
        foreach (var source in sources)
        {
            if (!source.loaded)
                Guard.Run(source.Cancel, $"cancelling packages of {this}");
        }
    }
}
