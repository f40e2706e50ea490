/*
 * Turns one option of a story into the button's text and keeps that option, which
 * AdventureChoseWindow reads from the tapped button to report the answer.
 */
namespace AdventureUI;

/// <summary>An answer in an adventure. May show the equipment that it lends to the hero.</summary>
public partial class ChoseBtn
{
    public StageRewardData? stageRewardData { get; private set; }

    public StageRewardOption? optionConfig { get; private set; }

    public void reload(StageRewardData stageRewardData, int option)
    {
        var answer = stageRewardData.config.chose!.optionList[option];
        (this.stageRewardData, optionConfig) = (stageRewardData, answer);
        // The option's result is the key of its rewards; a missing key or an empty list gives
        // null, and the text stays plain.
        var first = stageRewardData.config.rewards.GetValueOrDefault(answer.result)?.FirstOrDefault();
        Text = answer.desc?.Contains("{0}", StringComparison.Ordinal) == true && first is { rewardType: SimpleRewardType.EquipmentTryUse }
            ? LocalizedUtils.Format(answer.desc, EquipmentDataHandler.Instance.dataRoot.getData(first.rewardId)?.name ?? "")
            : LocalizedUtils.StringForKey(answer.desc);
    }
}
