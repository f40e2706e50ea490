using CommonUI;

namespace Game.UI;

/// <summary>News that the server has for everybody, before the game begins.</summary>
/// <param name="callback">Called once, when the player has read it.</param>
public sealed class NoticeWindow(string title, string notice, Action? callback) : PopupWindow<NoticeMainNode>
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
        var node = mainNode!.adapterNode.mainNode;
        node.background.Text = LocalizedUtils.StringForKey("公告");
        node.nameLabel.Text = title;
        node.descLabel.Text = notice;
        node.okBtn.Clicked.Add(CloseBtnEvent);
    }
}
