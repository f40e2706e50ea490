namespace Game.Events;

// TODO: events
public class ChestHDData
{
    public bool isOpen { get; internal set; }
}
