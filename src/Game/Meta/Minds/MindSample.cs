namespace Game.Meta;

/// <summary>Sample players have the first inner arts, none of which opens a window by itself, and inner force for more.</summary>
public sealed class MindSample : SampleShare
{
    public override void Grow(SamplePlayer player, EducationData hub)
    {
        if (!hub.unlockSystemDataRoot.mindUnlockData.isUnlock)
            return;

        foreach (var mind in hub.mindDataRoot.poolList[0].list.Take(player.Between(mid: 0, late: 4)))
        {
            hub.gainMind(mind);
            hub.upgradeMind(mind, mind.id % 2 + 1);
        }

        hub.addInternalForce(player.Between(mid: 30, late: 90), Channel);
    }
}
