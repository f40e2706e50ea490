using SettingUI;

namespace Game.Meta;

/// <summary>Asks for the external service that has the player's account. Only for systems with such services.</summary>
public sealed class BindSelectWindow : PopupWindow<BindSelectMainNode, BindSelectNode>
{
    protected override void OnInit()
    {
        base.OnInit();
        viewNode.appleBtn.Clicked.Add(() => Bind(AccountBindType.Apple));
        viewNode.facebookBtn.Clicked.Add(() => Bind(AccountBindType.Facebook));
        viewNode.closeButton.Clicked.Add(CloseBtnEvent);
    }

    private void Bind(string bindType)
    {
        educationNode.gotoBindAccountByPlatform(bindType);
        CloseBtnEvent();
    }
}
