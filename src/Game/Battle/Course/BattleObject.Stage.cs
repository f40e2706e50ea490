namespace Game.Battle;

/// <summary>The chapter and stage of the battle, and the order of trials.</summary>
public sealed partial class BattleObject
{
    /// <summary>Creates the rules of a trial, by the name in its data row.</summary>
    private static readonly Dictionary<string, Func<BattleStageObject>> StageObjects = new()
    {
        ["goldTrial"] = () => new GoldTrialStageObject(),
        ["roguelike"] = () => new RoguelikeStageObject(),
        ["bookSelect"] = () => new BookSelectStageObject(),
        ["normal"] = () => new TrialStageObject(),
        ["pvp"] = () => new PvpTrialStageObject(),
        ["clan"] = () => new ClanTrialStageObject(),
        ["hp"] = () => new HpTrialStageObject(),
        ["hd"] = () => new HDTrialStageObject(),
        ["chipTrial"] = () => new ChipTrialStageObject(),
        ["abilitySelect"] = () => new AbilityRuleStageObject(),
        ["tds"] = () => new TDSRuleStageObject(),
        ["weekHD"] = () => new WeekHDRuleStageObject(),
    };

    private static PerRun<int> started;

    private bool _stageChanged;

    /// <summary>Raised when the player's progress has changed and was saved.</summary>
    public event Action? changeStageEvent;

    /// <summary>The number of stage objects that were started and not stopped. It should never exceed 1.</summary>
    public static int stageObjCount
    {
        get => started.Value;
        private set => started.Value = value;
    }

    /// <summary>The chapter of the battle; null while none is running.</summary>
    public ISimpleChapterData? chapterData { get; set; }

    public ChapterConfig? chapterConfig { get; set; }

    public ChapterMode chapterMode { get; set; }

    public BattleStageObject stageObj { get; set; } = null!;

    /// <summary>The stage at which the main journey goes on once it can; 0 for the player's current one.</summary>
    public int targetStage { get; set; }

    /// <summary>Whether the animation that opens the next trial has ended.</summary>
    public bool nextTrialAnimeOver { get; set; }

    public int battleCount => chapterData?.battleCount ?? 0;

    public int battleIndex => battleCount;

    public bool isNormalBattle => chapterData is { chapterMode: ChapterMode.Normal };

    public bool isTrialBattle => chapterData is { chapterMode: not ChapterMode.Normal };

    public int maxStageOfCurRun => chapterData?.maxStageOfCurRun ?? 0;

    public int currentStageId => stageObj.currentStageId;

    public int currentStage => stageObj.currentStage;

    /// <summary>The stage as players count it, from 1.</summary>
    public int displayStage => stageObj.currentStage + 1;

    public int displayMaxStage => Math.Min(chapterConfig?.stageLimit ?? 0, chapterData?.maxStage ?? 0) + 1;

    public void initStage(BattleStageObject? stageObj) => this.stageObj = stageObj ?? createStageObject(chapterData!);

    /// <summary>Creates the rules of a chapter without starting them.</summary>
    public BattleStageObject createStageObject(ISimpleChapterData chapterData)
    {
        var made = chapterData switch
        {
            { chapterMode: ChapterMode.Normal } => new MainStageObject(),
            TrialData { config.trialType: var rules } when StageObjects.TryGetValue(rules, out var make) => make(),
            _ => null,
        };
        if (made == null)
        {
            Log.Error("未知的战斗模式!");
            made = new BattleStageObject();
        }

        made.mainNode = mainNode;
        made.chapterData = chapterData;
        return made;
    }

    public void startStage()
    {
        if (stageObjCount > 0)
            Log.Error($"stageObjCount start count large than stop count: {stageObjCount}");
        _stageChanged = false;
        stageObj.start();
        stageObjCount++;
        mainData.unlockSectTalent(chapterData!.maxStage);
    }

    public void stopStage()
    {
        stageObjCount--;
        stageObj.stop();
    }

    /// <summary>Saves the player's progress. Trials always begin at their start.</summary>
    /// <param name="onWaveOver">Whether the stage is won, so that the next one is saved.</param>
    public void saveStage(bool onWaveOver = true)
    {
        if (isNormalBattle)
        {
            var limit = onWaveOver ? chapterData!.con.stageLimit : stageObj.currentStage;
            chapterData!.updateParams(Math.Min(limit, stageObj.currentStage + 1), false);
            if (chapterData.maxStage > 0)
                mainData.setStageRewardRedPoint();
            mainData.saveChapterAction(chapterMode);
            mainData.unlockSectTalent(chapterData.maxStage);
        }

        changeStageEvent?.Invoke();
    }

    /// <param name="needRevive">Whether to revive the hero.</param>
    public void changeStage(int targetStage, bool needRevive = true)
    {
        ClearFoes();
        stageObj.changeStage(targetStage);
        mainNode.uiNode.stageInfoNode.ShowPlace();
        saveStage(false);
        _stageChanged = false;
        if (needRevive)
            hero.triggerReset();
    }

    /// <summary>Called when the hero has advanced while the game was closed.</summary>
    public void changeStageByOffline(int targetStage)
    {
        if (!inBattle || !isNormalBattle)
        {
            this.targetStage = targetStage;
            return;
        }

        changeStage(targetStage);
        room?.roomNode?.reloadBg(); // the new stage may have another background
        if (battleStatus != BattleStatus.Prepare)
            battleStatus = BattleStatus.WavePrepareGuide;
    }

    /// <summary>Whether the player may enter a trial now; if not, he is told why.</summary>
    public bool changeTrialWait()
    {
        if (battleStatus == BattleStatus.StopAnime)
        {
            Toast.Show("正在重新加载关卡进度，暂时无法进入试炼，稍后再试试吧～");
            return false;
        }

        if (inReset)
        {
            Toast.Show("领悟中，暂时没法参与试炼哦～");
            return false;
        }

        return true;
    }

    private void ClearFoes()
    {
        unitMgr.deleteUnitsByDirty(UnitGroup.Foe);
        unitMgr.deleteUnitsByDirty(UnitGroup.FoeBullet);
    }

    private int FindStartStage()
    {
        var stage = chapterData!.stage;
        if (needContinueByRecord)
        {
            stage = recordData!.cacheData.intValue("currentStage");
        }
        else if (targetStage > 0 && isNormalBattle)
        {
            stage = Math.Max(stage, targetStage); // a breakthrough may have led further
            targetStage = 0;
        }

        return stageObj.getCurrentStage(stage);
    }

    private void runBattleTrialWaitAction()
    {
        ClearFoes();
        if (nextTrialAnimeOver)
            battleStatus = BattleStatus.TrialPrepare;
    }

    private void runBattleTrialPrepareAction()
    {
        PopupManager.Instance.HideAllWindow();
        mainNode.uiNode.eduTab = EduTab.None;
        if (mainNode.nextStageObj is { } next)
            next.runPrepareAni(GoOn);
        else
            GoOn();

        void GoOn() => GoOnFrom(BattleStatus.TrialPrepare, BattleStatus.TrialStart);
    }

    private void runBattleTrialStartAction()
    {
        battleStatus = BattleStatus.None;
        mainNode.startNextBattle();
    }
}
