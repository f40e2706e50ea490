/*
 * Reads the remaining time of each boost, by its type, and finds two props by fixed ids. The
 * boosts are used without a null check, so each of these types needs an entry, while the two props
 * may be null.
 */
namespace Game.Meta;

partial class PropDataRoot
{
    public int remainDoubleIronTrialRewardTime => Boosts[PropType.DoubleIronTrialReward].RemainTime;

    public int remainDoublePvpTrialRewardTime => Boosts[PropType.DoublePvpTrialReward].RemainTime;

    public int resetNoAdsByTimeRemainTime => Boosts[PropType.ResetNoAdsByTime].RemainTime;

    public int remainDoubleChipTrialRewardTime => Boosts[PropType.DoubleChipTrialReward].RemainTime;

    public int remainDoubleGoldTrialRewardTime => Boosts[PropType.DoubleGoldTrialReward].RemainTime;

    public int remainStageGemRewardTime => Boosts[PropType.StageGemReward].RemainTime;

    public int remainThreeChipTrialRewardTime => Boosts[PropType.ThreeChipTrialReward].RemainTime;

    public int noAdsByTimeRemainTime => Boosts[PropType.NoAdsByTime].RemainTime;

    public PropData? resetNoAdsPropData => getData(10);

    public PropData? sutongNoAdsPropData => getData(11);

    /// <summary>
    /// Reads the same boost as remainStageGemRewardTime, but only whether it is on.
    /// </summary>
    public bool stageGemReward => Boosts[PropType.StageGemReward].IsOn;
}
