namespace CommonUI;

/// <summary>A tag on a waiting reward that jumps at a steady pace.</summary>
public partial class CanClaimLabel
{
    private float curDelay;

    /// <summary>Seconds from one jump to the next.</summary>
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
