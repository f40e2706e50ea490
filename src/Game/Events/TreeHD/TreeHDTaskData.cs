namespace Game.Events;

// TODO: events
public partial class TreeHDTaskData
{
    public string desc { get; init; } = "";
}
