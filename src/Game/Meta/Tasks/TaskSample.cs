namespace Game.Meta;

/// <summary>Sample players are halfway through their tasks and have one or two rewards to claim.</summary>
public sealed class TaskSample : SampleShare
{
    protected override SampleTurn Turn => SampleTurn.Last;

    public override void Grow(SamplePlayer player, EducationData hub)
    {
        hub.statJSXG(new TaskParameters(player.Between(mid: 40, late: 80)));
        hub.statJBBOSS(new TaskParameters(player.Between(mid: 2, late: 12)));
        hub.statTG(new TaskParameters(player.Between(mid: 12, late: 70)));
    }
}
