/*
 * Shows an ally's trial with its rewards and a countdown, and opens it on a tap. reload stores the
 * trial that the countdown and onClickAction read, so it has to run before the row is used.
 */
using CommonUI;

namespace ClanUI;

/// <summary>An ally's mystery trial, with the button to enter it.</summary>
public partial class ClanTrialCellNode
{
    private EducationData educationData = null!;
    private ClanMemMysteryTrialObject obj = null!;

    /// <summary>
    /// Becomes negative after the end. The countdown cuts it off at 0, while the tap needs the
    /// sign.
    /// </summary>
    private int SecondsLeft => obj.trialModel.EndTime - NTPManager.Instance.time;

    protected override void OnCreated() => joinBtn.Clicked.Add(onClickAction);

    public void reload(ClanMemMysteryTrialObject obj, EducationData educationData)
    {
        Scope.Renew(educationData.mainNode);
        (this.obj, this.educationData) = (obj, educationData);
        var prize = educationData.equipmentDataRoot.getData(obj.trialModel.Equipment);
        nameLabel.Text = LocalizedUtils.Format("[{1}]发现了[{0}]试炼", prize?.name, obj.memModel.ShownName);
        // If the trial's equipment is unknown, the row stays in the list with no rewards.
        rewardList.Fill(prize == null ? [] : educationData.getMysteryTrialRewardByEquipmentId(prize.id),
            static (ItemNode1 cell, SimpleRewardConfig reward) => cell.reload(reward));
        Scope.EverySecond(reloadMysteryEndTime);
    }

    private void reloadMysteryEndTime() =>
        timeLabel.Text = DateTimeFormatter.Default2Unit.GetFormatString(Math.Max(0, SecondsLeft));

    private void onClickAction()
    {
        // Checked at the tap, because the countdown does not remove an ended trial from the list.
        // At exactly 0 seconds it can still be entered.
        if (SecondsLeft < 0)
        {
            Toast.Show("该神秘试炼已关闭");
            return;
        }

        // The shared trial root is marked as an ally's trial after ResumeMystery and before
        // AimAtMystery, whose result decides whether the window opens.
        educationData.ResumeMystery(educationData.trial22Obj, obj.mysteryData.equipment);
        var root = Trial22DataHandler.Instance.dataRoot;
        (root.isClanMemMystery, root.clanMemMysteryData) = (true, obj.mysteryData);
        if (educationData.AimAtMystery(root))
            PopupManager.Instance.ShowWindow(TrialWindow.GetTrialWindowByDataRoot(root));
    }
}
