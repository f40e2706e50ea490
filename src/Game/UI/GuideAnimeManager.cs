using Game.Core;

namespace Game.UI;

/// <summary>Shows the player what is new, one thing after the other.</summary>
// TODO: tutorial - its animations
public sealed class GuideAnimeManager : SingletonData<GuideAnimeManager>
{
    public bool inAnime { get; private set; }

    public void addAutoAttackUnlockAnime() { }

    protected override void OnInit() { }
}
