/*
 * Leads from a tap on the enter button to a paid run or sweep. MayEnter checks the conditions, a
 * trial with a forced weapon type asks first in an alert, and enterTrial then chooses between
 * leaving for the battle and sweeping on the spot. The cost is paid only after the click
 * animation, at the head of either ending.
 */
namespace Game.Modes;

/// <summary>Starts the run or the sweep. The window ignores further taps meanwhile.</summary>
public sealed partial class TrialWindow
{
    private void onClickEnterBtn()
    {
        if (!Touchable || !MayEnter())
            return;

        // A value of -1 stands for no forced weapon; otherwise the alert receives enterTrial as
        // its callback.
        if (trialDataRoot.config.forceWeaponType == -1)
            enterTrial();
        else
            PopupManager.Instance.ShowWindow(new TrialEquipAlertWindow(trialDataRoot, enterTrial));
    }

    /// <summary>If not, the player is told why.</summary>
    private bool MayEnter()
    {
        if (educationNode.checkRewardChannelFobbiden(trialDataRoot.channel))
            return false;

        if (!curTrialData.isUnlocked)
        {
            Toast.Show("尚未解锁");
            return false;
        }

        if (!educationData.checkEnergyEnough(trialDataRoot.config.energy, curTrialData.energy))
        {
            educationNode.ResourceNotEnough(Resource.TrialEnergy);
            return false;
        }

        if (Key != TrialKey.Mystery)
            return true;
        // The end of a mystery trial is judged by network time, so without an effective clock
        // nobody enters.
        if (!NTPManager.Instance.isEffective)
            return false;
        if (!IsMystery || !IsOver)
            return true;

        // The trial ran out while its window was open, so the window goes too.
        CloseBtnEvent();
        return false;
    }

    private void enterTrial()
    {
        // The alert may call back later, when this window is gone or already busy, so the check in
        // onClickEnterBtn is not enough.
        if (IsDisposed || !Touchable)
            return;

        if (!educationData.canSweepTrial(trialDataRoot, curTrialData))
        {
            educationNode.LeaveForTrial(curTrialData, this, () => viewNode.clickAni.Play(enterTrialImmediate));
            return;
        }

        // Taps stay off until Sweep has finished, which keeps a second tap from paying again
        // during the animation.
        Touchable = false;
        viewNode.clickAni.Play(Sweep);
    }

    /// <summary>The battle closes this window when the run begins.</summary>
    private void enterTrialImmediate()
    {
        Pay();
        educationNode.EnterTrial(curTrialData);
    }

    private void Sweep()
    {
        Pay();
        educationNode.battleObject.SweepTrial(curTrialData);
        Touchable = true;
    }

    private void Pay() => educationData.costEnergy(trialDataRoot.config.energy, curTrialData.energy);
}
