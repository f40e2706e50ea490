namespace EquipmentUI;

/// <summary>The hero in a costume, as shops show it.</summary>
public partial class VanityFigureNode
{
    private const int Moods = 5;

    /// <summary>The colour of the card; neighbours in a list have different ones.</summary>
    public static int MoodOf(VanityConfig costume) => (costume.id + costume.weaponType) % Moods;

    public void reload(VanityConfig costume)
    {
        var figure = costume.skinConfig?.Basic?.Sa;
        graph.Visible = !string.IsNullOrEmpty(figure);
        if (graph.Visible)
            SkeletonAnimation_Init.getSkeletonAnimationGGraph(figure!, graph, 1)?.setAnimation("hold", true);
    }
}
