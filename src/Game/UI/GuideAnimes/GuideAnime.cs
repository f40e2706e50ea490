using EducationUI;

namespace Game.UI;

/// <summary>Something new that the player is shown over the battle when its turn has come.</summary>
public class GuideAnime
{
    /// <summary>It has been shown, or there was no point in it.</summary>
    public event Action? animeCompleteEvent;

    /// <summary>It would rather come later.</summary>
    public event Action? rePushEvent;

    protected static EducationNode educationNode => EducationNode.Instance!;

    public virtual void start() { }

    public void animeComplete() => animeCompleteEvent?.Invoke();

    public void rePush() => rePushEvent?.Invoke();
}
