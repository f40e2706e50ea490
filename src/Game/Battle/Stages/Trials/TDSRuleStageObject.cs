namespace Game.Battle;

/// <summary>
/// The long run of an event. The hero enters it without the growth that he has from elsewhere, but with the abilities that he has
/// learned for it. Every foe gives gold for more abilities.
/// </summary>
public partial class TDSRuleStageObject : TrialStageObject
{
    /// <summary>
    /// The hero's attack and health as multiples of a beginner's. He keeps his equipment, so the foes' health and attack are
    /// raised by these.
    /// </summary>
    private double strength = 1, toughness = 1;

    public override bool needRecord => false;

    public override bool hideTopUIWhenStageChange => false;

    /// <summary>The books that the player has learned do not work in this run.</summary>
    public virtual bool needRemoveBook => true;

    /// <summary>The iron grows with the road. Such a reward can't be saved, only the amount of today.</summary>
    protected override TrialEarnings Earned =>
        new([.. getReward(passed: false).Select(one => SegmentReward.InstantiateReward(one, mainData.chapterData!.maxStage))]);

    public override void start()
    {
        base.start();
        if (needRemoveBook)
            battleObject.trialStartEvent?.Invoke();
        var hero = battleObject.hero;
        hero.changePropertyToNoEducation();
        hero.ins.setCurrentHealth(hero.ins.maxHealth);
        MatchFoesToEquipment();
        runScope.Listen(mainData, it =>
        {
            it.changeSuitAction += (_, _, _) => MatchFoesToEquipment();
            it.equipEquipmentToSuitAction += (_, _) => MatchFoesToEquipment();
        });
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
        ScaleFoes();
        reloadHealth();
    }

    public override void runWaveStartAni(bool stageChange, Action? resetTriggerCallback, Action callBack)
    {
        resetTriggerCallback?.Invoke();
        AnnounceStage(stageChange, callBack);
    }

    /// <summary>A part of the reward grows with the number of stages that the player has won.</summary>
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

    /// <summary>Measures the hero without the abilities of this run. The foes that come from now on are as strong as that asks for.</summary>
    private void MatchFoesToEquipment()
    {
        var hero = battleObject.hero;
        hero.clearAbility();
        strength = Math.Max(1, hero.ins.attack / hero.ins.config.basic.attack);
        toughness = Math.Max(1, hero.ins.maxHealth / hero.ins.config.basic.health);
        foreach (var ability in mainData.abilityDataRoot.dataList.Where(static ability => ability.status >= AbilityStatus.Gain))
            hero.addAbility(ability); // once: it works at its level, and would gain another one
        ScaleFoes();
    }

    private void ScaleFoes()
    {
        var planned = trialData.config.getDifficultyConfig(currentStageId);
        difficulty = new() { healthRate = (planned?.healthRate ?? 1) * strength, attackRate = (planned?.attackRate ?? 1) * toughness };
    }
}
