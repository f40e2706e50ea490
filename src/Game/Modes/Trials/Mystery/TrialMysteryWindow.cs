/*
 * Shows the trial's current mystery, which must exist, and names the first of its rewards, so the
 * reward list must not be empty. Confirming closes the window and then runs the callback.
 */
using TrialUI;

namespace Game.Modes;

/// <summary>Announces a mystery trial with its duration and rewards.</summary>
/// <param name="callBack">Called when the player wants to go there.</param>
public sealed class TrialMysteryWindow(TrialDataRoot dataRoot, Action callBack) : BattleWindow<TrialMysteryMainNode, TrialMysteryNode>
{
    public SimpleRewardListConfig reward { get; private set; } = [];

    protected override void OnInit()
    {
        base.OnInit();
        var mystery = dataRoot.mysteryData!;
        reward = educationData.getMysteryTrialReward(mystery);
        viewNode.confirmBtn.Clicked.Add(onClickConfirmBtn);
        viewNode.placeLoader.Url = $"ui://TrialUI/cave-{mystery.wt}";
        viewNode.contentLabel.Text = LocalizedUtils.Format(
            "神秘试炼开启，{0}后试炼即将关闭，挑战即可获得:", DateTimeFormatter.Default1Unit.GetFormatString(mystery.config.duration));
        viewNode.rewardList.FillRewards(reward);
        viewNode.nameLabel.Text = reward[0].equipmentData?.name ?? "";
    }

    private void onClickConfirmBtn()
    {
        // Turned off first, so that a second tap during closing cannot run the callback again.
        Touchable = false;
        CloseBtnEvent();
        callBack();
    }
}
