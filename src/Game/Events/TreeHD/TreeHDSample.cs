namespace Game.Events;

/// <summary>Sample players have picked the lowest branches, and can pay for one prize more.</summary>
public sealed class TreeHDSample : SampleShare
{
    public override void Grow(SamplePlayer player, EducationData hub)
    {
        if (hub.treeHDData1 is not { } tree)
            return;

        hub.addTreeHDCount(tree, player.Between(mid: 150, late: 290));
        for (var left = player.Between(mid: 2, late: 5); left > 0; left--)
            hub.claimTreeHDReward(tree, tree.slotList.Find(static slot => slot.status == TreeHDSlotDataStatus.Unlock)!);
    }
}
