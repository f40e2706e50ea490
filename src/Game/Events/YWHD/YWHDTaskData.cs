namespace Game.Events;

// TODO: events
public partial class YWHDTaskData
{
    public string desc { get; init; } = "";
}
