namespace EducationUI;

/// <summary>A light that flies in an arc to an element. Its user returns it to the pool in the callback.</summary>
public partial class LightGlobNode
{
    private const float delay = 14 / 30f;

    private FlightArc arc;
    private float curDelay;
    private Action? callBack;

    /// <summary>Flies from its current position.</summary>
    public void moveTo(Vector2 pos, Action? callBack)
    {
        Visible = true;
        (arc, curDelay, this.callBack) = (FlightArc.Between(Position, pos, 3, 2), 0, callBack);
        UITimers.AddFrame(update);
    }

    public override void Dispose()
    {
        UITimers.Remove(update);
        base.Dispose();
    }

    private void update()
    {
        curDelay += UITimers.Delta;
        Position = arc.At(curDelay / delay);
        if (curDelay < delay)
            return;

        UITimers.Remove(update);
        Visible = false;
        var arrived = callBack;
        callBack = null;
        arrived?.Invoke();
    }
}
