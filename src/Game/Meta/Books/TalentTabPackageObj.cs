namespace Game.Meta;

/// <summary>The main screen's page for the schools and minds.</summary>
// TODO: schools - their page
public sealed class TalentTabPackageObj : EduTabPackageObj
{
    public override string packageName => "TalentUI";
}
