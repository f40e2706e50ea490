namespace Game.Battle;

/// <summary>A run shaped by abilities: an offer after set waves, a store after others, and now and then a wave of money boxes.</summary>
public partial class AbilityRuleStageObject : RunStageObject
{
    private const int StartGold = 50;

    /// <summary>
    /// What the hero brings into the run and keeps afterwards: his own abilities with their levels, and his gold.
    /// </summary>
    private List<(AbilityData Ability, int Level)> gained = [];

    private double ownGold;

    public TrialAbilitySelectConfig abilitySelect => trialData.config.abilitySelect;

    /// <summary>The offers of this run, by the number of the wave that they follow.</summary>
    public Dictionary<int, TrialRoomRewardConfig> roomReward { get; } = [];

    public override void start()
    {
        base.start();
        gained = [.. mainData.abilityDataRoot.dataList
            .Where(static ability => ability.status >= AbilityStatus.Gain)
            .Select(static ability => (ability, ability.level))];
        ForgetLevels(); // the program may have ended during a run
        gained.ForEach(own => battleObject.hero.addAbility(own.Ability));
        DealRooms();
        FillPools();
    }

    public override void stop()
    {
        battleObject.hero.clearAbility();
        battleObject.hero.removeProperty(BattleProperty.AttackRate, StoreShare);
        ForgetLevels();
        base.stop();
    }

    public override void startUI()
    {
        base.startUI();
        ownGold = mainData.resourceCount(Resource.BattleGold);
        mainData.resetBattleGold();
        mainData.addResource(Resource.BattleGold, StartGold);
        mainNode.topNode2?.resourceNode1.reload(mainNode, Resource.BattleGold);
        ResetBar();
    }

    public override void stopUI()
    {
        mainData.resetBattleGold();
        mainData.addResource(Resource.BattleGold, ownGold);
        mainNode.topNode2?.resourceNode1.reload(mainNode, Resource.Gold);
        base.stopUI();
    }

    public override void runWaveReward(Action callback)
    {
        this.callback = callback;
        runBookSelect();
    }

    public virtual void runBookSelect()
    {
        HoldBattle();
        if (roomReward.GetValueOrDefault(currentStage) is { } room)
            runBookSelectAction(room, runWaveRewardOver);
        else
            runWaveRewardOver(null);
    }

    /// <summary>Called when the player has picked an ability from the offer.</summary>
    public virtual void addAbility(AbilityData abilityData)
    {
        addAbilityByStore(abilityData);
        ReturnOffer();
    }

    public override void saveRecord(RecordData recordData)
    {
        base.saveRecord(recordData);
        var saved = recordData.cacheData;
        saved["abilities"] = battleObject.hero.ins.abilityParams.Skip(gained.Count).Select(static pick => (object?)pick.id).ToList();
        saved["battleGold"] = mainData.resourceShowCount(Resource.BattleGold);
        saved["ownGold"] = ownGold;
        saved["storeAttack"] = boughtAttack;
        saved["goldStages"] = curStageCount;
    }

    public override void loadByRecord(RecordData recordData)
    {
        base.loadByRecord(recordData);
        var saved = recordData.cacheData;
        foreach (var ability in saved.intListValue("abilities").Select(id => mainData.abilityDataRoot.getData(id)).OfType<AbilityData>())
        {
            ability.selectType = AbilitySelectType.normal;
            SectOf(ability)?.selectAbility(ability);
            battleObject.hero.addAbility(ability);
        }

        ownGold = saved.doubleValue("ownGold"); // what he has now is what the run had left
        mainData.resetBattleGold();
        mainData.addResource(Resource.BattleGold, saved.doubleValue("battleGold", StartGold));
        RaiseAttack(saved.floatValue("storeAttack"));
        curStageCount = saved.intValue("goldStages");
    }

    protected void runBookSelectAction(TrialRoomRewardConfig reward, Action<IBattleWindow> callback) =>
        PopupManager.Instance.ShowWindow(new TrialAbilityChooseWindow([.. DrawOffer(reward)], callback));

    private void runWaveRewardOver(IBattleWindow? window)
    {
        if (!abilitySelect.store.pos.Contains(currentStage))
            runWaveStoreOver(window);
        else if (window == null)
            PopupManager.Instance.ShowWindow(new TrialAbilityStoreWindow(runWaveStoreOver));
        else
            window.nextWindow = new TrialAbilityStoreWindow(runWaveStoreOver);
    }

    private void runWaveStoreOver(IBattleWindow? window) => GoOnAfterChoice();

    private void DealRooms()
    {
        roomReward.Clear();
        foreach (var segment in abilitySelect.seg.Values)
        {
            var bag = segment.box.SelectMany(static box => Enumerable.Repeat(box.Key, Math.Max(0, box.Value))).ToList();
            foreach (var wave in segment.pos)
            {
                if (bag.getRandomOneByRemove() is { } type && abilitySelect.box.Values.FirstOrDefault(box => box.type == type) is { } room)
                    roomReward[wave] = room;
            }
        }
    }

    /// <summary>Resets the levels that came from picks, because they last for one run only.</summary>
    private void ForgetLevels()
    {
        foreach (var (ability, level) in gained)
            ability.ReturnTo(level);
        foreach (var ability in mainData.abilityDataRoot.dataList.Where(static one => one is { status: < AbilityStatus.Gain, level: > 1 }))
            mainData.resetAbility(ability);
    }
}
