using Engine.Window;

namespace Game.App;

/// <summary>Shows the frame time in the upper left corner, for developers.</summary>
public sealed class FPSDisplay : Component
{
    /// <summary>Weight of the last frame in the shown average.</summary>
    private const float Smoothing = 0.1f;

    private readonly TextField label = new()
    {
        FontSize = Screen.Height / 30, Color = Color.White, AutoSize = AutoSize.Both, Touchable = false, SortingOrder = int.MaxValue,
    };

    private float deltaTime;

    protected override void OnStarted()
    {
        UIRoot.Instance.AddChild(label);
        UIUtils.ChangeGraphicsLayer(label, UIUtils.AllHighlightLayer);
    }

    protected override void OnFrame()
    {
        deltaTime += (Time.UnscaledDelta - deltaTime) * Smoothing;
        label.Text = FormattableString.Invariant($"{deltaTime * 1000:0.0} ms ({1 / deltaTime:0.} fps)");
    }

    protected override void OnDestroyed() => label.Dispose();
}
