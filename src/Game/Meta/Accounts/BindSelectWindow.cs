using SettingUI;

namespace Game.Meta;

/// <summary>Asks at which outside service the player has his account. For systems that have such services.</summary>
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
