namespace Game.Events;

/// <summary>
/// Sample players know today's opening times as a new server would tell them, so that previews and tests need no server.
/// </summary>
public sealed class OpenSample : SampleShare
{
    protected override SampleTurn Turn => SampleTurn.Last;

    public override void Grow(SamplePlayer player, EducationData hub)
    {
        var (now, zone) = (Time.Clock.GetUtcNow(), Time.Clock.LocalTimeZone);
        hub.openGetSuccByRequest(hub.openDataRoot.dataList.ToDictionary(
            window => window.id,
            window => window.config.Schedule.Describe(now, zone, window.config.Schedule.Turn(now, zone, default))));

        // Neither the list of events nor the banner for a visit comes up by itself.
        hub.SparesEventList = true;
        hub.statHDTask(TaskParameters.GetPs(null, TaskType.MRDL));
    }
}
