namespace Game.Battle;

/// <summary>
/// The long run of an event. The hero enters it without what he has grown elsewhere, and with the abilities that he has learned for it.
/// Every foe brings gold for more of them.
/// </summary>
public partial class TDSRuleStageObject : TrialStageObject
{
    /// <summary>How many times a beginner's the hero's attack and health are. His equipment comes along, so the foes are measured by it.</summary>
    private double strength = 1, toughness = 1;

    public override bool needRecord => false;

    public override bool hideTopUIWhenStageChange => false;

    /// <summary>The books that the player has learned do not work in this run.</summary>
    public virtual bool needRemoveBook => true;

    public override void start()
    {
        base.start();
        if (needRemoveBook)
            battleObject.trialStartEvent?.Invoke();
        var hero = battleObject.hero;
        hero.changePropertyToNoEducation();
        hero.ins.setCurrentHealth(hero.ins.maxHealth);
        strength = Math.Max(1, hero.ins.attack / hero.ins.config.basic.attack);
        toughness = Math.Max(1, hero.ins.maxHealth / hero.ins.config.basic.health);
        foreach (var ability in mainData.abilityDataRoot.dataList.Where(static ability => ability.status >= AbilityStatus.Gain))
            hero.addAbility(ability); // once: it works at its level, and would gain another one
    }

    public override void stop()
    {
        battleObject.hero.clearAbility();
        battleObject.hero.changePropertyToNormal();
        if (needRemoveBook && !mainNode.destroying)
            battleObject.trialStopEvent?.Invoke();
        base.stop();
    }

    public override void startUI()
    {
        base.startUI();
        mainNode.topNode2?.resourceNode1.reload(mainNode, Resource.BattleGold);
    }

    public override void stopUI()
    {
        mainNode.topNode2?.resourceNode1.reload(mainNode, Resource.Gold);
        base.stopUI();
    }

    public override void updateStageResourceRate()
    {
        base.updateStageResourceRate();
        rewardBattleGold = mainData.getBattleGoldRewardByStage(currentStage);
    }

    public override void runChangeStageAction()
    {
        base.runChangeStageAction();
        var planned = trialData.config.getDifficultyConfig(currentStageId);
        difficulty = new() { healthRate = (planned?.healthRate ?? 1) * strength, attackRate = (planned?.attackRate ?? 1) * toughness };
        reloadHealth();
    }

    public override void runWaveStartAni(bool stageChange, Action? resetTriggerCallback, Action callBack)
    {
        resetTriggerCallback?.Invoke();
        var banner = mainNode.uiNode.stageInfoNode;
        var title = LocalizedUtils.Format("第{0}/{1}关", displayStage, trialData.config.stage.Count);
        if (stageChange)
            banner.playQuickStartAction(title, isTimeLimitOrBossStage, isTimeLimitStage, null, callBack);
        else
            banner.playStartAction(title, callBack, false, isTimeLimitStage, 190);
    }

    /// <summary>The further the player came in a chapter, the more it gives.</summary>
    public override SimpleRewardListConfig getReward(bool passed, bool preview = false)
    {
        var level = trialData.config;
        SimpleRewardListConfig reward = [];
        if (passed && !trialData.hadClaimFirstReward)
            reward.add(level.firstReward);
        reward.add(level.reward);
        reward.add(level.reward2 * ((passed ? currentStage + 1f : currentStage) / Math.Max(1, level.max)));
        reward.merge();
        return reward;
    }

    public override void afterClaimReward(bool passed)
    {
        base.afterClaimReward(passed);
        if (passed)
            mainData.ForgetLearnedAbilities();
    }
}
