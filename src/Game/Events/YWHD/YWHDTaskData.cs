namespace Game.Events.YWHD;

// TODO: events
public partial class YWHDTaskData
{
    public string desc { get; init; } = "";
}
