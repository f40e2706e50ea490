namespace EducationUI;

/// <summary>Leads from the right column to its event.</summary>
public partial class TreeHDSideBtn : EventSideButton
{
    protected override int OpenId => 326;

    protected override string Tab => Entry?.Data is TreeHDData { canClaimReward: true } ? HDModule.Chest : HDModule.Store;
}
