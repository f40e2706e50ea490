namespace Game.App;

/// <summary>An empty scene between two others, in which everything of the old one can go.</summary>
public static class TransitionController
{
    public static void Register() => SceneLoader.Register((int)SceneName.Transition, nameof(SceneName.Transition), static () => { });
}
