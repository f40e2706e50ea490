namespace Game.UI;

/// <summary>The purpose of a transition: a change of scene, or only the unloading of assets.</summary>
public enum TransitionType
{
    Scene = 0,
    Window = 1,
}
