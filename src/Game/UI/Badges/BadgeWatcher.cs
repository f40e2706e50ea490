using EducationUI;

namespace Game.UI;

/// <summary>
/// Controls the badges of one feature. Subclasses lie in the feature's folder and are found by <see cref="RedPointManager"/>, which
/// starts them with the first battle and removes their subscriptions at the end. See docs/screens/badges.md.
/// </summary>
public abstract class BadgeWatcher
{
    protected EducationNode educationNode { get; private set; } = null!;

    protected EducationData educationData => educationNode.mainData;

    protected UnlockSystemDataRoot Unlocks => educationData.unlockSystemDataRoot;

    /// <summary>
    /// The scope for badges and other subscriptions: the watcher's own, or that of the running <see cref="Group"/>.
    /// </summary>
    protected Scope Scope { get; private set; } = null!;

    internal void Start(EducationNode main, Scope scope)
    {
        (educationNode, Scope) = (main, scope);
        Watch();
    }

    /// <summary>Creates the feature's badges with their parents and conditions.</summary>
    protected abstract void Watch();

    /// <param name="under">The key of its parent; null leaves the parent unchanged.</param>
    protected BadgeRule Badge(string key, string? under = null)
    {
        var badges = educationNode.redPointManager;
        var rule = new BadgeRule(badges.getRedPointObj(key), Scope);
        if (under != null)
        {
            rule.Node.parent = badges.getRedPointObj(under);
            Scope.Defer(() => rule.Node.parent = null);
        }

        return rule;
    }

    /// <summary>
    /// For badges whose items change: mails, the tasks of a season. Runs <paramref name="watch"/> now and again at the
    /// events given to <see cref="Rule{TSelf}.On"/>; each time, the previous badges are removed from their parents and
    /// unsubscribed.
    /// </summary>
    protected GroupRule Group(Action watch)
    {
        var (outer, key) = (Scope, new object());
        return new GroupRule(outer, () =>
        {
            var before = Scope;
            Scope = outer.Fresh(key);
            try
            {
                watch();
            }
            finally
            {
                Scope = before;
            }
        });
    }
}
