namespace Game.Meta;

/// <summary>The tasks of the week.</summary>
public sealed class WeekTaskDataHandler : TaskDataHandler<WeekTaskDataHandler>
{
    public override string module => "weekTask";

    public override string taskCategory => "Week";
}
