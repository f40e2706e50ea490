using SettingUI;

namespace Game.Meta;

/// <summary>Asks at which outside service the player has his account. For systems that have such services.</summary>
public sealed class BindSelectWindow : PopupWindow<BindSelectMainNode>
{
    protected override void OnInit()
    {
        base.OnInit();
        var view = mainNode!.adapterNode.mainNode;
        view.appleBtn.Clicked.Add(() => Bind(AccountBindType.Apple));
        view.facebookBtn.Clicked.Add(() => Bind(AccountBindType.Facebook));
        view.closeButton.Clicked.Add(CloseBtnEvent);
    }

    private void Bind(string bindType)
    {
        educationNode.gotoBindAccountByPlatform(bindType);
        CloseBtnEvent();
    }
}
