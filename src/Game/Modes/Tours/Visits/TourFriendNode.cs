namespace TourUI;

/// <summary>Portrait and name of a raid's or ruin's target.</summary>
public partial class TourFriendNode
{
    public void reload(TourData tourData)
    {
        nameLabel.Text = Markup.Escape(tourData.friend.userName);
        avatarNode.ShowAvatar(tourData.friend.avatarId);
    }
}
