namespace Game.Battle;

/// <summary>The rules of most trials: all stages in a row, with or without a time limit, and a reward at the end.</summary>
public partial class TrialStageObject : BattleStageObject
{
    /// <summary>From this number of visits on, the introduction has other texts.</summary>
    private const int FirstVisits = 2;

    /// <summary>How much of a run that can't go on after a restart is lost with the program.</summary>
    private const float SecondsToLose = 1;

    /// <summary>Modes of trials whose banner names the boss and the time limit.</summary>
    protected static readonly List<ChapterMode> LimitStageTitle = [ChapterMode.Trial2, ChapterMode.Trial3, ChapterMode.Trial4, ChapterMode.Trial11, ChapterMode.Trial12, ChapterMode.Trial13, ChapterMode.Trial23];

    private float sinceKept;

    public TrialData trialData => (TrialData)base.chapterData;

    /// <summary>Energy that the run has cost.</summary>
    public int energy { get; protected set; }

    /// <summary>How many times the player has paid for the run, and gets its reward.</summary>
    public int rewardTime { get; protected set; } = 1;

    public int StageCount => trialData.config.stage.Count;

    public override bool needEquipmentRandom => true;

    public override bool needRecord => true;

    /// <summary>
    /// The place of a trial depends on its level, not on the stage. Only in the long run of an event does it change on the way.
    /// </summary>
    public override bool BeginsNewPlace => trialData.chapterMode == ChapterMode.Trial200 && base.BeginsNewPlace;

    public override bool canToggleWeapon => trialData.config.canToggleWeapon;

    public override bool needTrialChooseWindow => base.needTrialChooseWindow && trialData.dataRoot.config.forceWeaponType == -1;

    public override bool canTimeOutRevive => false;

    public override bool canRevive => currentReviveCount < reviveCount;

    public override ReviveType reviveType =>
        currentReviveCount > 0 || mainData.reviveData.remainAdReviveCount <= 0 ? ReviveType.Gem : ReviveType.Ads;

    public override double normalReviveGemCost => mainData.reviveData.getReviveCostReviveCount(currentReviveCount, reviveType);

    public override void start()
    {
        base.start();
        startUI();
        startResource();
    }

    public override void stop()
    {
        stopUI();
        base.stop();
    }

    public virtual void startUI()
    {
        mainNode.topNode2?.resourceNode1.reload(mainNode, Resource.Gold);
        startChapterTimeLimit();
    }

    public virtual void stopUI() => stopChapterTimeLimit();

    public virtual void updateProgressUI()
    {
        var hud = mainNode.battleUINode;
        hud.modePage.SelectedPage = isTimeLimitStage ? "trial" : "hide";
        hud.bossHealthNode.trialTitleLabel.Text = LocalizedUtils.Format("{0} 第{1}层", trialData.config.localizedName, trialData.id);
    }

    public override void runChangeStageAction()
    {
        var level = trialData.config;
        difficulty = level.getDifficultyConfig(level.id);
        bg = level.getBgConfig(level.id) ?? ChapterBgConfig.DefaultBg;
        reloadHealth();
        reloadFoeExp();
    }

    public override void runStay()
    {
        base.runStay();
        updateProgressUI();
    }

    public override void update(float dt)
    {
        base.update(dt);
        sinceKept += dt;
        if (sinceKept < SecondsToLose)
            return;

        sinceKept = 0;
        KeepEarned();
    }

    public override void updateStay(float dt)
    {
        base.updateStay(dt);
        updateChapterTimeLimit(dt);
    }

    /// <summary>The address of a picture of this week's opponent, for trials whose own picture doesn't show him.</summary>
    protected virtual string GuestPicture => "";

    public override void updateStayOver(float dt)
    {
        base.updateStayOver(dt);
        updateChapterTimeLimit(dt);
    }

    public override bool runWaveOver()
    {
        if (!reachMaxStage)
            return false;

        stopBattle();
        return true;
    }

