namespace Game.UI;

/// <summary>
/// All badges of this visit of the main screen. It runs every <see cref="BadgeWatcher"/> from the first battle on.
/// </summary>
public sealed partial class RedPointManager : EducationObject
{
    private static readonly Type[] Watchers = [.. Subclasses.Of<BadgeWatcher>()];

    private readonly Dictionary<string, RedPointObj> redPointDict = [];
    private readonly Scope watching = new();

    /// <summary>The keys of the badges that are lit themselves, not because of one below them. Those behind a lock are left out.</summary>
    internal IEnumerable<string> LitByThemselves
    {
        get
        {
            var lit = redPointDict.Values
                .Where(static badge => (badge.isRedPoint || badge.isUpgrade || badge.isNew) && !IsBehindLock(badge)).ToList();
            var above = lit.Select(static badge => badge.parent).ToHashSet();
            return lit.Where(badge => !above.Contains(badge)).Select(static badge => badge.key);
        }
    }

    /// <summary>Always returns the same object for a key.</summary>
    public RedPointObj getRedPointObj(string key)
    {
        if (!redPointDict.TryGetValue(key, out var badge))
            redPointDict[key] = badge = new RedPointObj(key);
        return badge;
    }

    public override void start() => mainNode.startMainBattleEndEvent += onStartOver;

    public override void stop()
    {
        watching.Clear();
        foreach (var badge in redPointDict.Values.ToArray())
            badge.parent = null;
        redPointDict.Clear();
        mainNode.startMainBattleEndEvent -= onStartOver;
        base.stop();
    }

    /// <summary>
    /// Starts all watchers. Their order doesn't matter: a badge reports its state whenever it gets a parent.
    /// </summary>
    internal void onStartOver()
    {
        foreach (var type in Watchers)
            Run((BadgeWatcher)Activator.CreateInstance(type)!);
    }

    internal void Run(BadgeWatcher watcher) =>
        Guard.Run(() => watcher.Start(mainNode, watching.Fresh(watcher.GetType())), $"starting {watcher.GetType().Name}");

    private static bool IsBehindLock(RedPointObj badge) => badge.isLocked || badge.parent is { } above && IsBehindLock(above);

    /// <summary>The keys of a group of tasks: its tab, and the prefixes of its stage rewards and its tasks.</summary>
    public sealed record TaskKeyObj(string tabKey, string stageKey, string taskkey);
}
