/*
 * Keeps one pool for icons, flights and rising amounts, and moves the flights in a single frame
 * timer. A caller takes an icon from CreateObjectNode and passes it to CreateObjectLocusNode,
 * which lists the flight; LocusUpdate then carries it until its curve ends and returns both nodes
 * to the pool. Amounts are not listed: each goes back through its own callback.
 */
namespace CommonUI;

/// <summary>The layer on which rewards fly along drawn curves to their counters, and on which amounts rise.</summary>
public partial class LocusAnimationNode
{
    private const int Curves = 10;

    private readonly ObjectPool _pool = new();
    private readonly List<ObjectLocusNode> _objectLocusNodes = [];
    private int LocusIndex;

    /// <summary>
    /// Null if the pool yields no such node. With pivotAsAnchor, startPos is the middle of the
    /// icon, otherwise its top left corner.
    /// </summary>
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

    /// <param name="random">Chooses a random curve; otherwise they are used in turn.</param>
    public ObjectLocusNode? CreateObjectLocusNode(ObjectNode objectNode, Vector2 startPos, Vector2 endPos, bool random, string? locusName)
    {
        // The icon needs a parent by the next update, because Carry places it in its parent's
        // space. From here on the layer returns it to the pool.
        if (_pool.Get(ObjectLocusNode.URL) is not ObjectLocusNode flight)
            return null;

        locusAnimationNode.AddChild(flight);
        // In turn, the curves run 1, 2, up to 9, then 0. A random choice leaves LocusIndex as it
        // was.
        var curve = random ? 1 + IntConvert.toCCRandomIndex(Curves - 1) : LocusIndex = (LocusIndex + 1) % Curves;
        flight.obj = objectNode;
        flight.Reload(startPos, endPos, $"locus{curve}", locusName);
        _objectLocusNodes.Add(flight);
        return flight;
    }

    /// <param name="index">Amounts that start together appear one after the other.</param>
    public void CreateIncomeCountNode(ObjectKeyCount product, int index, Vector2 startPos, bool isAdd = true, float scale = 1)
    {
        if (_pool.Get(IncomeCountNode.URL) is not IncomeCountNode counter)
            return;

        oreAnimationNode.AddChild(counter);
        (counter.Position, counter.isAdd) = (startPos, isAdd);
        counter.Reload(product, index, scale).Call(() => _pool.Return(counter));
    }

    /// <summary>Shows a burst below what was collected.</summary>
    public void CreateEffectPoolNode(Vector2 startPos, Vector2 size, float scale = 1) =>
        UIEffect.Play("eft_ui_206", oreEffectNode, startPos + new Vector2(0, size.Y / 2), 2 * scale);

    public override void Dispose()
    {
        // The timer goes first, so that no update runs on a cleared pool.
        UITimers.Remove(LocusUpdate);
        _pool.Clear();
        base.Dispose();
    }

    protected override void OnCreated() => UITimers.AddFrame(LocusUpdate);

    private void LocusUpdate()
    {
        // Backwards, because RemoveAt shifts only the flights that have already been visited.
        for (var i = _objectLocusNodes.Count - 1; i >= 0; i--)
        {
            var flight = _objectLocusNodes[i];
            if (flight.Carry(UITimers.Delta))
                continue;

            _objectLocusNodes.RemoveAt(i);
            // Must come before Stop, which sets obj to null.
            _pool.Return(flight.obj!);
            flight.Stop();
            _pool.Return(flight);
        }
    }
}
