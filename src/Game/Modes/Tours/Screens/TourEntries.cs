using EducationUI;

namespace TourUI;

/// <summary>The way to the house, with its badge.</summary>
public partial class HouseBtn
{
    public void reload(EducationNode educationNode)
    {
        Scope.Renew(educationNode);
        Scope.BindBadge(RedPointKey.House, redPointStatus);
    }
}

/// <summary>The way to the friends, with its badge.</summary>
public partial class FriendBtn
{
    public void reload(EducationNode educationNode)
    {
        Scope.Renew(educationNode);
        Scope.BindBadge(RedPointKey.Friend, redPointStatus);
    }
}
