namespace Game.UI;

/// <summary>Effects on screens that play once and remove themselves.</summary>
public static class UIEffect
{
    /// <summary>The effect when something has flown to its place.</summary>
    public const string Arrival = "eft_book_17";

    /// <returns>Duration in seconds.</returns>
    public static float Play(string figure, UIComponent on, Vector2 place, float scale = 1) =>
        Show(figure, on, place, scale)?.runRemoveActionByAnimation("ui1") ?? 0;

    /// <summary>For callers that start and remove the effect themselves.</summary>
    public static SkeletonAnimation? Show(string figure, UIComponent on, Vector2 place, float scale = 1)
    {
        if (SkeletonAnimation_Init.getSkeletonAnimationGGraph(figure, null, scale) is not { graph: { } graph } effect)
            return null;

        on.AddChild(graph);
        graph.Position = place;
        return effect;
    }
}
