/*
 * Writes each training's effect into TrainingAttack or TrainingHealth, once for all at the start
 * and then at every upgrade event.
 */
namespace Game.Battle;

/// <summary>Applies the results of the player's training in battle at once.</summary>
public partial class Hero
{
    private void startTraining()
    {
        refreshTraining();
        mainData.upgradeTrainingEvent += onUpgradeTraining;
    }

    private void stopTraining() => mainData.upgradeTrainingEvent -= onUpgradeTraining;

    public void refreshTraining() => mainData.trainingDataRoot.dataList.ForEach(onUpgradeTraining);

    /// <summary>
    /// Sets only the displayed property; hero_changePropertyEvent carries its change on to Attack
    /// or Health.
    /// </summary>
    private void onUpgradeTraining(TrainingData training) => setPropertyValue(
        training.config.type == UnitValueType.Attack ? BattleProperty.TrainingAttack : BattleProperty.TrainingHealth,
        "training",
        mainData.GetTrainedValue(training, training.effect),
        source: BattlePropertySource.Education);
}
