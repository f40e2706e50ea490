namespace TourUI;

/// <summary>Portrait and name of the one who is raided or ruined.</summary>
// TODO: friend cards - reload from a FriendModel
public partial class TourFriendNode
{
    public void reload(TourData tourData)
    {
        nameLabel.Text = tourData.friend.userName;
        avatarNode.ShowAvatar(tourData.friend.avatarId);
    }
}
