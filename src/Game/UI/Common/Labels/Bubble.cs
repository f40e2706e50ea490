namespace CommonUI;

/// <summary>A bubble above the finger, on top of everything, until any touch ends or the player goes back.</summary>
public abstract class Bubble : UIComponent
{
    private const float AboveFinger = 150;

    protected override void OnCreated()
    {
        Touchable = false;
        Scope.On(UIRoot.Instance.TouchEnded, Hide);
        Scope.Listen(Global.Instance, it => it.onClickQuitButtonEvent += Hide);
    }

    /// <param name="clickPos">In the root's space.</param>
    protected void UpdateInstancePos(Vector2 clickPos)
    {
        var root = UIRoot.Instance;
        root.AddChild(this);
        SetPivot(0.5f, 1, asAnchor: true);
        var margin = new Vector2(Width / 2, Height);
        Position = Vector2.Max(Vector2.Min(clickPos - new Vector2(0, AboveFinger), root.Size - margin), margin);
        Visible = true;
    }

    private void Hide() => Visible = false;
}
