using EducationUI;

namespace Game.UI;

/// <summary>A rule of a <see cref="BadgeWatcher"/>, which is evaluated again whenever one of its events is raised.</summary>
public abstract class Rule<TSelf>(Scope scope) where TSelf : Rule<TSelf>
{
    private Action? checks;

    /// <summary>Adds events of one object: <c>.On(task, (it, rule) => it.claimEvent += rule.Check)</c>.</summary>
    public TSelf On<T>(T? source, Action<T, TSelf> subscribe) where T : class
    {
        scope.Listen(source, it => subscribe(it, (TSelf)this));
        return (TSelf)this;
    }

    /// <summary>Checks whenever the player's amount of that resource changes.</summary>
    public TSelf OnResource(int resourceType) =>
        On(EducationNode.Instance!.mainData, (it, _) => it.changeResourceEvent += changed =>
    {
        if (changed == resourceType)
            Check();
    });

    /// <summary>Checks when that feature is unlocked.</summary>
    public TSelf OnUnlock(UnlockSystemData? unlock) => On(unlock, (it, _) => it.unlockSystemAction += Check);

    /// <summary>Evaluates the rule now. The overloads are handlers for events with arguments.</summary>
    public void Check() => checks?.Invoke();

    public void Check<T>(T _) => Check();

    public void Check<T1, T2>(T1 _, T2 __) => Check();

    public void Check<T1, T2, T3>(T1 _, T2 __, T3 ___) => Check();

    /// <summary>Runs the action now, and at every check from now on.</summary>
    protected TSelf Keep(Action check)
    {
        checks += check;
        check();
        return (TSelf)this;
    }
}

/// <summary>The conditions that light and lock one badge.</summary>
public sealed class BadgeRule(RedPointObj node, Scope scope) : Rule<BadgeRule>(scope)
{
    public RedPointObj Node => node;

    /// <summary>Something free waits for the player, such as a reward or a ticket.</summary>
    public BadgeRule Dot(Func<bool> isLit) => Keep(() => node.isRedPoint = node.isFree = isLit());

    /// <summary>The same red dot for what costs something or is only news. It doesn't call from the main screen.</summary>
    public BadgeRule Offer(Func<bool> isLit) => Keep(() => node.isRedPoint = isLit());

    public BadgeRule New(Func<bool> isLit) => Keep(() => node.isNew = isLit());

    public BadgeRule Upgrade(Func<bool> isLit) => Keep(() => node.isUpgrade = isLit());

    public BadgeRule Locked(Func<bool> isLocked) => Keep(() => node.isLocked = isLocked());

    /// <param name="unlock">Null for a feature that is always unlocked.</param>
    public BadgeRule LockedUntil(UnlockSystemData? unlock) => Locked(() => unlock is { isUnlock: false }).OnUnlock(unlock);
}

/// <summary>Badges that are created anew when their items change; see <see cref="BadgeWatcher.Group"/>.</summary>
public sealed class GroupRule : Rule<GroupRule>
{
    internal GroupRule(Scope scope, Action watch) : base(scope) => Keep(watch);
}
