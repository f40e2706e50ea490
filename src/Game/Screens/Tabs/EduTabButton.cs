namespace EducationUI;

public partial class EduTabButton
{
    private RedPointObj? redPointObj;

    /// <summary>Its badge may say that something is new.</summary>
    public bool showNew { get; set; } = true;

    public void reloadRedPoint(RedPointObj badge)
    {
        Forget();
        redPointObj = badge;
        badge.statusChangeEvent += onRedPointStatusChange;
        onRedPointStatusChange(badge);
    }

    public override void Dispose()
    {
        Forget();
        base.Dispose();
    }

    private void onRedPointStatusChange(RedPointObj badge) => redPointStatus.SelectedPage =
        showNew && badge.isNew ? "new" : badge.isRedPoint ? "redPoint" : badge.isUpgrade ? "upgrade" : "normal";

    private void Forget()
    {
        if (redPointObj != null)
            redPointObj.statusChangeEvent -= onRedPointStatusChange;
        redPointObj = null;
    }
}
