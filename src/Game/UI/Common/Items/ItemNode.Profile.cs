namespace CommonUI;

/// <summary>Portraits and titles in the cell.</summary>
public partial class ItemNode
{
    private void reloadAvatar(PlayerAvatarData avatarData)
    {
        loadContentNode<AvatarItemNode>(AvatarItemNode.URL).avatarNode.reloadAvatar(avatarData);
        nameLabel.Text = avatarData.RewardName;
    }

    /// <param name="count">Minutes; -1 for unlimited.</param>
    private void reloadTitle(PlayerTitleData titleData, double count)
    {
        var seconds = (int)(count * PlayerTitleData.TimeUnit);
        ShowTitle(titleData, seconds > 0 ? DateTimeFormatter.Default1Unit.GetFormatString(seconds) : "");
    }

    private void reloadRankTitle(PlayerTitleData titleData) => ShowTitle(titleData, LocalizedUtils.StringForKey("限时"));

    private void ShowTitle(PlayerTitleData titleData, string time)
    {
        var content = loadContentNode<TitleItemNode>(TitleItemNode.URL);
        content.plateNode.titleNode.reloadTitle(titleData);
        content.showTimeLabel.SelectedIndex = time == "" ? 0 : 1;
        (content.timeLabel.Text, nameLabel.Text) = (time, titleData.RewardName);
    }
}

public partial class AvatarItemNode : IItemContentNode
{
    public void reset() { }
}

public partial class TitleItemNode : IItemContentNode
{
    public void reset() { }
}
