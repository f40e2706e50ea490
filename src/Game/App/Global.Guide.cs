/*
 * Keeps a single tutorial layer that is reused as long as it isn't disposed. Creating may be
 * repeated: a living layer stays, a disposed one is replaced, and either way it ends up hidden.
 * Removing also clears the reference.
 */
using GuideUI;

namespace Game.App;

/// <summary>The tutorial's layer, which lies over all windows.</summary>
public sealed partial class Global
{
    public GuideNodeLayer? GuideLayer { get; private set; }

    public bool DontTriggerGuide => controlType != GlobalControlType.User;

    public bool HadGuideLayer() => GuideLayer is { IsDisposed: false };

    /// <summary>There is only one; it is hidden until a step of the tutorial shows it.</summary>
    public void CreateGuideLayerNode()
    {
        if (!HadGuideLayer() && GuideNodeLayer.CreateInstance() is { } layer)
        {
            GuideLayer = layer;
            UIRoot.Instance.AddChild(layer);
            layer.SortingOrder = ScreenParams.GuideLayerSortingOrder;
            layer.Size = RootWH;
            UIUtils.ChangeGraphicsLayer(layer, UIUtils.HighlightLayer);
        }

        // Runs for a reused layer too, so a call during a step of the tutorial ends its pointing
        // and hides it. Without a layer it does nothing.
        HiddenGuideLayerNode();
    }

    public void HiddenGuideLayerNode()
    {
        if (!HadGuideLayer())
            return;

        GuideLayer!.StopPointing();
        GuideLayer.Visible = false;
    }

    public void RemoveGuideLayerNode()
    {
        GuideLayer?.Dispose();
        GuideLayer = null;
    }

    public void SetTouchStatus(GuideNodeLayerTouchStatus touchStatus) => GuideLayer?.TouchStatus = touchStatus;
}
