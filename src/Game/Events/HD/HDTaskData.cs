namespace Game.Events.HD;

// TODO: events
public partial class HDTaskData
{
    public string desc { get; init; } = "";
}
