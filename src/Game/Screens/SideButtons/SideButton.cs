using EducationUI;

namespace Game.Screens;

/// <summary>
/// The base of side buttons: visible in the main line when their feature is unlocked, with a badge, and blocked by the tutorial. A subclass
/// sets its feature's unlock, its badge and the action of a tap.
/// </summary>
public abstract class SideButton : Button, ISideBtn
{
    protected EducationNode educationNode { get; private set; } = null!;

    protected EducationData educationData => educationNode.mainData;

    public Action? visibleChangeEvent { get; set; }

    public RedPointObj? redPointObj { get; private set; }

    public virtual bool isCalling => redPointObj is { isFree: true };

    /// <summary>Null for a button without a badge.</summary>
    protected virtual string? redPointKey => null;

    /// <summary>The unlock of its feature. Null if the feature doesn't exist in this build.</summary>
    protected virtual UnlockSystemData? unlockData => null;

    protected virtual bool isOpen => unlockData is { isUnlock: true };

    /// <summary>Whether a tap is ignored now.</summary>
    protected virtual bool IsHeldBack => GuideDataHandler.Instance.IsGuiding;

    /// <summary>A subclass that listens to more events calls this first, then adds them to its <c>Scope</c>.</summary>
    public virtual void reload(EducationNode educationNode)
    {
        Scope.Renew(educationNode);
        this.educationNode = educationNode;
        Scope.Listen(educationNode, it => it.changeBattleModeEvent += reloadVisible);
        Scope.BindUnlock(unlockData, _ => reloadVisible());
        if (redPointKey is { } key)
        {
            redPointObj = educationNode.redPointManager.getRedPointObj(key);
            Scope.BindBadge(redPointObj, onRedPointStatusChange);
        }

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

    /// <summary>Shortens the units of time: "22小時35分鐘" is wider than the button's disc, "22時35分" is not.</summary>
    protected static string Short(string time)
    {
        var units = LocalizableDataHandler.Instance;
        return time.Replace(units.TimeUnitH, LocalizedUtils.StringForKey("时")).Replace(units.TimeUnitM, LocalizedUtils.StringForKey("分"));
    }

    protected abstract void onClickAction();

    protected virtual void onRedPointStatusChange(RedPointObj badge)
    {
        (GetController("redPointStatus") ?? GetController("isRedPoint") ?? GetController("redPoint"))?.ShowBadge(badge);
        GetController("isQuiet")?.SelectedIndex = isCalling ? 0 : 1;
    }

    private void Tapped()
    {
        if (!IsHeldBack)
            onClickAction();
    }
}
