namespace CommonUI;

/// <summary>The layer on which rewards fly to where they are counted, each along a drawn curve.</summary>
// TODO: common screens - the numbers that rise where something was collected
public partial class LocusAnimationNode
{
    private const int Curves = 10;

    private readonly ObjectPool _pool = new();
    private readonly List<ObjectLocusNode> _objectLocusNodes = [];
    private int LocusIndex;

    public ObjectNode? CreateObjectNode(Vector2 startPos, ObjectConfig objectData, bool pivotAsAnchor, float scale = 1)
    {
        if (_pool.Get(ObjectNode.URL) is not ObjectNode icon)
            return null;

        var pivot = pivotAsAnchor ? 0.5f : 0;
        icon.SetPivot(pivot, pivot, pivotAsAnchor);
        (icon.iconNode.Url, icon.Position, icon.Scale) = (objectData.Url, startPos, new Vector2(scale));
        resourceAnimationNode.AddChild(icon);
        return icon;
    }

    /// <param name="random">Any of the curves; otherwise one after the other.</param>
    public ObjectLocusNode? CreateObjectLocusNode(ObjectNode objectNode, Vector2 startPos, Vector2 endPos, bool random, string? locusName)
    {
        if (_pool.Get(ObjectLocusNode.URL) is not ObjectLocusNode flight)
            return null;

        locusAnimationNode.AddChild(flight);
        var curve = random ? 1 + IntConvert.toCCRandomIndex(Curves - 1) : LocusIndex = (LocusIndex + 1) % Curves;
        flight.obj = objectNode;
        flight.Reload(startPos, endPos, $"locus{curve}", locusName);
        _objectLocusNodes.Add(flight);
        return flight;
    }

    public override void Dispose()
    {
        UITimers.Remove(LocusUpdate);
        _pool.Clear();
        base.Dispose();
    }

    protected override void OnCreated() => UITimers.AddFrame(LocusUpdate);

    private void LocusUpdate()
    {
        for (var i = _objectLocusNodes.Count - 1; i >= 0; i--)
        {
            var flight = _objectLocusNodes[i];
            if (flight.Carry(UITimers.Delta))
                continue;

            _objectLocusNodes.RemoveAt(i);
            _pool.Return(flight.obj!);
            flight.Stop();
            _pool.Return(flight);
        }
    }
}
