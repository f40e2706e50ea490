namespace Game.Events;

/// <summary>
/// Sample players know today's opening times as a new server would tell them, so that previews and tests need no server.
/// </summary>
public sealed class OpenSample : SampleShare
{
    protected override SampleTurn Turn => SampleTurn.Last;

    /// <summary>Tells the hub today's opening times, and the next period of what has begun anew since the last time.</summary>
    public static void TurnCalendar(EducationData hub)
    {
        var (now, zone) = (Time.Clock.GetUtcNow(), Time.Clock.LocalTimeZone);
        hub.openGetSuccByRequest(hub.openDataRoot.dataList.ToDictionary(
            window => window.id,
            window =>
            {
                var schedule = window.config.Schedule;
                return schedule.Describe(now, zone, schedule.Turn(now, zone, new(window.model?.Period ?? 0, window.beginTime, window.endTime)));
            }));
    }

    public override void Grow(SamplePlayer player, EducationData hub)
    {
        TurnCalendar(hub);

        // Neither the list of events nor the banner for a visit comes up by itself.
        hub.SparesEventList = true;
        hub.statHDTask(TaskParameters.GetPs(null, TaskType.MRDL));
    }
}
