namespace ClanUI;

/// <summary>A member's text, in a bubble beside his portrait.</summary>
public partial class ClanChatContentCellNode
{
    private const float WidestText = 1200;

    public void reload(EducationData educationData, TimMsgObj msg)
    {
        var isOwn = msg.userId == educationData.accountData?.userId;
        type.SelectedPage = isOwn ? "self" : "other";
        playerLabel.Text = ChatLines.Speaker(educationData, msg, ownTag: msg.roleName);
        if (isOwn)
            playerPhoto.reloadAvatar(educationData.playerData.curAvatar);
        else
            playerPhoto.ShowAvatar(msg.avatarId);
        ChatLines.Write(textLabel, msg.finalText, WidestText);
    }
}

/// <summary>A notice, or any line of the folded chat.</summary>
public partial class ClanChatViewCellNode
{
    public void reload(EducationData educationData, TimMsgObj msg, Action<TimMsgObj> clickTextLinkAction, float fitWidth)
    {
        var isSpoken = msg.type == TimMsgObj.TypeText || msg.donateModel != null;
        type.SelectedPage = isSpoken ? "chat" : "annunciate";
        var speaker = isSpoken ? $"{ChatLines.Speaker(educationData, msg, ownTag: LocalizedUtils.StringForKey("我"))}：" : "";
        Width = fitWidth;
        ChatLines.Write(textLabel, speaker + msg.finalText, fitWidth - textLabel.X);
        Scope.On(textLabel.LinkClicked, () => clickTextLinkAction(msg));
    }
}

file static class ChatLines
{
    /// <summary>Role and name. The player's own lines show his current name, in gold.</summary>
    public static string Speaker(EducationData hub, TimMsgObj msg, string ownTag) => msg.userId == hub.accountData?.userId
        ? StringConvert.colorString(Markup.Escape($"[{ownTag}]{hub.playerData.showName}"), "#ffaa00")
        : Markup.Escape($"[{msg.roleName}]{msg.name}");

    /// <summary>Makes the label as wide as the text, up to the width at which it wraps.</summary>
    public static void Write(TextField label, string text, float widest)
    {
        (label.AutoSize, label.Text) = (AutoSize.Both, text);
        if (label.Width > widest)
            (label.AutoSize, label.Width) = (AutoSize.Height, widest);
    }
}
