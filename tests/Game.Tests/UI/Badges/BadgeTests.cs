/*
 * Checks the tree of badges behind the red dots: how a change climbs from child to parent, what
 * locks hold back, and how unions, watchers and interface controllers take their state from it.
 * Badge fetches a badge by key from the manager, so a repeated key reaches the same badge until
 * the manager stops. Changes are logged to one list by the handlers that Heard(key) and the union
 * test attach; Heard() joins and empties that list, so each comparison covers what has happened
 * since the last.
 */
using EducationUI;

namespace Game.Tests.UI;

public sealed class BadgeTests : GameTest
{
    private readonly List<string> told = [];

    public BadgeTests() => EnterBareScreen();

    [Fact]
    public void Changes_climb_until_nothing_changes()
    {
        var (one, two, tab, other) = (Heard("one"), Heard("two"), Heard("tab"), Heard("other"));
        one.isRedPoint = true;
        one.parent = two.parent = tab;
        // The dot was lit before there was a parent, so joining the tab is enough to light the
        // tab.
        Assert.Equal("one+ tab+", Heard());
        two.isRedPoint = true;
        one.isRedPoint = false;
        // The tab is silent here: two was lit before one went out, so its own value did not
        // change.
        Assert.Equal("two+ one-", Heard());
        two.parent = other;
        Assert.Equal("tab- other+", Heard());

        two.isLocked = true;
        two.isNew = true;
        // A locked badge reads as unlit and passes nothing up, not even a mark set during the
        // lock. The values are kept, though, and come back on unlocking.
        Assert.Equal(("other- two-", false), (Heard(), other.isNew));
        two.isLocked = false;
        Assert.Equal((true, true, false), (other.isRedPoint, other.isNew, other.isUpgrade));

        two.clear();
        // Clearing a badge does not put out its parent, which keeps the value it had.
        Assert.Equal((false, true), (two.isRedPoint, other.isRedPoint));
    }

    [Fact]
    public void The_list_of_what_stays_lit_has_only_what_a_player_can_follow()
    {
        var (tab, closed, open) = (Badge("tab"), Badge("closed"), Badge("open"));
        (closed.parent, open.parent, closed.isLocked) = (tab, tab, true);
        (Badge("hidden").parent, Badge("seen").parent) = (closed, open);
        Badge("hidden").isRedPoint = Badge("seen").isNew = true;
        // Both a dot and a new mark count, but hidden sits under a locked parent and cannot be
        // followed. The tab and open are left out because they are lit through a child.
        Assert.Equal(["seen"], Main.redPointManager.LitByThemselves);
    }

    [Fact]
    public void A_union_ignores_the_locks_of_its_badges_and_keeps_its_values_at_the_end()
    {
        var (one, two) = (Badge("one"), Badge("two"));
        one.isRedPoint = true;
        var union = new RedPointInterface([one, two, one]);
        union.statusChangeEvent += it => told.Add($"{it.isRedPoint}");
        one.isLocked = true;
        Assert.True(union.isRedPoint);
        one.isLocked = false;
        one.isRedPoint = false;
        two.isRedPoint = true;
        union.isLocked = true;
        union.isLocked = false;
        // Neither locking nor unlocking a member is reported, and the member given twice is
        // reported once. The four entries are one going out, two lighting up, and then the lock of
        // the union itself, which does count.
        Assert.Equal("False True False True", Heard());

        union.Dispose();
        two.isRedPoint = false;
        Assert.True(union.isRedPoint);
    }

