namespace Game.Events;

/// <summary>
/// An event that starts anew with every run and has no period rule of its own. <see cref="EducationData"/> renews it.
/// </summary>
public interface IRenewedEvent : IHDData
{
    /// <summary>Must be loaded and saved with the event's other fields.</summary>
    EventRun Run { get; }

    int IHDData.RunPeriod => Run.Period;

    /// <summary>The resources that the player loses when a new run begins.</summary>
    IEnumerable<int> Tickets => [];

    /// <summary>Called when the next run begins, while the old run's data is still there, to settle a score.</summary>
    void Settle(EducationData hub) { }

    /// <summary>Resets the event to what a new player has. Every <see cref="UnitSimpleData{C}"/> can do that.</summary>
    void StartFresh();
}

/// <summary>The run to which an event's saved data belongs.</summary>
/// <param name="key">The key in the save.</param>
public sealed class EventRun(string key = "run")
{
    /// <summary>The period of the event's time window; 0 before the event's first run.</summary>
    public int Period { get; internal set; }

    public void Load(Dictionary<string, object?>? saved) => Period = saved.intValue(key);

    public void Save(Dictionary<string, object?> cacheData) => cacheData.setInt(key, Period);
}
