namespace Game.UI;

/// <summary>A banner that comes down, shows an achievement, and leaves again.</summary>
public abstract class GetBanner : UIComponent
{
    /// <param name="callBack">Called when it has left.</param>
    public void startAni(Action? callBack) => GetTransition("ani")!.Play(() =>
    {
        callBack?.Invoke();
        UIChild.removeFromParent(this);
    });
}
