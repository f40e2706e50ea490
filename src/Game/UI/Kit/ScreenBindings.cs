using EducationUI;

namespace Game.UI;

/// <summary>What screens follow most often. Each binding shows the present state at once, and again after every change.</summary>
public static class ScreenBindings
{
    /// <summary>
    /// The first line of a component's <c>reload</c>: empties the scope now, and again when the main screen ends.
    /// </summary>
    /// <param name="main">The running one unless given.</param>
    public static void Renew(this Scope scope, EducationNode? main = null)
    {
        scope.Clear();
        scope.Listen(main ?? EducationNode.Instance, it => it.onDestroyAction += scope.Clear);
    }

    /// <summary>Shows the badge of that key on the pages of a controller; see <see cref="ShowBadge"/>.</summary>
    public static RedPointObj BindBadge(this Scope scope, string key, Controller mark) =>
        scope.BindBadge(key, badge => mark.ShowBadge(badge));

    public static RedPointObj BindBadge(this Scope scope, string key, Action<RedPointObj> show) =>
        scope.BindBadge(Main.redPointManager.getRedPointObj(key), show);

    public static RedPointObj BindBadge(this Scope scope, RedPointObj badge, Action<RedPointObj> show)
    {
        scope.Listen(badge, it => it.statusChangeEvent += show);
        show(badge);
        return badge;
    }

    /// <summary>One mark for several badges that have no common parent.</summary>
    public static void BindBadges(this Scope scope, IEnumerable<string> keys, Controller mark)
    {
        var union = new RedPointInterface([.. keys.Select(Main.redPointManager.getRedPointObj)]);
        scope.Defer(union.Dispose);
        union.statusChangeEvent += mark.ShowBadge;
        mark.ShowBadge(union);
    }

    /// <summary>
    /// Selects the page "redPoint", "new" or "upgrade", the first that is lit and that the controller has, or else "normal" or
    /// its first page. One without these names shows the red dot on its second page.
    /// </summary>
    public static void ShowBadge(this Controller mark, IBadge badge)
    {
        if (badge.isRedPoint && mark.HasPage("redPoint"))
            mark.SelectedPage = "redPoint";
        else if (badge.isNew && mark.HasPage("new"))
            mark.SelectedPage = "new";
        else if (badge.isUpgrade && mark.HasPage("upgrade"))
            mark.SelectedPage = "upgrade";
        else if (badge.isRedPoint)
            mark.SelectedIndex = 1;
        else if (mark.HasPage("normal"))
            mark.SelectedPage = "normal";
        else
            mark.SelectedIndex = 0;
    }

    /// <param name="unlock">None for what is always open.</param>
    /// <param name="show">Gets whether it is open.</param>
    public static void BindUnlock(this Scope scope, UnlockSystemData? unlock, Action<bool> show)
    {
        scope.Listen(unlock, it => it.unlockSystemAction += _ => show(it.isUnlock));
        show(unlock?.isUnlock ?? true);
    }

    /// <param name="isLocked">Shows its second page until the feature opens.</param>
    public static void BindUnlock(this Scope scope, UnlockSystemData? unlock, Controller isLocked) =>
        scope.BindUnlock(unlock, isOpen => isLocked.SelectedIndex = isOpen ? 0 : 1);

    /// <summary>Follows how much the player has of one resource.</summary>
    public static void BindResource(this Scope scope, int resourceType, Action show)
    {
        scope.Listen(Main.mainData, it => it.changeResourceEvent += changed =>
        {
            if (changed == resourceType)
                show();
        });
        show();
    }

    /// <summary>Hears a notification; of <see cref="NotificationCenter.Default"/> unless another centre is given.</summary>
    public static void Hear(this Scope scope, string name, NotificationDelegate handler, NotificationCenter? center = null)
    {
        var target = new object();
        center ??= NotificationCenter.Default;
        center.Register(name, target, handler);
        scope.Defer(() => center.RemoveRegister(name, target, null));
    }

    /// <summary>For a tap on something that may be locked: false, after telling the player what he still has to do.</summary>
    public static bool IsOpenOrTell(this UnlockSystemData unlock)
    {
        if (!unlock.isUnlock)
            Global.Instance.showNoticeInformationNodeByString(unlock.getLockDesc(Main.mainData), default);
        return unlock.isUnlock;
    }

    private static EducationNode Main =>
        EducationNode.Instance ?? throw new InvalidOperationException("This binding needs the main screen.");
}
