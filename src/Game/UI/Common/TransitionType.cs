namespace Game.UI;

/// <summary>The purpose of a transition: a change of scene, or only the unloading of assets.</summary>
public static class TransitionType
{
    public const int Scene = 0;
    public const int Window = 1;
}
