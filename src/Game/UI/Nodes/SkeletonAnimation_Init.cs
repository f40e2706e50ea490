namespace Game.UI;

/// <summary>Creates figures by key, for the battlefield and for screens. They are recycled.</summary>
public static class SkeletonAnimation_Init
{
    private const float UnitsPerFieldUnit = 100;

    /// <summary>A figure for the field, on the battle's clock. Null if there is no figure of that key.</summary>
    public static SkeletonAnimation? getSkeletonAnimation(string key, float scale = 1)
    {
        if ((Used(key) ?? First(key)) is not { } sa)
            return null;

        sa.ignoreTimeScale = false;
        sa.timeScale = 1;
        sa.scale = scale;
        return sa;
    }

    /// <summary>Puts a figure on the field, or nothing if there is none of that key. The caller plays its animation.</summary>
    /// <param name="place">Within the parent.</param>
    /// <param name="layer">One of <see cref="SortingLayer"/>.</param>
    /// <param name="sorted">Whether the figure is drawn before or behind others depending on its place.</param>
    public static SkeletonAnimation? PutFigure(
        this INode parent, string key, Vector2 place, string layer, int order = 0, bool sorted = false, float scale = 1)
    {
        if (getSkeletonAnimation(key, scale) is not { } figure)
            return null;

        parent.addChild(figure, layer, order);
        figure.enableSort = sorted;
        figure.xy = place;
        return figure;
    }

    /// <param name="data">The caller keeps it loaded.</param>
    public static SkeletonAnimation? getSkeletonAnimation(SkeletonData? data, string key) =>
        data == null ? null : Make(key, sa => sa.state.Data = data);

    /// <summary>A figure in a graph of a screen, on real time, with the same size as on the field.</summary>
    /// <param name="graph">Its previous content is removed; without one, a new graph is created, see <see cref="SkeletonAnimation.graph"/>.</param>
    public static SkeletonAnimation? getSkeletonAnimationGGraph(string key, Graph? graph = null, float scale = 1) =>
        getSkeletonAnimation(key) is { } sa ? Show(sa, graph ?? new Graph(), scale) : null;

    /// <summary>Sets a figure's attachments.</summary>
    public static void updateSkinSlots(SkeletonAnimation sa, SpineConfig config)
    {
        foreach (var group in config.Spine.Values)
            updateSlot(sa, group);
    }

    public static void updateSlot(SkeletonAnimation sa, SlotConfig config)
    {
        foreach (var (slot, attachment) in config.Slot)
            sa.setAttachment(slot, attachment);
    }

    internal static SkeletonAnimation Show(SkeletonAnimation sa, Graph graph, float scale)
    {
        if (graph.Native is SaWrapper wrapper)
            wrapper.updateWrapTarget(sa.go);
        else
            graph.Native = wrapper = new SaWrapper(sa.go);
        wrapper.sa = sa;
        sa.wrapper = wrapper;
        sa.graph = graph;
        sa.enableSort = false;
        sa.ignoreTimeScale = true;
        graph.Scale = new Vector2(scale * UnitsPerFieldUnit);
        return sa;
    }

    private static SkeletonAnimation? Used(string key) =>
        Recycler.Current is { } recycler && recycler.HasBin(key) ? recycler.Spawn(key)?.Get<SkeletonAnimation>() : null;

    private static SkeletonAnimation? First(string key)
    {
        var sa = CacheManager.AddSkeletonDataAsset(key) == null ? null : Make(key, made => made.TakeFromCache(key));
        CacheManager.RemoveSkeletonDataAsset(key);
        return sa;
    }

    private static SkeletonAnimation? Make(string key, Action<SkeletonAnimation> furnish)
    {
        if (Recycler.Current is { } recycler)
        {
            recycler.AddBin(key, made => furnish(made.Add<SkeletonAnimation>()), passing: true);
            return Used(key);
        }

        var sa = CCNode.node<SkeletonAnimation>(key);
        furnish(sa);
        return sa;
    }
}
