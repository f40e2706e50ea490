namespace Game.Meta;

/// <summary>The late sample player has the first inner arts, none of which opens a window by itself.</summary>
public sealed class MindSample : SampleShare
{
    public override void Grow(SamplePlayer player, EducationData hub)
    {
        if (!player.IsLate)
            return;

        foreach (var mind in hub.mindDataRoot.poolList[0].list.Take(4))
        {
            hub.gainMind(mind);
            hub.upgradeMind(mind, mind.id % 2 + 1);
        }
    }
}
