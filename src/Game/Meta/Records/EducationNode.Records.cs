namespace EducationUI;

/// <summary>A run that the program's end has interrupted.</summary>
public partial class EducationNode
{
    /// <summary>Offers to go on with it.</summary>
    /// <returns>Whether there is one.</returns>
    public bool checkContinueBattle()
    {
        if (mainData.recordDataRoot.dataList.LastOrDefault(static record => record.status == RecordStatus.Battle) is not { } record
            || mainData.getChapterObject(record.chapterMode) is not { } mode)
            return false;

        if (mode.dataRoot.getChapterData(record.chapterId) is not { } chapter)
        {
            mainData.removeRecordData(record.id);
            return false;
        }

        PopupManager.Instance.ShowWindow(new SimpleAlertWindow(
            LocalizedUtils.StringForKey("提示"),
            LocalizedUtils.Format("{0}的挑战还未完成，是否要继续上次未完成的战斗？", chapter.con.localizedName),
            () => GoOnWith(chapter, record),
            () => GiveUp(chapter, record)));
        return true;
    }

    /// <summary>Who gives up a duel gets the honour of his rank all the same.</summary>
    private void GiveUp(ISimpleChapterData chapter, RecordData record)
    {
        mainData.removeRecordData(record.id);
        if (chapter is not TrialData { dataRoot: { trialKey: "pvp" } duels })
            return;

        var honor = duels.getHonorCountByPvpChapterIndex(duels.pvpChapterIndex);
        mainData.claimReward([new SimpleRewardConfig(SimpleRewardType.Resource, Resource.Honor, honor)], duels.channel);
    }

    private void GoOnWith(ISimpleChapterData chapter, RecordData record)
    {
        battleObject.stopBattle();
        // TODO: mystery trials - a hidden one goes on at its chapter, with the rewards for its equipment
        if (chapter is TrialData { chapterMode: ChapterMode.Trial22, dataRoot: var mystery })
            (mystery.weaponType, mystery.equipment, mystery.isClanMemMystery) = (record.weaponType, record.equipment, true);
        startBattleGame(chapter, battleObject.createStageObject(chapter), record);
        RaiseBattleModeChange();
    }
}
