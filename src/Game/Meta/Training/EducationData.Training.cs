namespace Game.State;

/// <summary>Training: the player buys levels of attack and health for gold. The levels earn the Focus that books cost.</summary>
public partial class EducationData
{
    /// <summary>Training earns no more Focus once the player's Focus and what he has spent on books reach this sum.</summary>
    private const int FocusCap = 590;

    public event Action<TrainingData>? upgradeTrainingEvent;

    /// <summary>Raised when training has earned a point of Focus.</summary>
    public event Action? trainingLevelUpgradeEvent;

    public TrainingDataRoot trainingDataRoot => TrainingDataHandler.Instance.dataRoot;

    public int trainLevelLimit => (int)getProperty(BattleProperty.TrainLevelLimit);

    public double getTrainCost(TrainingData training) => training.getCost() * (1 + trainCostCoinRate);

    /// <summary>An effect of this training, with the player's bonuses.</summary>
    public double GetTrainedValue(TrainingData training, double effect) =>
        training.config.type == UnitValueType.Attack ? getTrainAttack(effect) : getTrainHealth(effect);

    /// <summary>Adds levels for the price of one, however many they are.</summary>
    /// <param name="replace">Sets the level instead of adding to it.</param>
    /// <returns>False if the player lacks the gold.</returns>
    public bool upgradeTraining(TrainingData training, int level = 1, bool replace = false)
    {
        var cost = getTrainCost(training);
        if (!checkGoldEnough(cost))
            return false;

        costGold(cost);
        training.upgradeLevel(level, replace);
        upgradeTrainingEvent?.Invoke(training);
        saveTraining();
        statXL(new TaskParameters());
        statXLD(new TaskParameters(training.level));
        statTaskConCountByMore("trainLevel", training.level);
        return true;
    }

    public void resetTraining()
    {
        trainingDataRoot.reset();
        foreach (var training in trainingDataRoot.dataList)
            upgradeTrainingEvent?.Invoke(training);
        saveTraining();
    }

    public void checkCanUpgradeTraining() =>
        trainingDataRoot.canUpgradeTrainingLevel = resourceCount(Resource.Focus) + FocusInBooks < FocusCap;

    public void updateTrainMaxLevel(bool force)
    {
        if (!force && trainLevelLimit <= 0)
            return;

        foreach (var training in trainingDataRoot.dataList)
            training.updateMaxLevel(trainLevelLimit);
        saveTraining();
    }

    public void saveTraining() => addCacheData("training");

    private void startTraining()
    {
        Scope.Listen(trainingDataRoot, it => it.upgradeTrainingLevelEvent += onTrainingLevelUpgrade);
        Scope.Listen(mainNode, it => it.startMainBattleEndEvent += () => updateTrainMaxLevel(force: true));
        checkCanUpgradeTraining();
    }

    private void onTrainingLevelUpgrade()
    {
        addResource(Resource.Focus, 1);
        trainingLevelUpgradeEvent?.Invoke();
        checkCanUpgradeTraining();
    }
}
