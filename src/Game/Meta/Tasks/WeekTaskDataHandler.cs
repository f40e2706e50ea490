namespace Game.Meta;

/// <summary>Loads and holds the weekly tasks.</summary>
public sealed class WeekTaskDataHandler : TaskDataHandler<WeekTaskDataHandler>
{
    public override string module => "weekTask";

    public override string taskCategory => "Week";
}
