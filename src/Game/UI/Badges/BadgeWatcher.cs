using EducationUI;

namespace Game.UI;

/// <summary>
/// Lights the badges of one feature. A subclass lies in the feature's folder and is found by <see cref="RedPointManager"/>, which
/// starts it with the first battle and takes its subscriptions back at the end. See docs/badges.md.
/// </summary>
public abstract class BadgeWatcher
{
    protected EducationNode educationNode { get; private set; } = null!;

    protected EducationData educationData => educationNode.mainData;

    protected UnlockSystemDataRoot Unlocks => educationData.unlockSystemDataRoot;

    /// <summary>
    /// Where <see cref="Badge"/> and other subscriptions go: the watcher's own scope, or that of the running <see cref="Group"/>.
    /// </summary>
    protected Scope Scope { get; private set; } = null!;

    internal void Start(EducationNode main, Scope scope)
    {
        (educationNode, Scope) = (main, scope);
        Watch();
    }

    /// <summary>Says which badges the feature has, where they hang and what lights them.</summary>
    protected abstract void Watch();

    /// <param name="under">The key of its parent; without one, the parent stays as it is.</param>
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
    /// For badges whose items come and go: mails, the tasks of a season. Runs <paramref name="watch"/> now and again at the
    /// events given to <see cref="Rule{TSelf}.On"/>; each time the badges of the run before leave their parents and stop
    /// listening.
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
