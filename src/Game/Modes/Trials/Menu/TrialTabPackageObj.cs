namespace Game.Modes;

/// <summary>The main screen's page for the trials.</summary>
// TODO: trials - their page
public sealed class TrialTabPackageObj : EduTabPackageObj
{
    public override string packageName => "TrialUI";
}
