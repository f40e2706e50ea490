namespace Game.Meta;

/// <summary>Marks the trainings for whose next level the player has enough gold.</summary>
public sealed class TrainingBadges : BadgeWatcher
{
    protected override void Watch()
    {
        var unlock = educationData.unlockSystemDataRoot.trainingUnlockData;
        Badge(RedPointKey.TrainingEduTabTrainingTab, under: RedPointKey.TrainingEduTab);
        foreach (var training in educationData.trainingDataRoot.dataList.Where(static one => !one.config.hide))
        {
            Badge(RedPointKey.Training + training.config.key, under: RedPointKey.TrainingEduTabTrainingTab)
                .Offer(() => unlock.isUnlock && !training.isMaxLevel
                    && educationData.totalShowGold >= educationData.getTrainCost(training))
                .OnResource(Resource.Gold)
                .OnUnlock(unlock)
                .On(educationData, (it, rule) => it.upgradeTrainingEvent += rule.Check)
                .On(training, (it, rule) => it.updateMaxLevelEvent += rule.Check);
        }
    }
}
