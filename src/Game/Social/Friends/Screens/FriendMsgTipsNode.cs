using Messages;

namespace EducationUI;

/// <summary>The banner for a raid or a ruin by another player.</summary>
public partial class FriendMsgTipsNode
{
    private const float ShareOfHeight = 0.15f;

    /// <summary>Called when a banner has left.</summary>
    public Action? callback { get; set; }

    public bool displayAnime { get; private set; }

    public void reload(EducationNode mainNode, FriendMsgModel msgModel)
    {
        var sender = msgModel.getShowObj(mainNode.mainData);
        nameLabel.Text = $"【{Markup.Escape(sender.userName)}】";
        avatarNode.reloadAvatar(sender.avatarData);
        textLabel.Text = FriendMsgText.Received(mainNode.mainData, msgModel);

        (displayAnime, Visible, Alpha) = (true, true, 1);
        SetPosition(-Width, ShareOfHeight * UIRoot.Instance.Height);
        UIAction.createSequence(this)
            .Append(UITweenConvert.moveXTo(this, 0, 0.3f).WithEase(Ease.OutQuad))
            .Wait(2)
            .Append(UITweenConvert.fadeTo(this, 0, 0.3f))
            .Call(() =>
            {
                Visible = displayAnime = false;
                callback?.Invoke();
            });
    }
}
