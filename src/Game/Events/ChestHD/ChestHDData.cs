namespace Game.Events.ChestHD;

// TODO: events
public class ChestHDData
{
    public bool isOpen { get; internal set; }
}
