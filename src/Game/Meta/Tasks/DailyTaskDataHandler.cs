namespace Game.Meta;

/// <summary>Loads and holds the daily tasks.</summary>
public sealed class DailyTaskDataHandler : TaskDataHandler<DailyTaskDataHandler>
{
    public override string module => "dailyTask";

    public override string taskCategory => "Daily";
}
