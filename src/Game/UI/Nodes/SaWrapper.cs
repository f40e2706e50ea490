namespace Game.UI;

/// <summary>Shows a figure in a graph of a screen. The figure is recycled when the wrapper is disposed or shows another one.</summary>
public sealed partial class SaWrapper : SceneObjectView
{
    private float _saAlpha = 1;

    public SaWrapper(SceneObject go) => Wrap(go);

    public SkeletonAnimation? sa { get; set; }

    public void updateWrapTarget(SceneObject go)
    {
        Release();
        Wrap(go);
    }

    public override void Dispose()
    {
        Release();
        base.Dispose();
    }

    /// <summary>Called when the figure was removed by other code.</summary>
    internal void Forget(SkeletonAnimation figure)
    {
        if (sa != figure)
            return;

        figure.go.Persistent = false;
        sa = null;
        Target = null;
    }

    private void Wrap(SceneObject go)
    {
        _saAlpha = 1;
        go.Persistent = true; // screens outlive scenes
        Target = go;
    }

    private void Release()
    {
        var (figure, shown) = (sa, Target);
        sa = null;
        Target = null;
        if (!shown.IsAlive())
            return;

        shown.Persistent = false;
        if (figure != null)
            figure.remove();
        else if (Recycler.Current is { } recycler)
            recycler.Despawn(shown);
        else
            shown.Destroy();
    }
}
