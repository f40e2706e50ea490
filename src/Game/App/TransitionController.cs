namespace Game.App;

/// <summary>An empty scene between two others, in which the old one is unloaded.</summary>
public static class TransitionController
{
    public static void Register() => SceneLoader.Register((int)SceneName.Transition, nameof(SceneName.Transition), static () => { });
}
