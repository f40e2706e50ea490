namespace Game.UI;

/// <summary>A banner that comes down, tells the player what he has reached, and goes again.</summary>
public abstract class GetBanner : UIComponent
{
    /// <param name="callBack">Once it has gone.</param>
    public void startAni(Action? callBack) => GetTransition("ani")!.Play(() =>
    {
        callBack?.Invoke();
        UIChild.removeFromParent(this);
    });
}
