namespace Game.Events;

/// <summary>Sample players have seen the bounty's offer, but not bought it.</summary>
public sealed class BountySample : SampleShare
{
    public override void Grow(SamplePlayer player, EducationData hub)
    {
        hub.bountyDataRoot.updatePopWindow(int.MaxValue);
        hub.saveBounty();
    }
}
