namespace CommonUI;

/// <summary>A red dot or another mark on a button. It pulses while it is lit.</summary>
public sealed partial class Badge
{
    protected override void OnCreated()
    {
        badge.Changed.Add(pulseWhileLit);
        AddedToRoot.Add(pulseWhileLit);
        RemovedFromRoot.Add(pulseWhileLit);
    }

    private void pulseWhileLit()
    {
        var isLit = OnRoot && badge.SelectedIndex > 0;
        if (isLit && !pulse.Playing)
            pulse.Play(times: -1);
        else if (!isLit)
            pulse.Stop();
    }
}
