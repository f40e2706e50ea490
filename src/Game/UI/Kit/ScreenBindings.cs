using EducationUI;

namespace Game.UI;

/// <summary>Bindings for values that screens often follow. Each shows the current value at once, and again after every change.</summary>
public static class ScreenBindings
{
    /// <summary>
    /// The first line of a component's <c>reload</c>: clears the scope now, and again when the main screen ends.
    /// </summary>
    /// <param name="main">By default the current one.</param>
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
        scope.Listen(badge, it => it.statusChangeEvent += changed => Entrance.Of(() => show(changed)));
        show(badge);
        return badge;
    }

    /// <summary>One mark for several badges without a common parent.</summary>
    public static void BindBadges(this Scope scope, IEnumerable<string> keys, Controller mark)
    {
        var union = new RedPointInterface([.. keys.Select(Main.redPointManager.getRedPointObj)]);
        scope.Defer(union.Dispose);
        union.statusChangeEvent += changed => Entrance.Of(() => mark.ShowBadge(changed));
        mark.ShowBadge(union);
    }

    /// <summary>
    /// Selects the first of the pages "redPoint", "new" and "upgrade" that is lit and that the controller has, or else "normal" or
    /// its first page. A controller without these names shows the red dot on its second page.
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

    /// <param name="unlock">Null for a feature that is always unlocked.</param>
    /// <param name="show">Gets whether it is unlocked.</param>
    public static void BindUnlock(this Scope scope, UnlockSystemData? unlock, Action<bool> show)
    {
        scope.Listen(unlock, it => it.unlockSystemAction += _ => show(it.isUnlock));
        show(unlock?.isUnlock ?? true);
    }

    /// <param name="isLocked">Shows its second page until the feature is unlocked.</param>
    public static void BindUnlock(this Scope scope, UnlockSystemData? unlock, Controller isLocked) =>
        scope.BindUnlock(unlock, isOpen => isLocked.SelectedIndex = isOpen ? 0 : 1);

    /// <summary>Takes a step when the feature unlocks, or at once if it is unlocked already.</summary>
    /// <param name="unlock">Null for a feature that is always unlocked.</param>
    public static void OnceUnlocked(this Scope scope, UnlockSystemData? unlock, Action then)
    {
        if (unlock is { isUnlock: false })
            scope.Listen(unlock, it => it.unlockSystemAction += _ => then());
        else
            then();
    }

    /// <summary>Follows the player's amount of a resource.</summary>
    public static void BindResource(this Scope scope, int resourceType, Action show) => scope.BindResources([resourceType], show);

    public static void BindResources(this Scope scope, IReadOnlyList<int> resourceTypes, Action show)
    {
        scope.Listen(Main.mainData, it => it.changeResourceEvent += changed =>
        {
            if (resourceTypes.Contains(changed))
                show();
        });
        show();
    }

    /// <summary>Subscribes to a notification of <see cref="NotificationCenter.Default"/>.</summary>
    public static void Hear(this Scope scope, string name, NotificationDelegate handler)
    {
        var target = new object();
        var center = NotificationCenter.Default;
        center.Register(name, target, handler);
        scope.Defer(() => center.RemoveRegister(name, target, null));
    }

    /// <summary>For a tap on something that may be locked: if it is, tells the player how to unlock it and returns false.</summary>
    public static bool IsOpenOrTell(this UnlockSystemData unlock)
    {
        if (!unlock.isUnlock)
            Toast.ShowText(unlock.getLockDesc(Main.mainData));
        return unlock.isUnlock;
    }

    private static EducationNode Main =>
        EducationNode.Instance ?? throw new InvalidOperationException("This binding needs the main screen.");
}
