namespace Game.Battle;

/// <summary>A run shaped by abilities: an offer after set waves, a store after others, and now and then a wave of money boxes.</summary>
public partial class AbilityRuleStageObject : RunStageObject
{
    private const int StartGold = 50;

    // Keys in the saved run.
    private const string OwnGold = "ownGold";
    private const string OwnLevels = "ownLevels";

    // What the hero brings into the run and keeps afterwards: the levels of his own abilities by their ids, and his gold.
    private Dictionary<int, int> ownLevels = [];
    private double ownGold;

    public TrialAbilitySelectConfig abilitySelect => trialData.config.abilitySelect;

    /// <summary>The offers of this run, by the number of the wave that they follow.</summary>
    public Dictionary<int, TrialRoomRewardConfig> roomReward { get; } = [];

    /// <summary>
    /// Returns the player's own gold and levels after the program has ended during a run, or under its result. This has to come before he can
    /// earn or spend more of them. The run itself can still be continued.
    /// </summary>
    public static void GiveBack(EducationData hub, RecordData record)
    {
        var saved = record.cacheData;
        if (!saved.containsKey(OwnGold))
            return;

        SetGold(hub, saved.doubleValue(OwnGold));
        ForgetLevels(hub, saved.intDictValue(OwnLevels));
        saved.Remove(OwnGold);
        hub.saveRecord();
    }

    public override void start()
    {
        base.start();
        var own = mainData.abilityDataRoot.dataList.FindAll(static ability => ability.status >= AbilityStatus.Gain);
        ownLevels = own.ToDictionary(static ability => ability.id, static ability => ability.level);
        own.ForEach(ability => battleObject.hero.addAbility(ability));
        DealRooms();
        FillPools();
    }

    public override void stop()
    {
        battleObject.hero.clearAbility();
        battleObject.hero.removeProperty(BattleProperty.AttackRate, StoreShare);
        ForgetLevels(mainData, ownLevels);
        base.stop();
    }

    public override void startUI()
    {
        base.startUI();
        ownGold = mainData.resourceCount(Resource.BattleGold);
        SetGold(mainData, StartGold);
        mainNode.topNode2?.resourceNode1.reload(mainNode, Resource.BattleGold);
        ResetBar();
    }

    public override void stopUI()
    {
        SetGold(mainData, ownGold);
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
        saved["abilities"] = battleObject.hero.ins.abilityParams.Skip(ownLevels.Count).Select(static pick => (object?)pick.id).ToList();
        saved["battleGold"] = mainData.resourceShowCount(Resource.BattleGold);
        saved[OwnGold] = ownGold;
        saved[OwnLevels] = ownLevels.ToDictionary(static own => $"{own.Key}", static own => (object?)own.Value);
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

        SetGold(mainData, saved.doubleValue("battleGold", StartGold));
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

    private static void SetGold(EducationData hub, double gold)
    {
        hub.resetBattleGold();
        hub.addResource(Resource.BattleGold, gold);
    }

    /// <summary>Takes back the levels that came from picks, because they last for one run only.</summary>
    private static void ForgetLevels(EducationData hub, Dictionary<int, int> ownLevels)
    {
        foreach (var ability in hub.abilityDataRoot.dataList)
        {
            if (ownLevels.TryGetValue(ability.id, out var own))
                ability.ReturnTo(own);
            else if (ability.level > 1) // also one at its highest level, which looks as if it were learned
                hub.resetAbility(ability);
        }

        hub.saveAbility();
    }
}
