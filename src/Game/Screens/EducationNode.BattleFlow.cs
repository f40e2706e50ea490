using Engine.Drawing;
using Engine.Scenes;
using Game.Battle;
using Game.Battle.Stages;
using Game.Data.Chapters;
using Game.Meta.Chapters;
using Game.Meta.Records;
using Game.Screens;

namespace EducationUI;

/// <summary>Which battle runs: the main line, or the trial that the player chose.</summary>
// TODO: main screen - changing between battles, going on with one that was interrupted
public partial class EducationNode
{
    /// <summary>The trial that comes next.</summary>
    public BattleStageObject? nextStageObj { get; set; }

    public bool isNextTrial => nextStageObj is { chapterData.chapterMode: not ChapterMode.Normal };

    public int curStage => mainData?.chapterData?.stage ?? -1;

    public int maxStageOfCurRun => mainData?.chapterData?.maxStageOfCurRun ?? -1;

    public PowerSavingObject powerSavingObject { get; } = new();

    public Camera? camera => BattleCameraRig.Current?.Camera;

    /// <summary>Keeps the view of the battle within the room.</summary>
    public CameraConfiner? cmConfiner => BattleCameraRig.Current?.BattleCamera.Get<CameraConfiner>();

    /// <summary>Whom the camera follows.</summary>
    public Transform? Follow
    {
        get => BattleCameraRig.Current?.Follow;
        set
        {
            if (BattleCameraRig.Current is { } rig)
                rig.Follow = value;
        }
    }

    /// <param name="onComplete">The battle may begin.</param>
    public void playGameStartAni(Action onComplete) => onComplete();

    /// <summary>The player turned back before he chose what to wear.</summary>
    public void cancelTrialBeforeSuitChoose() { }

    /// <summary>Nothing happens while a battle runs.</summary>
    public void startBattleGame(ISimpleChapterData chapterData, BattleStageObject? stageObj, RecordData? recordData)
    {
        if (battleObject.battleStatus != BattleStatus.None)
            return;

        RaiseBattleModeChange();
        battleObject.startBattle(chapterData, stageObj, recordData);
        battleUINode.startBattle(chapterData);
    }

    /// <param name="byCamera">The view goes to the fight.</param>
    public void startMainBattle(bool byCamera = true)
    {
        if (byCamera && BattleCameraRig.Current is { } rig)
            rig.Page = 1;
        startBattleGame(mainData.chapterData!, null, null);
    }

    public void startNextBattle()
    {
        if (nextStageObj is not { } next)
        {
            startMainBattle(false);
            return;
        }

        startBattleGame(next.chapterData, next, null);
        nextStageObj = null; // whoever heard of the change still saw what comes
    }

    /// <param name="type">1 when the chapter was won.</param>
    public void passChapter(ISimpleChapterData chapterData, int type) { }

    /// <returns>False when the running battle can't be left now.</returns>
    public bool changeTrialWait(ISimpleChapterData chapterData, bool hadChooseSuit = false) => battleObject.changeTrialWait();

    public void changeTrialBattle(ISimpleChapterData chapterData) { }

    public void checkPopRateWindow() { }
}
