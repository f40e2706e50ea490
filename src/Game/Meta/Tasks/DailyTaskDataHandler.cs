using Game.Data;

namespace Game.Meta.Tasks;

/// <summary>The tasks of the day.</summary>
public sealed class DailyTaskDataHandler : TaskDataHandler<DailyTaskDataHandler>
{
    public override string module => "dailyTask";

    public override string taskCategory => "Daily";
}
