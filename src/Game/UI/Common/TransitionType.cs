namespace Game.UI;

/// <summary>What a transition covers: a change of scene, or only the cleaning up of assets.</summary>
public static class TransitionType
{
    public const int Scene = 0;
    public const int Window = 1;
}
