using Engine.Window;

namespace Game.App;

/// <summary>For developers: how long a frame takes, in the upper left corner.</summary>
public sealed class FPSDisplay : Component
{
    /// <summary>The share that the last frame has in the number.</summary>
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
