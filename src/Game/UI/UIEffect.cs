using System.Numerics;
using Engine.UI;

namespace Game.UI;

/// <summary>Effects on screens that play once and go by themselves.</summary>
public static class UIEffect
{
    /// <summary>Something has flown to its place.</summary>
    public const string Arrival = "eft_book_17";

    public static void Play(string figure, UIComponent on, Vector2 place, float scale = 1)
    {
        if (SkeletonAnimation_Init.getSkeletonAnimationGGraph(figure, null, scale) is not { graph: { } graph } effect)
            return;

        on.AddChild(graph);
        graph.Position = place;
        effect.runRemoveActionByAnimation("ui1");
    }
}
