namespace TourUI;

/// <summary>Portrait and name of the one who is raided or ruined.</summary>
public partial class TourFriendNode
{
    public void reload(TourData tourData)
    {
        nameLabel.Text = Markup.Escape(tourData.friend.userName);
        avatarNode.ShowAvatar(tourData.friend.avatarId);
    }
}
