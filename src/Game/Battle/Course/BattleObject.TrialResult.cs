namespace Game.Battle;

/// <summary>
/// The rewards of a trial. Then the player returns to the place from which he entered it and the main journey goes on, or the
/// next trial begins.
/// </summary>
public sealed partial class BattleObject
{
    private const string NoReward = "什么也没得到...\n下次再来挑战吧";

    /// <summary>The player leaves the result for another place, such as the store, and not for the entrance.</summary>
    private static bool GoesElsewhere => PopupManager.Instance.IsHidingAll;

    private TrialStageObject TrialStage => (TrialStageObject)stageObj;

    private TrialDataRoot TrialRoot => TrialStage.trialData.dataRoot;

    private void ShowChipTrialResult()
    {
        mainNode.uiNode.eduTab = EduTab.None;
        var (stage, root) = (TrialStage, TrialRoot);
        var reward = GiveReward(stage.getReward(passed), root.channel);
        var entrance = new ChipTrialWindow(root);
        ShowResult(
            new ChipTrialResultWindow(reward, () => GoBackTo(entrance, () => mainNode.uiNode.eduTab = EduTab.Trial)),
            () => GoOnWith(root.curTrialData));
    }

    private void ShowHDTrialResult()
    {
        mainNode.uiNode.eduTab = EduTab.None;
        var (stage, root) = ((HDTrialStageObject)stageObj, TrialRoot);
        var reward = GiveReward(stage.getHDTrialReward(), root.channel);
        var entrance = root.trialHDData is { } data ? new TrialHDWindow(data) : null;
        ShowResult(
            new HDTrialResultWindow(reward, () => GoBackTo(entrance), root),
            () => GoOnWith(root.getChapterData(1) as TrialData));
    }

    private void ShowClanTrialResult()
    {
        mainNode.uiNode.eduTab = EduTab.None;
        var (stage, root) = (TrialStage, TrialRoot);
        var reward = GiveReward(stage.getReward(passed), root.channel);
        var entrance = new ClanSceneWindow(mainData.clanData);
        mainNode.uiNode.showBooks();
        ShowResult(new ClanTrialResultWindow(reward, () => GoBackTo(entrance)), () => GoOnWith(root.curTrialData));
    }

    private void ShowTDSResult()
    {
        var chapter = chapterData!;
        var raw = TrialStage.getReward(passed);
        if (passed && !chapter.hadClaimFirstReward)
            mainData.claimChapterFirstReward(chapter);
        var reward = GiveReward(raw, RewardChannel.TDSHD);
        var entrance = TrialRoot.tdsHDData is { } data ? new TDSHDWindow(data) : null;
        var window = MakeRewardWindow(
            reward, () => GoBackTo(entrance), "返回入口", LocalizedUtils.Format(passed ? "第{0}章挑战成功" : "第{0}章挑战结束", chapter.id));
        if (!passed)
            window.title2 = LocalizedUtils.Format("打到第{0}/{1}关。挣来的金币，拿去学秘籍", TrialStage.displayStage, TrialStage.StageCount);
        PopupManager.Instance.ShowWindow(window);
    }

    private void ShowWeekHDResult()
    {
        var (stage, chapter) = (TrialStage, chapterData!);
        var raw = Repeat(stage.rewardTime, () => stage.getReward(passed));
        raw.merge();
        var reward = GiveReward(raw, "wehd");
        var window = MakeRewardWindow(
            reward, GoBackToEvent, "返回入口", LocalizedUtils.Format(passed ? "{0}挑战成功" : "{0}挑战结束", chapter.con.localizedName));
        window.noRewardText = LocalizedUtils.StringForKey(NoReward);
        window.needPopAni = true;
        PopupManager.Instance.ShowWindow(window);

        void GoBackToEvent()
        {
            if (TrialRoot.weekHDData is { isOpen: true } week)
                GoBackTo(new WeekHDWindow(week));
            else
                LeaveTrial(); // its run ended during the bout
        }
    }

    private void ShowTrialResult()
    {
        mainNode.uiNode.eduTab = EduTab.None;
        var (stage, root, trial) = (TrialStage, TrialRoot, TrialStage.trialData);
        var desc = stage.getRewardDesc(passed);
        var raw = Repeat(stage.rewardTime, () => stage.getReward(passed));
        if (passed)
        {
            if (!trial.hadClaimFirstReward)
                mainData.claimTrialFirstReward(trial);
            CountWins(stage);
        }

        var reward = GiveReward(raw, root.channel);
        if (stage is PvpTrialStageObject pvp)
        {
            ShowResult(
                new TrialResultWindow(reward, pvp.currentChapterIndex, () => GoBackToTrials(root)),
                () => GoOnWith(root.curTrialData));
            return;
        }

        var window = MakeRewardWindow(
            reward, () => GoBackToTrials(root), "返回试炼入口", LocalizedUtils.StringForKey(passed ? "挑战成功" : "挑战结束"));
        window.title2 = desc;
        window.noRewardText = LocalizedUtils.StringForKey(NoReward);
        window.needPopAni = true;
        window.otherContentNode = stage.getRewardResultNode(passed);
        ShowTrialReward(window, stage, passed);
    }

