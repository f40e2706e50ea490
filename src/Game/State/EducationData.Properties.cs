namespace Game.State;

/// <summary>
/// Properties outside of battles that many features raise or lower: the gold of a stage, the time in which energy is restored.
/// Each feature sets its own share of a property, and removes it with 0.
/// </summary>
partial class EducationData
{
    private readonly PropertyTable properties = new();

    /// <summary>Raised when the cost of a chapter in inner arts has changed.</summary>
    public event Action? updateStageMindCostAction;

    public double chapterGetCoinRate => getProperty(BattleProperty.ChapterGetCoinRate);
    public double trainCostCoinRate => getProperty(BattleProperty.TrainCostCoinRate);
    public double resetGetCoinRate => getProperty(BattleProperty.ResetGetCoinRate);
    public double resetGetCoinCount => getProperty(BattleProperty.ResetGetCoinCount);
    public double resetGetResourceForSectBook => getProperty(BattleProperty.ResetGetResourceForSectBook);
    public double stStage => getProperty(BattleProperty.STStage);
    public double getIronRateByDisassemble => getProperty(BattleProperty.GetIronRateByDisassemble);
    public float getIronRateByDisassembleWeapon => getFloatProperty(BattleProperty.GetIronRateByDisassembleWeapon);
    public float getIronRateByDisassembleHelmet => getFloatProperty(BattleProperty.GetIronRateByDisassembleHelmet);
    public float getIronRateByDisassembleBoot => getFloatProperty(BattleProperty.GetIronRateByDisassembleBoot);
    public float getIronRateByDisassembleArmor => getFloatProperty(BattleProperty.GetIronRateByDisassembleArmor);
    public float getIronRateByDisassembleWrist => getFloatProperty(BattleProperty.GetIronRateByDisassembleWrist);
    public float coinTrialGetCoinRate => getFloatProperty(BattleProperty.CoinTrialGetCoinRate);
    public float totalOfflineTime => getFloatProperty(BattleProperty.TotalOfflineTime);
    public float offlineTimeByStage => getFloatProperty(BattleProperty.OfflineTimeByStage);
    public float trainAttackRate => getFloatProperty(BattleProperty.TrainAttackRate);
    public float trainHealthRate => getFloatProperty(BattleProperty.TrainHealthRate);
    public float noUseSTCntProbability => getFloatProperty(BattleProperty.NoUseSTCntProbability);
    public float resetGetIntenalForce => getFloatProperty(BattleProperty.ResetGetInternalForce);
    public float ironTrialRewardRate => getFloatProperty(BattleProperty.IronTrialRewardRate);
    public float commonMatTrialRewardRate => getFloatProperty(BattleProperty.CommonMatTrialRewardRate);
    public float swordMatTrialRewardRate => getFloatProperty(BattleProperty.SwordMatTrialRewardRate);
    public float fistMatTrialRewardRate => getFloatProperty(BattleProperty.FistMatTrialRewardRate);
    public float bladeMatTrialRewardRate => getFloatProperty(BattleProperty.BladeMatTrialRewardRate);
    public float stickMatTrialRewardRate => getFloatProperty(BattleProperty.StickMatTrialRewardRate);
    public float dailyTaskGemRate => getFloatProperty(BattleProperty.DailyTaskGemRate);
    public float weekTaskGemRate => getFloatProperty(BattleProperty.WeekTaskGemRate);
    public int dailyTaskGemCount => (int)getFloatProperty(BattleProperty.DailyTaskGemCount);
    public int weekTaskGemCount => (int)getFloatProperty(BattleProperty.WeekTaskGemCount);
    public double specTaskGetCoinRate => getProperty(BattleProperty.SpecTaskGetCoinRate);

    public double getProperty(string key) => properties.Get(key);

    public float getFloatProperty(string key) => (float)getProperty(key);

    /// <inheritdoc cref="PropertyTable.Set"/>
    public void setPropertyValue(string property, string key, double value, bool byAdd = false)
    {
        if (properties.Set(property, key, value, byAdd))
            Apply(property, properties.Get(property));
    }

    public double getChapterGetCoin(double count) => (chapterGetCoinRate + 1 + specTaskGetCoinRate) * count;
    public double getChapterGetHonor(double count) => count;
    public double getResetResourceForSectBook(double count) => resetGetResourceForSectBook + count;
    public double getResetGetResourceForMind(double count) => resetGetIntenalForce + count;
    public double getCoinTrialGetCoin(double count) => (coinTrialGetCoinRate + 1) * count;
    public double getTrainAttack(double count) => (trainAttackRate + 1) * count;
    public double getTrainHealth(double count) => (trainHealthRate + 1) * count;
    public float getTotalOfflineTime(float time) => totalOfflineTime + time;
    public float getOfflineTimeByStage(float time) => Math.Max(1, time - offlineTimeByStage);

    private void startProperty()
    {
        properties.Start(static config => config.inEduData);
        Scope.Defer(properties.Clear);
    }

    /// <summary>Copies some properties to the objects that use them.</summary>
    private void Apply(string property, double result)
    {
        switch (property)
        {
            case BattleProperty.STCD: setBTExtraRefreshTime((int)-result); break;
            case BattleProperty.TrialCD: SetExtraRefreshTime(Energy.Trial, (int)-result); break;
            case BattleProperty.ResetEnergyCD: SetExtraRefreshTime(Energy.Reset, (int)-result); break;
            case BattleProperty.PvPTrialCD: SetExtraRefreshTime(Energy.PvpTrial, (int)-result); break;
            case BattleProperty.TrialEnterCount: updateTrialEnergyLimit(); break;
            case BattleProperty.PvPTrialEnterCount: updatePvPTrialEnergyLimit(); break;
            case BattleProperty.ResetEnergyLimit when mainNode is { hadStartBattleOver: true }: updateResetEnergyLimit(); break;
            case BattleProperty.MaxSTCount when mainNode is { hadStartBattleOver: true }: updateBreakthroughLimitCount(); break;
            case BattleProperty.DailyTaskGemRate or BattleProperty.DailyTaskGemCount: updateDailyTaskReward(); break;
            case BattleProperty.WeekTaskGemRate or BattleProperty.WeekTaskGemCount: updateWeekTaskReward(); break;
            case BattleProperty.TrainLevelLimit: updateTrainMaxLevel(force: false); break;
            case BattleProperty.StageMindCostRate or BattleProperty.Stage2MindCostRate or BattleProperty.Stage3MindCostRate
                or BattleProperty.Stage4MindCostRate or BattleProperty.Stage5MindCostRate:
                updateStageMindCostAction?.Invoke();
                break;
        }
    }
}
