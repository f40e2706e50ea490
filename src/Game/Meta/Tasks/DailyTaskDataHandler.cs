namespace Game.Meta;

/// <summary>The tasks of the day.</summary>
public sealed class DailyTaskDataHandler : TaskDataHandler<DailyTaskDataHandler>
{
    public override string module => "dailyTask";

    public override string taskCategory => "Daily";
}
