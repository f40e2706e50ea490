/*
 * Shows the button while the login bonus data asks for it, and opens the bonus window on a click.
 */
namespace EducationUI;

/// <summary>Leads from the main screen to the login bonus.</summary>
public partial class LoginBonusSideBtn : SideButton
{
    protected override string redPointKey => RedPointKey.LoginBonusSideBtn;

    protected override bool isOpen => educationData.loginBonusDataRoot?.shouldShowSideButton() == true;

    public override void reload(EducationNode educationNode)
    {
        base.reload(educationNode);
        // Visibility is only worked out again on request, so both unlocking and a change of the
        // opening times must trigger it.
        Scope.Listen(educationData.loginBonusDataRoot, it => it.unlockSystemEvent += reloadVisible);
        Scope.Listen(educationData.loginBonusDataRoot?.openData, it => it.changeOpenAction += _ => reloadVisible());
    }

    protected override void onClickAction() => PopupManager.Instance.ShowWindow(new LoginBonusWindow());
}
