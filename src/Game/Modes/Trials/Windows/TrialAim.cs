/*
 * Builds the goal sentence of a level from its configuration. The trial type picks the wording,
 * and gold and forge levels go through helpers that read further settings. Nothing is stored, and
 * a caller must be ready for null, as TrialWindow is when it leaves its label unchanged.
 */
namespace Game.Modes;

/// <summary>The goal of a level, in one sentence.</summary>
public static class TrialAim
{
    /// <returns>Null for rules without a sentence of their own.</returns>
    public static string? Describe(TrialData trial)
    {
        var level = trial.config;
        // This limit belongs to the waves and counts as 0 without them; OfMoneyBoxes reads the
        // level's own timeLimit instead.
        var seconds = level.waveConfig?.timeLimit ?? 0;
        return level.trialType switch
        {
            TrialType.Normal => LocalizedUtils.Format("在{0:0}秒内击败{1}", seconds, LocalizedUtils.StringForKey(level.waveConfig?.name)),
            TrialType.GoldTrial => OfMoneyBoxes(level),
            TrialType.Roguelike or TrialType.BookSelect or TrialType.PVP or TrialType.Clan =>
                LocalizedUtils.Format("通过{0}关", level.stage.Count),
            TrialType.Hp => OfForge(trial.dataRoot.config, level.id, seconds),
            _ => null,
        };
    }

    private static string? OfMoneyBoxes(TrialConfig level)
    {
        var (seconds, stages) = (level.timeLimit, level.stage.Count);
        // A limit of 0 drops the seconds from the sentence: Count with 0 seconds, 5 stages and a
        // count of 3 gives "在5关内击杀3个宝箱怪".
        return (level.aimType, seconds > 0) switch
        {
            (TrialAimType.Count, true) => LocalizedUtils.Format("在{0:0}秒内通过{1}关，并击杀{2}个宝箱怪", seconds, stages, level.count),
            (TrialAimType.Count, false) => LocalizedUtils.Format("在{0}关内击杀{1}个宝箱怪", stages, level.count),
            (TrialAimType.Escape, true) => LocalizedUtils.Format("在{0:0}秒内通过{1}波，并且宝箱怪逃跑数量小于{2}", seconds, stages, level.escapeCount),
            (TrialAimType.Escape, false) => LocalizedUtils.Format("{0}波内宝箱怪逃跑数量小于{1}", stages, level.escapeCount),
            _ => null,
        };
    }

    private static string OfForge(TrialConfigRoot forge, int level, float seconds)
    {
        var school = WeaponDataHandler.Instance.configRoot.getConfig(forge.forceWeaponType)?.localizedName ?? "";
        return LocalizedUtils.Format(
            "{0}秒内，使用{1}得到{2}分", seconds, LocalizedUtils.Format("{0}武器", school), forge.HpParametersOf(level).targetScore);
    }
}
