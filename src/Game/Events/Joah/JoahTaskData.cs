namespace Game.Events;

// TODO: events
public partial class JoahTaskData
{
    public string name { get; init; } = "";

    public string desc { get; init; } = "";
}
