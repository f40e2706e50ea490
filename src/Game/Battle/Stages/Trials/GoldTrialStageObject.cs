using EducationUI;

namespace Game.Battle;

/// <summary>
/// The foes are walking money boxes. Every hit gives a share of a box's gold, which is paid at the end. The level asks the player
/// either to beat enough boxes, or to let only a few escape when a wave's time is up.
/// </summary>
public partial class GoldTrialStageObject : TrialStageObject
{
    /// <summary>The weapon gets the experience of one wave when this many times the demanded boxes are beaten.</summary>
    private const double CountPerWaveExp = 1.2;

    private const double EscapeExpShare = 0.5;
    private const int FoesOfUnknownWave = 100;

    private GoldTrialCounter? counter;

    /// <summary>The gold of this run, including the player's bonus and boost.</summary>
    public double curGoldReward { get; private set; }

    public double goldPerFoe { get; private set; }

    /// <summary>Number of boxes that were beaten; where boxes can escape, also of those that did.</summary>
    public int curCount { get; private set; }

    public int curEscapeCount { get; private set; }

    /// <summary>The number of boxes to beat, or the number of escapes with which the run is lost.</summary>
    public int demandCount => ByEscape ? Level.escapeCount : Level.count;

    public IStageProgressNode progressNode => ByCount ? Hud.goldTrialNode2 : ByEscape ? EscapeBar : Hud.goldTrialNode;

    public override double singleEnemyGold => goldPerFoe;

    public override double singleEnemyHonor => 0;

    public override bool canRevive => false;

    public override bool hideTopUIWhenStageChange => false;

    public override bool canUpdateTime => battleObject.pauseTimingCount == 0 && battleObject.isProgress;

    private TrialConfig Level => trialData.config;

    private bool ByCount => Level.aimType == TrialAimType.Count;

    private bool ByEscape => Level.aimType == TrialAimType.Escape;

    private int Boost => doubleReward ? 2 : 1;

    public override void start()
    {
        base.start();
        counter = new GoldTrialCounter(mainNode, () => curGoldReward);
    }

    public override void stop()
    {
        stopGoldAni();
        mainNode.topNode2?.resourceNode1.reload(mainNode, Resource.Gold);
        base.stop();
    }

    public override void startUI()
    {
        base.startUI();
        (curGoldReward, curCount, curEscapeCount) = (0, 0, 0);
        battleObject.enemyDeadEvent += onEnemyDead;
        startProgressNode();
        progressNode.setValue(0, needAni: false);
    }

    public override void stopUI()
    {
        battleObject.enemyDeadEvent -= onEnemyDead;
        base.stopUI();
    }

    public override void runOver()
    {
        base.runOver();
        if (!ByEscape)
            return;

        EscapeBar.escapeLabel.Visible = false;
        if (isStageOver && reachMaxStage)
            stopBattle();
    }

    public override void runTimeoutAction()
    {
        Hud.timeOutLabel.Visible = false;
        LetFoesLeave();
    }

    public override void stopBattleResult()
    {
        stopGoldAni();
        var won = ByCount ? curCount >= demandCount : ByEscape && curEscapeCount < demandCount;
        battleObject.stopBattleDirty(won ? BattleResultType.Succ : BattleResultType.Fail);
    }

    public override void updateStageResourceRate()
    {
        (rewardGold, rewardHonor, StageResourceRewardRate) = (0, 0, 0);
        if (ByEscape)
            goldPerFoe = Level.goldPerWave / (totalFoeCount > 0 ? totalFoeCount : FoesOfUnknownWave);
        else if (ByCount)
            goldPerFoe = Level.goldPerFoe;
    }

    public override void reloadFoeExp()
    {
        var shares = ByCount ? Level.count * CountPerWaveExp : ByEscape ? totalFoeCount / EscapeExpShare : 0;
        foeExp = shares == 0 ? 0 : (WeaponDataHandler.Instance.configRoot?.waveExp ?? 0) / shares;
    }

    public override void onFoeHealthChange(Foe healthFoe, Foe foe, double change, double damage, double originDamage)
    {
        base.onFoeHealthChange(healthFoe, foe, change, damage, originDamage);
        if (change <= 0 || healthFoe.ins is { isSummon: true } or { isGroupCtrl: true })
            return;

        var worth = foe.foeGold >= 0 ? foe.foeGold : singleEnemyGold;
        battleObject.collectGold(foe, change / foe.ins.maxHealth * worth, LeaveBattleType.Hurt);
    }

