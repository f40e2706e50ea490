namespace Game.State;

/// <summary>Picking prizes off the tree.</summary>
partial class EducationData
{
    public TreeHDDataRoot? treeHDDataRoot => TreeHDDataHandler.Instance.dataRoot;

    public TreeHDData? treeHDData1 => treeHDDataRoot?.getData(1);

    public void saveTreeHD() => addCacheData(EduModule.TreeHD);

    public void addTreeHDCount(TreeHDData tree, int count) => AddPoints(tree, count);

    /// <inheritdoc cref="TakePoints"/>
    public void removeTreeHDCount(TreeHDData tree, int count) => TakePoints(tree, count);

    /// <returns>The rewards given; null when the place can't be picked.</returns>
    public SimpleRewardListConfig? claimTreeHDReward(TreeHDData tree, TreeHDSlotData slot)
    {
        if (tree.claim(this, slot) is not { } picked)
            return null;

        var given = GiveOfEvent(tree, picked, RewardChannel.TreeHD);
        removeTreeHDCount(tree, slot.config.cost);
        return given;
    }

    /// <returns>The rewards given; null when the stage is locked or claimed.</returns>
    public SimpleRewardListConfig? claimTreeHDStageReward(TreeHDData tree, TreeHDStageData stage) =>
        tree.claimStage(stage) is { } reward ? GiveOfEvent(tree, reward, RewardChannel.TreeHD) : null;

    /// <summary>Replaces the prizes that are not yet picked, for points.</summary>
    public void refreshTreeHDReward(TreeHDData tree)
    {
        var cost = tree.refreshData.getCost(); // read before the refresh, which raises it
        tree.refreshReward(this, force: true);
        removeTreeHDCount(tree, cost);
    }

    private void startTreeHD()
    {
        if (treeHDData1 is { } tree)
            FillTree(tree);
        Scope.Listen(this, it => it.EventRenewed += data =>
        {
            if (data is TreeHDData renewed)
                FillTree(renewed);
        });
    }

    private void FillTree(TreeHDData tree) => SaveIf(tree.unlockReward(this), saveTreeHD);
}
