namespace Game.Events.TreeHD;

// TODO: events
public partial class TreeHDTaskData
{
    public string desc { get; init; } = "";
}