    public override void collectGold(Foe foe, double gold, LeaveBattleType leaveBattleType, bool needAni)
    {
        if (leaveBattleType != LeaveBattleType.Hurt || isStageOver)
            return;

        var coin = mainData.getCoinTrialGetCoin(gold) * Boost;
        curGoldReward += coin;
        counter?.Add(coin);
        if (needAni)
            Fly(foe, mainNode.runBattleGoldCollectAnimation);
    }

    public override void PrepareSweep()
    {
        base.PrepareSweep();
        curGoldReward = mainData.getCoinTrialGetCoin(Level.GoldOfAllFoes) * Boost;
        curCount = Math.Max(Level.count, Level.getFoeCount());
    }

    public override SimpleRewardListConfig getReward(bool passed, bool preview = false)
    {
        var reward = new SimpleRewardListConfig();
        if (passed && !trialData.hadClaimFirstReward)
            reward.add(Level.firstReward.deepCopy());
        if (passed)
            reward.add(mainData.instantiateReward(Level.reward)); // the bonuses raise only what is gold by now
        foreach (var gold in reward.Where(static one => one is { rewardType: SimpleRewardType.Resource, rewardId: Resource.Gold }))
            gold.count = mainData.getCoinTrialGetCoin(gold.count);

        // WithBonuses doubles the whole list, so the boost is taken out of the gold first. The sum of many shares is slightly
        // off, so it is rounded.
        if (Math.Round(curGoldReward / Boost) is > 0 and var gathered)
            reward.add(new SimpleRewardConfig(SimpleRewardType.Resource, Resource.Gold, gathered));
        return WithBonuses(reward, preview);
    }

    public override SimpleRewardListConfig getDisplayReward(SimpleRewardListConfig config) => config;

    public override string getRewardDesc(bool passed) => (Level.aimType, passed) switch
    {
        (TrialAimType.Count, true) => LocalizedUtils.Format("已击杀{0}/{1}宝箱怪,获得奖励", curCount, demandCount),
        (TrialAimType.Count, false) => LocalizedUtils.Format("已击杀[color=#e98181]{0}[/color]/{1}个宝箱怪,获得奖励", curCount, demandCount),
        (TrialAimType.Escape, true) => LocalizedUtils.StringForKey("成功阻止宝箱怪逃跑，获得奖励"),
        (TrialAimType.Escape, false) => LocalizedUtils.Format("[color=#e98181]{0}[/color]个宝箱怪已逃跑，获得部分奖励", curEscapeCount),
        _ => base.getRewardDesc(passed),
    };

    public override void afterClaimReward(bool passed)
    {
        base.afterClaimReward(passed);
        stopGoldAni(); // a run that was given up has not stopped it
        mainNode.topNode2?.resourceNode1.registerEvent();
    }

    public override void loadByRecord(RecordData recordData)
    {
        base.loadByRecord(recordData);
        var saved = recordData.cacheData;
        curGoldReward = saved.doubleValue("curGoldReward");
        curCount = saved.intValue("curCount");
        curEscapeCount = saved.intValue("curEscapeCount");
        counter?.reloadTipGold();
    }

    public override void saveRecord(RecordData recordData)
    {
        base.saveRecord(recordData);
        var saved = recordData.cacheData;
        saved["curGoldReward"] = curGoldReward;
        saved["curCount"] = curCount;
        saved["curEscapeCount"] = curEscapeCount;
    }

    private void stopGoldAni()
    {
        counter?.Dispose();
        counter = null;
    }

    private void onEnemyDead(Foe foe, LeaveBattleType leaveBattleType)
    {
        if (isStageOver)
            return;

        var escaped = ByEscape && leaveBattleType == LeaveBattleType.Leave;
        if (escaped || leaveBattleType == LeaveBattleType.Death)
            curCount++;
        if (ByCount)
            updateCountUI();
        if (ByEscape)
            EscapeBar.waveNode.killFoe(statCount: true);
        if (!escaped)
            return;

        curEscapeCount++;
        progressNode.setTitle(Title);
        TapticEngine.TriggerLight();
        if (curEscapeCount >= demandCount)
            stopBattle();
    }
}
