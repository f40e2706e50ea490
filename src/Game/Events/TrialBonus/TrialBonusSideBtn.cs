namespace EducationUI;

/// <summary>Leads from the main screen to the trial bonus.</summary>
public partial class TrialBonusSideBtn : BonusSideButton
{
    protected override IBonusLadder Bonus => educationData.trialBonusDataRoot;

    protected override string redPointKey => RedPointKey.TrialBonus;

    protected override void onClickAction() => PopupManager.Instance.ShowWindow(new TrialBonusWindow());
}
