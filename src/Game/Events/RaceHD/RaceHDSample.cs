namespace Game.Events;

/// <summary>The late player has won a race, and not yet claimed the reward for it.</summary>
public sealed class RaceHDSample : SampleShare
{
    // After the events' times are set: a new period counts the races won from 0 again.
    protected override SampleTurn Turn => SampleTurn.Last;

    public override void Grow(SamplePlayer player, EducationData hub)
    {
        if (player.IsLate)
            hub.testAddFirstNo();
    }
}