    [Fact]
    public void A_watcher_follows_items_that_come_and_go_until_the_manager_stops()
    {
        var (watcher, entry, unlock) = (new PriceBadges(), Badge("entry"), Main.mainData.unlockSystemDataRoot.mailData);
        unlock.testLock();
        // Nobody listens yet, so this sets the prices that Watch will find when the manager runs
        // the watcher.
        watcher.Offer(5);
        Main.redPointManager.Run(watcher);
        Main.mainData.addResource(Resource.Gem, 5);
        Assert.Equal((true, false), (Badge("price5").isRedPoint, entry.isRedPoint));
        unlock.unlock();
        Assert.True(entry.isRedPoint);

        watcher.Offer(9);
        // The 5 gems would still pay for the old price, so a dark entry shows that the group has
        // dropped the rule for price5.
        Assert.False(entry.isRedPoint);
        Main.mainData.addResource(Resource.Gem, 4);
        Assert.True(entry.isRedPoint);

        Main.redPointManager.stop();
        watcher.Offer(1);
        Assert.Equal((false, false), (entry.isRedPoint, Badge("price1").isRedPoint));
        // Stopping also discards the badges: the same key now yields a new object, and holders of
        // the old one must fetch again.
        Assert.NotSame(entry, Badge("entry"));
    }

    [Fact]
    public void Controllers_with_and_without_page_names_show_a_badge()
    {
        var (named, plain) = (EduTabButton.CreateInstance()!.redPointStatus, EmailButton.CreateInstance()!.hadNew);
        using var scope = new Scope();
        var badge = scope.BindBadge("one", named);
        scope.BindBadges(["one", "two"], plain);
        Assert.Equal(("normal", 0), (named.SelectedPage, plain.SelectedIndex));
        badge.isNew = true;
        // A controller without page names has no place for the new mark and stays at 0. A red dot
        // wins over the mark on the named one.
        Assert.Equal(("new", 0), (named.SelectedPage, plain.SelectedIndex));
        badge.isRedPoint = true;
        Assert.Equal(("redPoint", 1), (named.SelectedPage, plain.SelectedIndex));
    }

    [Fact]
    public void Only_what_is_free_calls_from_the_main_screen()
    {
        var (tab, side) = (EduTabButton.CreateInstance()!, TaskSideBtn.CreateInstance()!);
        tab.reloadRedPoint(Badge("entry"));
        side.reload(Main);
        using var scope = new Scope();
        foreach (var entry in new[] { "entry", RedPointKey.Task })
        {
            Badge(entry + "Price").parent = Badge(entry + "Gift").parent = Badge(entry);
            // Offer marks something that costs, which leaves the entry quiet; the Dot added below
            // is what makes it call as free.
            _ = new BadgeRule(Badge(entry + "Price"), scope).Offer(static () => true);
        }

        Assert.Equal(("growth", 1), (tab.call.SelectedPage, side.isQuiet.SelectedIndex));
        foreach (var entry in new[] { "entry", RedPointKey.Task })
            _ = new BadgeRule(Badge(entry + "Gift"), scope).Dot(static () => true);
        Assert.Equal(("free", 0), (tab.call.SelectedPage, side.isQuiet.SelectedIndex));
    }

    private RedPointObj Badge(string key) => Main.redPointManager.getRedPointObj(key);

    private RedPointObj Heard(string key)
    {
        Badge(key).statusChangeEvent += badge => told.Add(key + (badge.isRedPoint ? "+" : "-"));
        return Badge(key);
    }

    private string Heard()
    {
        var all = string.Join(' ', told);
        told.Clear();
        return all;
    }

    /// <summary>A badge for everything that the player can pay.</summary>
    private sealed class PriceBadges : BadgeWatcher
    {
        private int[] prices = [];

        private event Action<int[]>? Offered;

        public void Offer(params int[] now)
        {
            // The field has to be set before the event, because WatchPrices reads the field and
            // not the argument.
            prices = now;
            Offered?.Invoke(now);
        }

        protected override void Watch()
        {
            Badge("tab", under: "entry").LockedUntil(Unlocks.mailData);
            // Each Offered event makes the group check again, which runs WatchPrices anew for the
            // current prices.
            Group(WatchPrices).On(this, (it, group) => it.Offered += group.Check);
        }

        private void WatchPrices()
        {
            foreach (var price in prices)
                Badge($"price{price}", under: "tab").Dot(() => educationData.totalShowGem >= price).OnResource(Resource.Gem);
        }
    }
}
