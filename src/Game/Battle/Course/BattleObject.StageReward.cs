namespace Game.Battle;

/// <summary>Rewards that some stages of the main journey give once, often after a question to the player.</summary>
public sealed partial class BattleObject
{
    private const string StageRewardChannel = "sgw";
    private const int Resource = 1;

    /// <summary>A reward that waits until the player looks at the battle.</summary>
    public StageRewardData? stageReward { get; set; }

    /// <summary>A reward that consoles the player for a defeat. It comes before the next fight.</summary>
    public StageRewardData? nextPrepareStageReward { get; set; }

    /// <summary>Shows the result of the player's answer, then gives the reward.</summary>
    public void popAdventureResultWindow(StageRewardData stageReward, Action callback, StageRewardOption? option)
    {
        if (option is { desc2.Length: > 0 })
            PopupManager.Instance.ShowWindow(
                new AdventureResultWindow(option.desc2, option.title2, option.btnTitle2, GiveReward) { Picture = stageReward.config.chose?.picture });
        else
            GiveReward();

        void GiveReward() => popAdventureRewardWindow(stageReward, callback, option?.result ?? StageRewardOption.DefaultOption);
    }

    public void popAdventureRewardWindow(StageRewardData stageReward, Action callback, int optionId = StageRewardOption.DefaultOption)
    {
        mainData.setStageRewardClaimed(stageReward, optionId);
        var config = stageReward.config;
        var reward = mainData.instantiateReward(config.rewards.GetValueOrDefault(optionId) ?? new SimpleRewardListConfig());
        mainData.claimReward(reward, new RewardChannel(StageRewardChannel, stageReward: stageReward), temp: true);
        PopupManager.Instance.ShowWindow(new RewardWindow(reward, callback)
        {
            title = LocalizedUtils.StringForKey(config.windowTitle),
            title2 = config.desc is { Length: > 0 } desc ? LocalizedUtils.StringForKey(desc) : null,
            autoCloseTime = 5,
            needAdvancedAni = true,
            showName = true,
            type = reward.count > 1 || reward.count == 1 && reward[0].rewardType == Resource ? "normal" : "detail",
        });
    }

    private void updateBattleWaveStartReward(float dt)
    {
        if (nextPrepareStageReward is not { } reward)
            return;

        if (mainNode.inBattleScene)
        {
            nextPrepareStageReward = null;
            ShowStageReward(reward, setWaveStayGuide);
        }
        else if (PopupManager.IsPlayerGone) // a page that he has left open must not stop the fight for the night
        {
            nextPrepareStageReward = null;
            GiveUnseen(reward);
            setWaveStayGuide();
        }
    }

    private void setWaveStayGuide() => GoOnFrom(BattleStatus.WaveStartReward, BattleStatus.WaveStayGuide);

    private void runWaveReward()
    {
        if (mainData.isChannelForbidden(StageRewardChannel))
        {
            runWaveRewardOver();
            return;
        }

        if (!isNormalBattle)
        {
            stageObj.runWaveReward(runWaveRewardOver);
            return;
        }

        if (mainData.getFirstUnclaimedStageReward(stageObj.currentStage, StageRewardTriggerType.None) is { } reward)
        {
            if (reward.config.chose != null || mainNode.inBattleScene)
            {
                stageReward = reward;
                return;
            }

            GiveUnseen(reward);
        }

        runWaveRewardOver();
    }

    /// <summary>
    /// The player isn't looking and nothing is asked, so the battle need not wait. He is told when he comes back, but the hero puts on his new
    /// equipment at once: he may have no weapon yet, and no page where the player could give it to him.
    /// </summary>
    private void GiveUnseen(StageRewardData reward)
    {
        mainData.setStageRewardClaimed(reward);
        var given = mainData.instantiateReward(reward.config.reward, ignoreSticker: false);
        mainData.claimReward(given, new RewardChannel(StageRewardChannel, stageReward: reward));
        foreach (var item in given.Select(static one => one.rewardInstance).OfType<EquipmentInstance>())
            mainData.equipEquipment(item);
    }

    private void updateWaveReward(float dt)
    {
        if (stageReward is not { } reward || !mainNode.inBattleScene)
            return;

        stageReward = null;
        if (reward.config.rewards.Count == 1 && mainData.instantiateReward(reward.config.reward).count == 0)
        {
            mainData.setStageRewardClaimed(reward, StageRewardOption.DefaultOption);
            runWaveRewardOver();
        }
        else
        {
            ShowStageReward(reward, runWaveRewardOver);
        }
    }

    private void runWaveRewardOver()
    {
        if (recordData != null)
            mainData.recordParameters();
        GoOnFrom(BattleStatus.WaveReward, BattleStatus.WavePrepareGuide);
    }

    private void ShowStageReward(StageRewardData reward, Action callback)
    {
        if (reward.config.chose != null)
            PopupManager.Instance.ShowWindow(new AdventureChoseWindow(reward, callback, popAdventureResultWindow));
        else
            popAdventureResultWindow(reward, callback, null);
    }
}
