namespace Game.UI;

/// <summary>Figures by key, for the field and for screens. Used ones are kept for the next who asks.</summary>
public static class SkeletonAnimation_Init
{
    private const float UnitsPerFieldUnit = 100;

    /// <summary>A figure for the field, on the field's clock. None if there is no figure of that key.</summary>
    public static SkeletonAnimation? getSkeletonAnimation(string key, float scale = 1)
    {
        if ((Used(key) ?? First(key)) is not { } sa)
            return null;

        sa.ignoreTimeScale = false;
        sa.timeScale = 1;
        sa.scale = scale;
        return sa;
    }

    /// <param name="data">Whoever brings it keeps it loaded.</param>
    public static SkeletonAnimation? getSkeletonAnimation(SkeletonData? data, string key) =>
        data == null ? null : Make(key, sa => sa.state.Data = data);

    /// <summary>A figure in a graph of a screen, as large as on the field, on the player's clock.</summary>
    /// <param name="graph">What it showed before goes; without one, a new graph is made, see <see cref="SkeletonAnimation.graph"/>.</param>
    public static SkeletonAnimation? getSkeletonAnimationGGraph(string key, Graph? graph = null, float scale = 1) =>
        getSkeletonAnimation(key) is { } sa ? Show(sa, graph ?? new Graph(), scale) : null;

    /// <summary>Dresses a figure.</summary>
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
