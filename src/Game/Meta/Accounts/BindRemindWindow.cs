using SettingUI;

namespace Game.Meta;

/// <summary>Reminds a player without an account that his game is only saved on this machine.</summary>
public sealed class BindRemindWindow : BattleWindow<BindRemindMainNode, BindRemindNode>
{
    protected override void OnInit()
    {
        base.OnInit();
        educationData.setHadPopBindRemindWindow();
        viewNode.btn.Clicked.Add(btnEvent);
    }

    private void btnEvent()
    {
        if (educationData.hasBindAccount)
            return;

        educationNode.gotoBindAccount();
        CloseBtnEvent();
    }
}
