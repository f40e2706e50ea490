namespace Game.Store;

/// <summary>A perk that raises one of the hero's properties.</summary>
public abstract class VipSkillByHeroProperty(string propertyType) : VipSkill
{
    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        Scope.Defer(() => Set(0));
    }

    protected override void Apply() => Set(skillConfig.value);

    private void Set(double value) =>
        hero.setPropertyValue(propertyType, skillConfig.ClassName, value, source: BattlePropertySource.Education);
}

public sealed class VipAddAttackSkill() : VipSkillByHeroProperty("attackRate");

public sealed class VipAddHealthSkill() : VipSkillByHeroProperty("healthRate");

/// <summary>A perk that raises one of the hub's properties.</summary>
/// <param name="isEnergy">
/// Whether it raises the limit of an energy. Such a limit stays raised between two battles; otherwise the surplus would be lost.
/// </param>
public abstract class VipSkillByEducationDataProperty(string propertyType, bool isEnergy = false) : VipSkill
{
    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        if (!isEnergy)
            Scope.Defer(() => Set(0));
    }

    protected override void Apply() => Set(skillConfig.value);

    private void Set(double value) => mainData.setPropertyValue(propertyType, skillConfig.ClassName, value);
}

public sealed class VipChapterGoldSkill() : VipSkillByEducationDataProperty(BattleProperty.ChapterGetCoinRate);

public sealed class VipDailyTaskGemRateSkill() : VipSkillByEducationDataProperty(BattleProperty.DailyTaskGemRate);

public sealed class VipWeekTaskGemRateSkill() : VipSkillByEducationDataProperty(BattleProperty.WeekTaskGemRate);

public sealed class VipMaxSTCountSkill() : VipSkillByEducationDataProperty(BattleProperty.MaxSTCount, isEnergy: true);

public sealed class VipSTCDSkill() : VipSkillByEducationDataProperty(BattleProperty.STCD);

public sealed class VipSTStageSkill() : VipSkillByEducationDataProperty(BattleProperty.STStage);

public sealed class VipTrialCDSkill() : VipSkillByEducationDataProperty(BattleProperty.TrialCD);

public sealed class VipTrialEnterCountSkill() : VipSkillByEducationDataProperty(BattleProperty.TrialEnterCount, isEnergy: true);

public sealed class VipPvPTrialCDSkill() : VipSkillByEducationDataProperty(BattleProperty.PvPTrialCD);

public sealed class VipPvPTrialEnterCountSkill() : VipSkillByEducationDataProperty(BattleProperty.PvPTrialEnterCount, isEnergy: true);

public sealed class VipResetEnergyCDSkill() : VipSkillByEducationDataProperty(BattleProperty.ResetEnergyCD);

public sealed class VipResetEnergyLimitSkill() : VipSkillByEducationDataProperty(BattleProperty.ResetEnergyLimit, isEnergy: true);

public sealed class VipStageHonorCountSkill() : VipSkillByEducationDataProperty(BattleProperty.StageHonorCount);

public sealed class VipStageHonorRateSkill() : VipSkillByEducationDataProperty(BattleProperty.StageHonorRate);

public sealed class VipStageHonorLimitSkill() : VipSkillByEducationDataProperty(BattleProperty.StageHonorLimit);

public sealed class VipOfflineTimeByStageSkill() : VipSkillByEducationDataProperty(BattleProperty.OfflineTimeByStage);

public sealed class VipTotalOfflineTimeSkill() : VipSkillByEducationDataProperty(BattleProperty.TotalOfflineTime);

public sealed class VipTrainLevelLimitSkill() : VipSkillByEducationDataProperty(BattleProperty.TrainLevelLimit);
