namespace Game.Events.BWHD;

// TODO: events
public partial class BWHDTaskData
{
    public string desc { get; init; } = "";
}
