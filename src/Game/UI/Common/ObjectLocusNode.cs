namespace CommonUI;

/// <summary>
/// A flight along a curve. The curves are drawn upwards; the node is rotated and scaled so that one leads from the start to the end.
/// </summary>
public partial class ObjectLocusNode
{
    /// <summary>The length of the curves as drawn.</summary>
    private const float distance = 1800;

    /// <summary>The bone that travels along the curve, and the usual figure.</summary>
    private const string Locus = "locus1";

    private SkeletonAnimation? _locusSa;
    private float _currentDelay;

    /// <summary>The flying element.</summary>
    public ObjectNode? obj { get; set; }

    /// <summary>Duration in seconds.</summary>
    public float delay { get; private set; }

    public float Reload(Vector2 startPos, Vector2 endPos, string animationName, string? locusName)
    {
        var way = endPos - startPos;
        (Position, Rotation, Scale) = (startPos, float.RadiansToDegrees(MathF.Atan2(way.X, -way.Y)), new Vector2(way.Length() / distance));
        _locusSa = SkeletonAnimation_Init.getSkeletonAnimationGGraph(locusName ?? Locus, graph);
        _currentDelay = 0;
        return delay = _locusSa?.setAnimation(animationName, false) ?? 0;
    }

    /// <returns>False once it has been shown at its end.</returns>
    public bool Carry(float seconds)
    {
        if (_locusSa == null || _currentDelay > delay)
            return false;

        obj!.Position = _locusSa.getBonePosition(obj.Parent!, Locus);
        _currentDelay += seconds;
        return true;
    }

    /// <summary>Returns the figure to its pool: the layer outlives the scene that owns the figure.</summary>
    public void Stop()
    {
        graph.Native?.Dispose();
        (graph.Native, _locusSa, obj) = (null, null, null);
    }
}
