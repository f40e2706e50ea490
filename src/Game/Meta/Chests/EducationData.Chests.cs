namespace Game.State;

/// <summary>Opens the player's chests, and adapts their odds to his highest stage.</summary>
partial class EducationData
{
    public ChestConfigRoot chestConfigRoot => ChestDataHandler.Instance.configRoot;

    public ChestDataRoot chestDataRoot => ChestDataHandler.Instance.dataRoot;

    private ChestOpener Opener =>
        new(EquipmentDataHandler.Instance.configRoot.configList, chapterData?.maxStage ?? 0, chestDataRoot.equipChipWeightList)
        {
            PoolsOf = static chest => chest.poolList,
            RandomSticker = (quality, isGold) => stickerDataRoot?.getRandomSticker(quality, isGold)?.id,
            ResetReward = () => getResetReward(resetCount + 1, chapterData?.maxStageOfCurRun ?? 0),
        };

    /// <summary>Draws the content of one chest. Doesn't give it to the player or count the chest.</summary>
    public SimpleRewardListConfig getRewardByChest(ChestConfig chestConfig) => Opener.Open(chestConfig);

    public void stateChestDraw(int id, int count = 1)
    {
        chestDataRoot.statChestDraw(id, count);
        saveChest();
    }

    public void saveChest() => addCacheData("chest");

    private void startChest()
    {
        Scope.Listen(chapterData, it => it.maxStageChangeEvent += chestOnMaxStageChange);
        chestOnMaxStageChange();
    }

    private void chestOnMaxStageChange()
    {
        foreach (var chest in chestConfigRoot.configWithConvertStage)
            chest.updateByStage(chapterData?.maxStage ?? 0);
    }

    private void OpenChests(SimpleRewardConfig chests, SimpleRewardListConfig found)
    {
        if (chestConfigRoot.getConfig(chests.rewardId) is not { } chest)
            return;

        for (var left = Math.Ceiling(chests.count); left > 0; left--)
            found.add(getRewardByChest(chest));
        stateChestDraw(chest.id, (int)Math.Round(chests.count));
        addCurrentPackDelay(0.05f); // the server learns the result at once, so that a restart cannot draw again
    }
}
