namespace Game.Events;

/// <summary>An event that starts fresh with every run and has no period rule of its own. The hub renews it.</summary>
public interface IRenewedEvent : IHDData
{
    /// <summary>Load and save it with the event's other fields.</summary>
    EventRun Run { get; }

    /// <summary>Resources that are worth nothing in the next run.</summary>
    IEnumerable<int> Tickets => [];

    /// <summary>While the old run's data is still there: settle a score, mail what a bought track owes.</summary>
    void Settle(EducationData hub) { }

    /// <summary>Becomes what a new player has. Every <see cref="UnitSimpleData{C}"/> can do that.</summary>
    void StartFresh();
}

/// <summary>The run to which an event's saved data belongs.</summary>
/// <param name="key">In the save.</param>
public sealed class EventRun(string key = "run")
{
    /// <summary>The period of the event's window; 0 while the data has met no run.</summary>
    public int Period { get; internal set; }

    public void Load(Dictionary<string, object?>? saved) => Period = saved.intValue(key);

    public void Save(Dictionary<string, object?> cacheData) => cacheData.setInt(key, Period);
}
