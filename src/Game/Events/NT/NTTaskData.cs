namespace Game.Events.NT;

// TODO: events
public partial class NTTaskData
{
    public string desc { get; init; } = "";
}
