using SettingUI;

namespace Game.Meta;

/// <summary>Reminds a guest that his game lives on this machine only.</summary>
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
