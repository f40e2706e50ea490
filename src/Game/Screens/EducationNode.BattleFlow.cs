using Engine.Drawing;
using Engine.Scenes;
using Game.Battle.Stages;
using Game.Data.Chapters;
using Game.Meta.Chapters;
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

    public void startMainBattle(bool byCamera = true) { }

    public void startNextBattle() { }

    /// <param name="type">1 when the chapter was won.</param>
    public void passChapter(ISimpleChapterData chapterData, int type) { }

    /// <returns>False when the running battle can't be left now.</returns>
    public bool changeTrialWait(ISimpleChapterData chapterData, bool hadChooseSuit = false) => battleObject.changeTrialWait();

    public void changeTrialBattle(ISimpleChapterData chapterData) { }

    public void checkPopRateWindow() { }
}
