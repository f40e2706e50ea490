using Game.Data;

namespace Game.Meta.Tasks;

/// <summary>The tasks of the week.</summary>
public sealed class WeekTaskDataHandler : TaskDataHandler<WeekTaskDataHandler>
{
    public override string module => "weekTask";

    public override string taskCategory => "Week";
}
