namespace CommonUI;

/// <summary>One flight: a curve that was drawn upwards, turned and stretched so that it leads from one point to another.</summary>
public partial class ObjectLocusNode
{
    /// <summary>So far the curves lead as they are drawn.</summary>
    private const float distance = 1800;

    /// <summary>The bone that travels along the curve, and the usual figure.</summary>
    private const string Locus = "locus1";

    private SkeletonAnimation? _locusSa;
    private float _currentDelay;

    /// <summary>What flies.</summary>
    public ObjectNode? obj { get; set; }

    /// <summary>Seconds that it takes.</summary>
    public float delay { get; private set; }

    public float Reload(Vector2 startPos, Vector2 endPos, string animationName, string? locusName)
    {
        var way = endPos - startPos;
        (Position, Rotation, Scale) = (startPos, float.RadiansToDegrees(MathF.Atan2(way.X, -way.Y)), new Vector2(way.Length() / distance));
        _locusSa = SkeletonAnimation_Init.getSkeletonAnimationGGraph(locusName ?? Locus, graph);
        _currentDelay = 0;
        return delay = _locusSa?.setAnimation(animationName, false) ?? 0;
    }

    /// <returns>False once it has been seen at its end.</returns>
    public bool Carry(float seconds)
    {
        if (_locusSa == null || _currentDelay > delay)
            return false;

        obj!.Position = _locusSa.getBonePosition(obj.Parent!, Locus);
        _currentDelay += seconds;
        return true;
    }

    /// <summary>Its figure goes back: the layer outlives the scene whose figure it is.</summary>
    public void Stop()
    {
        graph.Native?.Dispose();
        (graph.Native, _locusSa, obj) = (null, null, null);
    }
}
