using EducationUI;

namespace Game.Screens;

/// <summary>
/// What all side buttons share: seen in the main line when their feature is open, a badge, a tap that the tutorial holds back. A feature says
/// in its own button what opens it, which badge it has and what a tap does.
/// </summary>
public abstract class SideButton : Button, ISideBtn
{
    protected EducationNode educationNode { get; private set; } = null!;

    protected EducationData educationData => educationNode.mainData;

    public Action? visibleChangeEvent { get; set; }

    public RedPointObj? redPointObj { get; private set; }

    /// <summary>None for a button without a badge.</summary>
    protected virtual string? redPointKey => null;

    /// <summary>What opens its feature. None for one that isn't there at all.</summary>
    protected virtual UnlockSystemData? unlockData => null;

    protected virtual bool isOpen => unlockData is { isUnlock: true };

    /// <summary>A tap does nothing now.</summary>
    protected virtual bool IsHeldBack => GuideDataHandler.Instance.IsGuiding;

    /// <summary>A button that follows more calls this first, then adds to its <c>Scope</c>.</summary>
    public virtual void reload(EducationNode educationNode)
    {
        Scope.Renew(educationNode);
        this.educationNode = educationNode;
        Scope.Listen(educationNode, it => it.changeBattleModeEvent += reloadVisible);
        Scope.BindUnlock(unlockData, _ => reloadVisible());
        if (redPointKey is { } key)
            redPointObj = Scope.BindBadge(key, onRedPointStatusChange);
        Clicked.Add(Tapped);
    }

    public void reloadVisible()
    {
        var isSeen = educationNode.inNormalBattle && isOpen;
        if (Visible == isSeen)
            return;

        Visible = isSeen;
        visibleChangeEvent?.Invoke();
    }

    protected abstract void onClickAction();

    protected virtual void onRedPointStatusChange(RedPointObj badge) =>
        (GetController("redPointStatus") ?? GetController("isRedPoint") ?? GetController("redPoint"))?.ShowBadge(badge);

    private void Tapped()
    {
        if (!IsHeldBack)
            onClickAction();
    }
}
