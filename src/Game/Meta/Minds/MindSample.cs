namespace Game.Meta;

/// <summary>The late player has the first inner arts. None of these opens a window by itself.</summary>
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
