using CommonUI;

namespace Game.UI;

/// <summary>News that the server has for everybody, before the game begins.</summary>
/// <param name="callback">Called once, when the player has read it.</param>
public sealed class NoticeWindow(string title, string notice, Action? callback) : PopupWindow<NoticeMainNode, NoticeNode>
{
    private Action? callback = callback;

    public override void HideImmediately()
    {
        base.HideImmediately();
        var read = callback;
        callback = null;
        read?.Invoke();
    }

    protected override void OnInit()
    {
        base.OnInit();
        viewNode.background.Text = LocalizedUtils.StringForKey("公告");
        viewNode.nameLabel.Text = title;
        viewNode.descLabel.Text = notice;
        viewNode.okBtn.Clicked.Add(CloseBtnEvent);
    }
}
