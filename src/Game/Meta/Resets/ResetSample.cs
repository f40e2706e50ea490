namespace Game.Meta;

/// <summary>Sample players have begun anew a few times; the late one often enough for all that this opens.</summary>
public sealed class ResetSample : SampleShare
{
    protected override SampleTurn Turn => SampleTurn.Progress;

    public override void Grow(SamplePlayer player, EducationData hub)
    {
        while (hub.resetCount < player.Between(2, 8))
            hub.onResetEnd();
    }
}
