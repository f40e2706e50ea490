namespace Game.Screens;

/// <summary>The health bar over a unit's head. Lost health stays visible in a pale colour for a moment, and then shrinks.</summary>
public abstract class HeadHealthBar : ProgressBar
{
    private const float PaleFor = 0.3f;
    private const float DrainsPerSecond = 1.5f;

    private UIObject pale = null!;
    private float paleShare;
    private float lastShare;
    private float waited;

    protected override void OnCreated()
    {
        pale = GetChild("lostBar")!;
        AddedToRoot.Add(Start);
        RemovedFromRoot.Add(Stop);
    }

    public override void Dispose()
    {
        Stop();
        base.Dispose();
    }

    private void Start()
    {
        (paleShare, pale.Visible) = (0, false); // bars are reused: this one may show another unit's loss
        UITimers.AddFrame(Drain);
    }

    private void Stop() => UITimers.Remove(Drain);

    private void Drain()
    {
        var share = (float)Share;
        waited = share < lastShare ? 0 : waited + UITimers.Delta;
        lastShare = share;
        paleShare = Math.Max(share, waited < PaleFor ? paleShare : paleShare - DrainsPerSecond * UITimers.Delta);
        pale.Visible = paleShare > share;
        if (pale.Visible)
            pale.Width = paleShare * (Width - 2 * pale.Left);
    }
}
