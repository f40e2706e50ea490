namespace Game.Events;

/// <summary>An event of the common kind.</summary>
// TODO: events
public class HDData
{
    public bool isOpen { get; internal set; }
}
