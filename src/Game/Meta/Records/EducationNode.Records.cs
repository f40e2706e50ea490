namespace EducationUI;

/// <summary>Continues a run that was interrupted by closing the game.</summary>
public partial class EducationNode
{
    /// <summary>
    /// Asks the player whether to continue the interrupted run. If he closes the question, it comes again at the next start, and before another
    /// trial.
    /// </summary>
    /// <returns>Whether there is such a run.</returns>
    public bool checkContinueBattle()
    {
        if (mainData.recordDataRoot.dataList.LastOrDefault(static record => record.status != RecordStatus.Prepare) is not { } record)
            return false;

        if (mainData.getChapterObject(record.chapterMode)?.dataRoot.getChapterData(record.chapterId) is not { } chapter)
        {
            mainData.removeRecordData(record.id);
            return false;
        }

        var isDuel = chapter is TrialData { dataRoot.trialKey: TrialKey.Pvp };
        PopupManager.Instance.ShowWindow(new SimpleAlertWindow(
            LocalizedUtils.StringForKey("提示"),
            LocalizedUtils.Format(
                isDuel ? "{0}的挑战还未完成，是否要继续上次未完成的战斗？取消就是不打了：段位的荣誉照给，打到的分不算，入场次数也不退。"
                : "{0}的挑战还未完成，是否要继续上次未完成的战斗？取消就是不打了：打到的不算，入场次数也不退。",
                chapter.con.localizedName),
            SimpleAlertWindowType.ThreeBtn,
            () => GoOnWith(chapter, record),
            () => GiveUp(chapter, record)));
        return true;
    }

    /// <summary>Ends the run. For a duel, the player still gets the honour of his rank.</summary>
    private void GiveUp(ISimpleChapterData chapter, RecordData record)
    {
        if (mainData.GiveUpRecord(record) is { } honor)
        {
            PopupManager.Instance.ShowWindow(new RewardWindow(honor)
            {
                title2 = LocalizedUtils.Format("{0}不打了，段位的荣誉照给：", chapter.con.localizedName),
            });
        }
    }

    private void GoOnWith(ISimpleChapterData chapter, RecordData record)
    {
        battleObject.stopBattle();
        if (chapter is TrialData { dataRoot: { trialKey: TrialKey.Mystery } mystery })
            RestoreMystery(mystery, record);
        uiNode.eduTab = EduTab.None;
        uiNode.inTrial.SelectedIndex = 1; // otherwise the player could start another trial from here
        topNode2.pvpPage.SelectedIndex = chapter is TrialData { dataRoot.trialKey: TrialKey.Pvp } ? 1 : 0;
        var stage = battleObject.createStageObject(chapter);
        if (record.status == RecordStatus.Entered)
            stage.markHadChooseSuit(); // he chose before he paid
        startBattleGame(chapter, stage, record.status == RecordStatus.Entered ? null : record);
        PopupManager.Instance.HideAllWindow(); // the question may lie over a trial's entrance; not earlier, or the next one in the queue would open
        RaiseBattleModeChange();
    }

    /// <summary>Restores the equipment that the trial is for, even if its time has run out meanwhile.</summary>
    private void RestoreMystery(TrialDataRoot root, RecordData record)
    {
        if (record.chapterMode == ChapterMode.Trial22)
        {
            (root.weaponType, root.equipment) = (record.weaponType, record.equipment);
            (root.isClanMemMystery, root.clanMemMysteryData) = (true, null);
            mainData.ResumeMystery(mainData.trial22Obj, record.equipment);
        }
        else
        {
            root.mysteryData ??= mainData.mysteryDataRoot.dataList.Find(one => one.trial == root.config.module);
        }

        mainData.AimAtMystery(root);
    }
}
