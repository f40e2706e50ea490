namespace CommonUI;

/// <summary>A label on a reward that can be claimed. It jumps in regular intervals.</summary>
public partial class CanClaimLabel
{
    private float curDelay;

    /// <summary>Seconds between two jumps.</summary>
    public float delay { get; set; } = 2;

    protected override void OnCreated()
    {
        curDelay = delay / 2;
        Scope.EveryFrame(update);
    }

    private void update(float dt)
    {
        curDelay += dt;
        if (curDelay < delay)
            return;

        curDelay = 0;
        ani.Play();
    }
}
