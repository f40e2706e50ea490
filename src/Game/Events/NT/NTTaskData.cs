namespace Game.Events;

// TODO: events
public partial class NTTaskData
{
    public string desc { get; init; } = "";
}
