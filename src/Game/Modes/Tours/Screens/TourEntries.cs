using EducationUI;

namespace TourUI;

/// <summary>The button of the house, with its badge.</summary>
public partial class HouseBtn
{
    public void reload(EducationNode educationNode)
    {
        Scope.Renew(educationNode);
        Scope.BindBadge(RedPointKey.House, redPointStatus);
    }
}

/// <summary>The button of the friends window, with its badge.</summary>
public partial class FriendBtn
{
    public void reload(EducationNode educationNode)
    {
        Scope.Renew(educationNode);
        Scope.BindBadge(RedPointKey.Friend, redPointStatus);
    }
}
