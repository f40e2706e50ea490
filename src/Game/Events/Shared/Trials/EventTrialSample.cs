namespace Game.Events;

/// <summary>Sample players let the hero fight by himself in the trials of events, as they do everywhere.</summary>
public sealed class EventTrialSample : SampleShare
{
    public override void Grow(SamplePlayer player, EducationData hub)
    {
        foreach (var data in hub.LiveEvents.All.Select(static entry => entry.Data).OfType<IEventTrial>())
            hub.setNeedAutoAttack(data.trial, true);
    }
}
