using CommonUI;

namespace Game.UI;

/// <summary>A notice of the server to all players, shown before the game begins.</summary>
/// <param name="callback">Called once, when the player has closed it.</param>
public sealed class NoticeWindow(string title, string notice, Action? callback = null) : PopupWindow<NoticeMainNode, NoticeNode>
{
    private const float MostSpare = 800;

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
        var text = viewNode.descLabel.GetChild<RichTextField>("title")!;
        text.LinkClicked.Add(FollowLink);
        viewNode.Height -= Math.Clamp(viewNode.descLabel.Height - text.Height, 0, MostSpare); // short news on a small sheet
        viewNode.okBtn.Text = LocalizedUtils.StringForKey("好的");
        viewNode.okBtn.Clicked.Add(CloseBtnEvent);
    }

    /// <summary>Links do nothing while the game loads.</summary>
    private void FollowLink(EventContext link)
    {
        if (HasMainScreen && link.Data is string { Length: > 0 } href)
            educationNode.clickDescLink(href);
    }
}
