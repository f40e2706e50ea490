using EducationUI;

namespace Game.UI;

/// <summary>An announcement over the battle, shown when its turn has come.</summary>
public class GuideAnime
{
    private UIComponent? overlay;

    /// <summary>Raised when it has been shown, or is no longer needed.</summary>
    public event Action? animeCompleteEvent;

    /// <summary>Raised when it wants to be shown later.</summary>
    public event Action? rePushEvent;

    /// <summary>Whether the battle waits for it between two stages.</summary>
    public virtual bool HoldsBattle => true;

    protected static EducationNode educationNode => EducationNode.Instance!;

    public virtual void start() { }

    public void animeComplete() => animeCompleteEvent?.Invoke();

    public void rePush() => rePushEvent?.Invoke();

    /// <summary>Takes it off the screen before its end.</summary>
    public void Drop() => overlay?.Dispose();

    /// <summary>Puts an element over the screen, which lasts no longer than this visit of the main screen.</summary>
    protected void PutOver(UIComponent element) => UIRoot.Instance.AddChild(overlay = element);
}
