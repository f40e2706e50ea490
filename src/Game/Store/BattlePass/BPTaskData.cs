namespace Game.Store;

// TODO: passes
public partial class BPTaskData
{
    public string name { get; init; } = "";

    public string desc { get; init; } = "";
}
