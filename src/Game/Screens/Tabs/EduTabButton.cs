namespace EducationUI;

public partial class EduTabButton
{
    /// <summary>Whether its badge may show "new".</summary>
    public bool showNew { get; set; } = true;

    /// <summary>Whether an arrow shows that the player could pay for something behind it.</summary>
    public bool showGrowth { get; set; } = true;

    public void reloadRedPoint(RedPointObj badge)
    {
        Scope.Renew();
        Scope.BindBadge(badge, onRedPointStatusChange);
    }

    private void onRedPointStatusChange(RedPointObj badge)
    {
        redPointStatus.SelectedPage =
            showNew && badge.isNew ? "new" : badge.isRedPoint ? "redPoint" : badge.isUpgrade ? "upgrade" : "normal";
        call.SelectedPage = badge.isFree ? "free" : showGrowth && (badge.isRedPoint || badge.isUpgrade) ? "growth" : "none";
    }
}
