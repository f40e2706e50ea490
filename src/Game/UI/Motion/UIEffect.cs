namespace Game.UI;

/// <summary>Effects on screens that play once and go by themselves.</summary>
public static class UIEffect
{
    /// <summary>Something has flown to its place.</summary>
    public const string Arrival = "eft_book_17";

    /// <returns>Seconds that it takes.</returns>
    public static float Play(string figure, UIComponent on, Vector2 place, float scale = 1) =>
        Show(figure, on, place, scale)?.runRemoveActionByAnimation("ui1") ?? 0;

    /// <summary>For whoever plays it and takes it away himself.</summary>
    public static SkeletonAnimation? Show(string figure, UIComponent on, Vector2 place, float scale = 1)
    {
        if (SkeletonAnimation_Init.getSkeletonAnimationGGraph(figure, null, scale) is not { graph: { } graph } effect)
            return null;

        on.AddChild(graph);
        graph.Position = place;
        return effect;
    }
}
