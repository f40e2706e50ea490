namespace Game.Events.ChestHD;

// TODO: events
public partial class ChestHDTaskData
{
    public string desc { get; init; } = "";
}
