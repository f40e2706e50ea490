namespace Game.Meta;

/// <summary>Marks the reset button while a reset is possible.</summary>
public sealed class ResetBadges : BadgeWatcher
{
    protected override void Watch()
    {
        var unlock = educationData.unlockSystemDataRoot.resetUnlockData;
        var energy = educationData.energyBasicData(Energy.Reset)!;
        var battle = educationData.mainNode?.battleObject;
        Badge(RedPointKey.Reset, under: RedPointKey.TrainingEduTabTrainingTab)
            .Offer(() => unlock.isUnlock && battle is not { inReset: true } && !educationData.resetData.inResetCooldown
                && energy.currentShowCount > 0)
            .OnUnlock(unlock)
            .On(educationData.resetData, (it, rule) => it.statusChangeEvent += rule.Check)
            .On(energy, (it, rule) => it.onChangeCountEvent += rule.Check)
            .On(battle?.battleStatusObject, (it, rule) => it.statusChangeEvent += rule.Check);
    }
}
