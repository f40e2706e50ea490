namespace Game.UI;

/// <summary>
/// An animated figure: a unit, an effect, an animated picture. It is a node of the battlefield, or is shown in a graph of a screen. Create it
/// with <see cref="SkeletonAnimation_Init"/>.
/// </summary>
public partial class SkeletonAnimation : CCNode
{
    private SortingGroup sortingGroup = null!;
    private float figureAlpha = 1;
    private string? cachedKey;

    /// <summary>Plays the animations and raises their events.</summary>
    public Skeleton state { get; private set; } = null!;

    /// <summary>The graph that shows the figure on a screen, and its wrapper there.</summary>
    public Graph? graph { get; internal set; }

    public SaWrapper? wrapper { get; internal set; }

    /// <summary>Whether the figure is drawn together with everything attached to it. Units need that, plain effects don't.</summary>
    public bool enableSort
    {
        get => sortingGroup.Enabled;
        set => sortingGroup.Enabled = value;
    }

    /// <summary>Whether it also moves while the battle is paused.</summary>
    public bool ignoreTimeScale
    {
        get => state.Clock == Clock.Real;
        set => state.Clock = value ? Clock.Real : Clock.Game;
    }

    public float timeScale
    {
        get => state.Speed;
        set => state.Speed = value;
    }

    public float timeScaleRate
    {
        get => state.Speed;
        set => state.Speed = value;
    }

    /// <summary>
    /// From the figure's place on the field to where it is drawn, if it is sorted. Its bones stay, but screen elements find them where
    /// they are seen.
    /// </summary>
    public Vector2 DrawnAside
    {
        get => sortingGroup.DrawnAside;
        set => sortingGroup.DrawnAside = value;
    }

    public override string zLayer
    {
        set
        {
            base.zLayer = value;
            sortingGroup.SortingLayer = value;
        }
    }

    public override int zOrder
    {
        set
        {
            base.zOrder = value;
            sortingGroup.SortingOrder = value;
        }
    }

    /// <returns>Duration of the animation in seconds; 0 if there is no figure or no such animation.</returns>
    public static float SetAnimation(SkeletonAnimation? sa, string? name, bool loop = false, int trackIndex = 0, float time = 0) =>
        sa.IsAlive() ? sa.setAnimation(name, loop, trackIndex, time) : 0;

    /// <summary>Replaces the animation of a track. The figure takes its first pose at once.</summary>
    /// <param name="time">Start time within the animation, in seconds.</param>
    /// <returns>Duration in seconds; 0 if there is none of that name, and the current one goes on.</returns>
    public float setAnimation(string? name, bool loop, int trackIndex = 0, float time = 0) => state.Play(name, loop, trackIndex, time);

    public AnimationTrack? setAnimationForTrack(int trackIndex, string? name, bool loop, float time = 0)
    {
        state.Play(name, loop, trackIndex, time);
        return hasAnimation(name) ? state.Track(trackIndex) : null;
    }

    public void clearTrack(int trackIndex) => state.ClearTrack(trackIndex);

    public void clearTracks() => state.ClearTracks();

    public float getAnimationDuration(string? name) => state.DurationOf(name);

    public bool hasAnimation(string? name) => state.Has(name);

    /// <param name="attachmentName">Null empties the slot.</param>
    public void setAttachment(string? slotName, string? attachmentName) => state.SetAttachment(slotName, attachmentName);

    /// <summary>Sets the figure's own opacity, which is multiplied with the node's.</summary>
    public void setAlpha(float a)
    {
        figureAlpha = a;
        ShowOpacity(displayColor.A);
    }

    /// <summary>The position of a bone in the space of a node; the foot point for an unknown bone.</summary>
    public Vector2 getBonePosition(INode t, string? boneName) => getBonePosition(t.go, boneName);

    public Vector2 getBonePosition(SceneObject t, string? boneName) =>
        t.Transform.PointToLocal(convertToWorldSpace(state.BonePosition(boneName)));

    /// <summary>The position of a bone in the space of a screen element, whether the figure is on a screen or on the field.</summary>
    public Vector2 getBonePosition(UIObject t, string? boneName) => InSpaceOf(t, state.BonePosition(boneName));

    public float getBoneRotation(string? boneName) => state.BoneRotation(boneName);

    public override void onDestroy()
    {
        base.onDestroy();
        if (cachedKey != null)
            CacheManager.RemoveSkeletonDataAsset(cachedKey);
        cachedKey = null;
    }

    /// <summary>The figure counts as a user of its data as long as it exists, also in the recycler, so that reusing it is cheap.</summary>
    internal void TakeFromCache(string key) => state.Data = CacheManager.AddSkeletonDataAsset(cachedKey = key);

    protected override void OnCreated()
    {
        state = go.GetOrAdd<Skeleton>();
        render = state.Renderer;
        sortingGroup = go.GetOrAdd<SortingGroup>();
        sortingGroup.Enabled = false;
        initialize();
    }

    protected override void ShowOpacity(float opacity) => state.Opacity = opacity * figureAlpha;

    protected override void Reset()
    {
        base.Reset();
        figureAlpha = 1;
        DrawnAside = Vector2.Zero;
        state.ForgetUser();
        wrapper?.Forget(this);
        graph = null;
        wrapper = null;
    }

    private Vector2 InSpaceOf(UIObject t, Vector2 point)
    {
        if (graph == null)
            return UIAction.transformPoint(this, convertToNodeSpace(convertToWorldSpace(point) + DrawnAside), t);

        // In a graph, the figure's y axis is turned round, since it points down on screens.
        var place = convertToWorldSpace(point);
        place = tf.Parent?.PointToLocal(place) ?? place;
        return graph.ConvertTo(new Vector2(place.X, -place.Y), t);
    }
}
