namespace EducationUI;

/// <summary>Switches between the battles: the main line, and the trial that the player has chosen.</summary>
public partial class EducationNode
{
    /// <summary>The next trial.</summary>
    public BattleStageObject? nextStageObj { get; set; }

    public bool isNextTrial => nextStageObj is { chapterData.chapterMode: not ChapterMode.Normal };

    public int curStage => mainData?.chapterData?.stage ?? -1;

    public int maxStageOfCurRun => mainData?.chapterData?.maxStageOfCurRun ?? -1;

    public int maxStage => mainData?.chapterData?.maxStage ?? -1;

    public int resetCount => mainData == null ? -1 : ResetDataHandler.Instance.dataRoot.count;

    /// <param name="onComplete">Called when the battle may begin.</param>
    public void playGameStartAni(Action onComplete) => battleUINode.gameStartAni.Play(onComplete);

    /// <summary>Does nothing while a battle is running.</summary>
    public void startBattleGame(ISimpleChapterData chapterData, BattleStageObject? stageObj, RecordData? recordData)
    {
        if (battleObject.battleStatus != BattleStatus.None)
            return;

        RaiseBattleModeChange();
        battleObject.startBattle(chapterData, stageObj, recordData);
        battleUINode.startBattle(chapterData);
    }

    /// <param name="byCamera">Moves the camera to the fight.</param>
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
        nextStageObj = null; // listeners of the start still need it
    }

    public void passChapter(ISimpleChapterData chapterData, BattleResultType type)
    {
        var isWon = type == BattleResultType.Succ;
        mainData.getChapterObject(chapterData.chapterMode)?.passChapter(chapterData, 0, isWon);
        if (chapterData is TrialData { dataRoot: { trialKey: TrialKey.Mystery } root })
            mainData.passMystery(root.equipment, root.maxPassChapter, isWon);
    }

    /// <summary>The hero wears this loadout in his trial, and only there.</summary>
    public void ChooseForTrial(HeroSuitData? suit)
    {
        mainData.heroData.suitOfTrial = suit?.id ?? 0;
        if (battleObject.stageObj is { canToggleWeapon: false } running)
            DressFor(running);
        mainData.saveHero();
    }

    /// <summary>Changes into the loadout that was chosen for a trial, or back into that of the road.</summary>
    public void DressFor(BattleStageObject stage)
    {
        var hero = mainData.heroData;
        if (stage is MainStageObject)
        {
            Wear(hero.suitOfRoad);
            hero.suitOfRoad = 0;
        }
        else if (!stage.canToggleWeapon)
        {
            if (hero.suitOfRoad == 0)
                hero.suitOfRoad = hero.suitData?.id ?? 0;
            Wear(hero.suitOfTrial);
        }

        void Wear(int id) => mainData.setSuit(hero, hero.suits.GetValueOrDefault(id), force: stage is not MainStageObject);
    }

    /// <summary>Lets the player choose the hero's equipment, unless he can change it in the trial.</summary>
    /// <param name="onConfirm">Gets whether the player has chosen.</param>
    public void tryShowTrialSuitChoose(TrialData trialData, Action<bool> onConfirm, Action onBack)
    {
        var stage = battleObject.createStageObject(trialData);
        if (stage.canToggleWeapon)
            onConfirm(false);
        else
            PopupManager.Instance.ShowWindow(new TrialSuitChooseWindow(stage, () => onConfirm(true), onBack));
    }

    /// <summary>Ends the running battle for a trial, which then waits for <see cref="changeTrialBattle"/>.</summary>
    /// <returns>False if the running battle can't be left now.</returns>
    public bool changeTrialWait(ISimpleChapterData chapterData, bool hadChooseSuit = false)
    {
        if (!battleObject.changeTrialWait())
            return false;

        battleObject.revivePauseGame = false;
        battleObject.nextTrialAnimeOver = false;
        nextStageObj = battleObject.createStageObject(chapterData);
        if (hadChooseSuit)
            nextStageObj.markHadChooseSuit();
        if (battleObject.battleStatus == BattleStatus.None)
            battleObject.battleStatus = BattleStatus.TrialWait;
        else
            battleObject.forceStop();
        return true;
    }

    /// <summary>
    /// Lets the player choose the hero's equipment, and ends the running battle for a trial. Its entrance takes no taps from now on, unless he goes
    /// back or can't leave the battle.
    /// </summary>
    /// <param name="go">Called when he has left the battle. Must lead to <see cref="EnterTrial"/>.</param>
    public void LeaveForTrial<TWindow>(TrialData level, TWindow entrance, Action go) where TWindow : Window, IPopupWindow
    {
        entrance.Touchable = checkContinueBattle(); // a new run would take the place of an interrupted one
        if (entrance.Touchable)
            return;

        tryShowTrialSuitChoose(level, Leave, () => entrance.Touchable = true);

        void Leave(bool hadChooseSuit)
        {
            if (entrance is not { IsShowing: true, ProhibitAppQuit: false }) // it has closed, or is closing, with its event while he chose
            {
                Toast.Show("当前副本不开放");
                return;
            }

            if (level.dataRoot.trialKey == TrialKey.Pvp && !mainData.IsCurrentArena(level.dataRoot)) // its theme has ended while he chose
            {
                Toast.Show("当前副本不开放");
                entrance.Touchable = true;
                return;
            }

            if (!changeTrialWait(level, hadChooseSuit))
            {
                entrance.Touchable = true;
                return;
            }

            entrance.ProhibitAppQuit = true;
            go();
        }
    }

    /// <summary>Counts the player's entry, and starts a trial for which he has left the battle before; see <see cref="changeTrialWait"/>.</summary>
    public void EnterTrial(TrialData level)
    {
        mainData.enterTrial(level.dataRoot, level.id - 1);
        uiNode.inTrial.SelectedIndex = 1;
        topNode2.pvpPage.SelectedIndex = level.dataRoot.trialKey == TrialKey.Pvp ? 1 : 0;
        changeTrialBattle(level);
    }

    /// <summary>Called when the trial's opening has been shown. The trial begins as soon as the previous battle has ended.</summary>
    public void changeTrialBattle(ISimpleChapterData chapterData)
    {
        if (nextStageObj is { needRecord: true })
            mainData.recordEntry(chapterData);
        else
            (nextStageObj as TrialStageObject)?.KeepEarned();
        battleObject.nextTrialAnimeOver = true;
        if (battleObject.battleStatus == BattleStatus.TrialWait)
            battleObject.battleStatus = BattleStatus.TrialPrepare;
        RaiseBattleModeChange();
    }

    /// <summary>Returns to the trial's entrance if the player cancels the choice of equipment.</summary>
    public void cancelTrialBeforeSuitChoose()
    {
        var entrance = (battleObject.chapterData as TrialData)?.dataRoot;
        uiNode.inTrial.SelectedIndex = topNode2.pvpPage.SelectedIndex = 0;
        battleObject.stopBattle(); // its record goes with it
        startMainBattle(false);
        uiNode.eduTab = EduTab.Trial;
        if (entrance != null)
            PopupManager.Instance.ShowWindow(TrialWindow.GetTrialWindowByDataRoot(entrance));
    }
}
