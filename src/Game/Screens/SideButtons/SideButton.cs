using EducationUI;

namespace Game.Screens;

/// <summary>
/// What all side buttons share: seen in the main line when their feature is open, a badge, a tap that the tutorial holds back. A feature says
/// in its own button what opens it, which badge it has and what a tap does.
/// </summary>
public abstract class SideButton : Button, ISideBtn
{
    protected EducationNode? educationNode { get; private set; }

    public Action? visibleChangeEvent { get; set; }

    public RedPointObj? redPointObj { get; private set; }

    /// <summary>None for a button without a badge.</summary>
    protected virtual string? redPointKey => null;

    /// <summary>What opens its feature. None for one that isn't there at all.</summary>
    protected virtual UnlockSystemData? unlockData => null;

    protected virtual bool isOpen => unlockData is { isUnlock: true };

    public virtual void reload(EducationNode educationNode)
    {
        onDestroy();
        this.educationNode = educationNode;
        educationNode.onDestroyAction += onDestroy;
        educationNode.changeBattleModeEvent += reloadVisible;
        if (unlockData is { } unlock)
            unlock.unlockSystemAction += OnUnlocked;
        if (redPointKey is { } key)
        {
            redPointObj = educationNode.redPointManager.getRedPointObj(key);
            redPointObj.statusChangeEvent += reloadRedPoint;
            reloadRedPoint(redPointObj);
        }

        Clicked.Add(Tapped);
        reloadVisible();
    }

    public void reloadVisible()
    {
        var isSeen = educationNode!.inNormalBattle && isOpen;
        if (Visible == isSeen)
            return;

        Visible = isSeen;
        visibleChangeEvent?.Invoke();
    }

    public override void Dispose()
    {
        onDestroy();
        base.Dispose();
    }

    // TODO: progression, shop and events - each button opens its window
    protected virtual void onClickAction() => educationNode!.onClickLockBtn();

    protected virtual void onDestroy()
    {
        if (educationNode == null)
            return;

        if (redPointObj != null)
            redPointObj.statusChangeEvent -= reloadRedPoint;
        redPointObj = null;
        if (unlockData is { } unlock)
            unlock.unlockSystemAction -= OnUnlocked;
        educationNode.changeBattleModeEvent -= reloadVisible;
        educationNode.onDestroyAction -= onDestroy;
        educationNode = null;
    }

    private void Tapped()
    {
        if (!GuideDataHandler.Instance.IsGuiding)
            onClickAction();
    }

    private void OnUnlocked(UnlockSystemData unlocked) => reloadVisible();

    private void reloadRedPoint(RedPointObj badge)
    {
        if (GetController("redPointStatus") is { } mark)
            mark.SelectedPage = badge.isRedPoint ? "redPoint" : badge.isNew ? "new" : badge.isUpgrade ? "upgrade" : "none";
    }
}
