namespace Game.Meta;

/// <summary>Sample players have trained about as much as their stage requires, and have the Focus from that.</summary>
public sealed class TrainingSample : SampleShare
{
    protected override SampleTurn Turn => SampleTurn.Funds;

    public override void Grow(SamplePlayer player, EducationData hub)
    {
        foreach (var training in hub.trainingDataRoot.dataList)
        {
            while (training.level < player.Between(mid: 70, late: 240) && !training.isMaxLevel)
            {
                hub.addGold(hub.getTrainCost(training), Channel);
                if (!hub.upgradeTraining(training))
                    break;
            }
        }
    }
}