    public override void runPrepareAni(Action callback)
    {
        var root = trialData.dataRoot.config;
        if (root.aniType == 1)
        {
            var (title, desc, book) = getTrialIntroduceWindowTitleAndDescAndBookDesc();
            PopupManager.Instance.ShowWindow(new TrialIntroduceWindow(trialData.dataRoot.Picture, title, desc, book, callback, GuestPicture));
        }
        else
        {
            mainNode.battleUINode.playBattleFailAni(LocalizedUtils.StringForKey(trialData.config.desc), callback);
        }
    }

    /// <summary>The texts that introduce the trial. On later visits, several texts take turns.</summary>
    public virtual (string Title, string Desc, string BookDesc) getTrialIntroduceWindowTitleAndDescAndBookDesc()
    {
        var root = trialData.dataRoot.config;
        var visits = trialData.dataRoot.enterCount;
        return visits < FirstVisits
            ? (trialData.config.localizedName, LocalizedUtils.StringForKey(root.firstEnterDesc), LocalizedUtils.StringForKey(root.firstBookName))
            : (trialData.config.localizedName, Turn(root.enterDescList), Turn(root.bookNameList));

        string Turn(List<string> texts) => texts.Count == 0 ? "" : LocalizedUtils.StringForKey(texts[visits % texts.Count]);
    }

    public override void runWaveStartAni(bool stageChange, Action? resetTriggerCallback, Action callBack)
    {
        resetTriggerCallback?.Invoke();
        var banner = mainNode.uiNode.stageInfoNode;
        if (stageChange)
        {
            AnnounceStage(isNext: true, callBack);
        }
        else if (LimitStageTitle.Contains(trialData.chapterMode))
        {
            var boss = LocalizedUtils.StringForKey(trialData.config.waveConfig?.name);
            banner.playStartAction(
                LocalizedUtils.Format("在{0:0}秒内击败{1}", waveConfig?.timeLimit ?? 0, boss), callBack, false, isTimeLimitStage, 110);
        }
        else
        {
            banner.playStartAction(LocalizedUtils.Format("第{0}关", displayStage), callBack, false, isTimeLimitStage, 255);
        }
    }

    public override void loadByRecord(RecordData recordData)
    {
        base.loadByRecord(recordData);
        if (!needRecord)
            return;

        var saved = recordData.cacheData;
        curChapterDelay = saved.floatValue("curChapterDelay");
        doubleReward = saved.boolValue("doubleReward");
        threeReward = saved.boolValue("threeReward");
        rewardTime = (int)saved.floatValue("rewardTime", trialData.hadClaimFirstReward ? trialData.dataRoot.rewardTime : 1);
    }

    public override void saveRecord(RecordData recordData)
    {
        base.saveRecord(recordData);
        if (!needRecord)
            return;

        var saved = recordData.cacheData;
        saved["curChapterDelay"] = curChapterDelay;
        saved["doubleReward"] = doubleReward;
        saved["threeReward"] = threeReward;
        saved["rewardTime"] = (float)rewardTime;
    }

    public override void afterClaimReward(bool passed)
    {
        base.afterClaimReward(passed);
        mainData.KeepTrialEarnings(trialData, null);
        if (!passed)
            mainData.addTrialFailFirstPay();
        if (needRecord && recordData != null)
            mainData.recordStop(recordData);
    }

    /// <summary>Announces a stage by its number and how many there are.</summary>
    /// <param name="isNext">The stage follows another one at once, and is announced quickly.</param>
    protected void AnnounceStage(bool isNext, Action then)
    {
        var banner = mainNode.uiNode.stageInfoNode;
        var title = LocalizedUtils.Format("第{0}/{1}关", displayStage, StageCount);
        if (isNext)
            banner.playQuickStartAction(title, isTimeLimitOrBossStage, isTimeLimitStage, null, then);
        else
            banner.playStartAction(title, then, false, isTimeLimitStage, 190);
    }
}
