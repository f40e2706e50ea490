namespace EducationUI;

public partial class EduTabButton
{
    /// <summary>Whether its badge may show "new".</summary>
    public bool showNew { get; set; } = true;

    public void reloadRedPoint(RedPointObj badge)
    {
        Scope.Renew();
        Scope.BindBadge(badge, onRedPointStatusChange);
    }

    private void onRedPointStatusChange(RedPointObj badge) => redPointStatus.SelectedPage =
        showNew && badge.isNew ? "new" : badge.isRedPoint ? "redPoint" : badge.isUpgrade ? "upgrade" : "normal";
}