    private void ShowTrialReward(RewardWindow window, TrialStageObject stage, bool won)
    {
        window.trialObj = stage;
        window.mysteryTrialCheckEvent += runMysteryTrialCheckAction;
        if (won && mainData.unlockSystemDataRoot.trialExtraRewardData.isUnlock)
            window.adsType = stage.trialData.dataRoot.trialKey switch
            {
                TrialKey.Gold => RewardAdsType.TrialResultGold,
                TrialKey.Iron => RewardAdsType.TrialResultIron,
                _ => window.adsType,
            };
        PopupManager.Instance.ShowWindow(window);
    }

    /// <summary>Checks whether the player has found a hidden trial behind this one.</summary>
    private void runMysteryTrialCheckAction(TrialStageObject stageObj)
    {
        if (GoesElsewhere)
            return;

        if (mainData.prevTrialObj is { } left && mainData.getNewMysteryTrial(left.mode) is { } found)
        {
            mainData.MarkAnnounced(found.mysteryData!);
            PopupManager.Instance.ShowWindow(new TrialMysteryWindow(found, () =>
            {
                PopupManager.Instance.HideAllWindow();
                PopupManager.Instance.ShowWindow(TrialWindow.GetTrialWindowByDataRoot(found));
                mainNode.uiNode.eduTab = EduTab.Trial;
                mainNode.uiNode.showMysteries();
                if (isTrialBattle && battleStatus == BattleStatus.StopAnime) // not after a sweep
                    LeaveTrial();
            }));
        }
        else if (mainData.canTrialPopFirstPay())
        {
            mainData.addTrialPopFirstPay();
            OfferFirstPay();
        }
    }

    private void CountWins(TrialStageObject stage)
    {
        for (var i = 0; i < stage.rewardTime; i++)
            mainData.statTGFB(new TaskParameters(stage.trialData.id) { trial = (int)stage.trialData.chapterMode });
    }

    /// <summary>Also records the level as won, since the player may close the game while he still looks at the result.</summary>
    private SimpleRewardListConfig GiveReward(SimpleRewardListConfig raw, string channel)
    {
        var stage = TrialStage;
        var reward = mainData.instantiateReward(raw);
        mainData.claimReward(reward, new RewardChannel(channel), temp: true);
        stage.afterClaimReward(passed);
        mainData.exitTrial(TrialRoot, stage.energy);
        mainNode.passChapter(chapterData!, _resultType);
        return stage.getDisplayReward(reward);
    }

    private void ShowResult<T>(T window, Action goOn) where T : Window, ITrialResultWindow
    {
        window.passed = passed;
        window.stageObj = TrialStage;
        window.callBack2 = goOn;
        PopupManager.Instance.ShowWindow(window);
    }

    private RewardWindow MakeRewardWindow(SimpleRewardListConfig reward, Action callback, string closeTitle, string title) =>
        new(reward, callback)
        {
            type = "normal",
            immediateCallBack = true,
            closeBtnTitle = LocalizedUtils.StringForKey(closeTitle),
            bgType = passed ? "trialWin" : "trialFail",
            title = title,
        };

    /// <param name="prepare">Opens what must lie below the window.</param>
    private void GoBackTo(Window? entrance, Action? prepare = null)
    {
        if (entrance is { IsShowing: true })
            return;

        if (!GoesElsewhere)
        {
            prepare?.Invoke();
            if (entrance is not (null or EventWindow { Event.isOpen: false })) // the event may have ended during the run
                PopupManager.Instance.ShowWindow(entrance);
        }

        LeaveTrial();
    }

    private void GoBackToTrials(TrialDataRoot root)
    {
        if (GoesElsewhere)
        {
            LeaveTrial();
            return;
        }

        if (root.isClanMemMystery)
        {
            PopupManager.Instance.ShowWindow(new ClanSceneWindow(mainData.clanData));
            mainNode.uiNode.eduTab = EduTab.None;
            mainNode.uiNode.showBooks();
            if (mainData.clanData.hasClan) // if he was expelled, the hall tells him
            {
                PopupManager.Instance.ShowWindow(new ClanDetailWindow(mainData.clanData, "Trial"));
                if (root.clanMemMysteryData != null)
                    PopupManager.Instance.ShowWindow(TrialWindow.GetTrialWindowByDataRoot(root));
            }
        }
        else
        {
            mainNode.uiNode.eduTab = EduTab.Trial;
            PopupManager.Instance.ShowWindow(TrialWindow.GetTrialWindowByDataRoot(root));
        }

        LeaveTrial();
    }

    private void LeaveTrial()
    {
        doBattleResultAction();
        mainNode.startMainBattle(false);
    }

    private void GoOnWith(TrialData? next)
    {
        doBattleResultAction();
        if (next != null && mainNode.changeTrialWait(next, true))
            mainNode.EnterTrial(next);
        else
            mainNode.startMainBattle(false);
    }

    private static SimpleRewardListConfig Repeat(int times, Func<SimpleRewardListConfig> give)
    {
        var all = new SimpleRewardListConfig();
        for (var i = 0; i < times; i++)
            all.add(give());
        return all;
    }
}
