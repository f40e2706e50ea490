using Game.Battle;
using Game.Core;
using Game.Data.Chapters;
using Game.Meta.Records;
using Game.UI;
using Game.UI.Common;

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
            () => mainData.removeRecordData(record.id))); // TODO: trials - who gives up a duel gets his honour all the same
        return true;
    }

    // TODO: trials - the mystery trial is about what it was about
    private void GoOnWith(ISimpleChapterData chapter, RecordData record)
    {
        battleObject.stopBattle();
        startBattleGame(chapter, battleObject.createStageObject(chapter), record);
        RaiseBattleModeChange();
    }
}
