/*
 * Checks that a page left open while something changes reads the same as one opened afterwards. A
 * test enters the game once, then hands Compare a function that shows a page. Compare shows it,
 * makes something happen, reads the open page, closes it, opens it anew and reads again. Differing
 * lines gather in stale, which a test asserts to be empty only at its end, so one run names the
 * pages that lag behind. Progress carries over from one page to the next within a test.
 */
using System.Text.RegularExpressions;
using EducationUI;

namespace Game.Tests.Screens;

/// <summary>A page that is open while things happen then shows the same as one that is opened afterwards.</summary>
[BeginsFirst]
public sealed partial class OpenPageTests : GameTest
{
    /// <summary>These load another scene, or show an amount that grows with each second.</summary>
    private static readonly string[] Others = [nameof(TransitionWindow), nameof(Game.Meta.OfflineRewardWindow)];

    /// <summary>
    /// xUnit makes a new instance for each test case, so this starts empty for each week and
    /// collects over the whole loop.
    /// </summary>
    private readonly List<string> stale = [];

    /// <summary>
    /// Range takes a start and a count, so with 4 weeks this gives 1, 2, 3 and 4, and each becomes
    /// a test case of its own.
    /// </summary>
    public static TheoryData<int> Weeks => [.. Enumerable.Range(1, EventCalendar.Weeks)];

    [Theory]
    [MemberData(nameof(Weeks))]
    public void The_events_of_a_week_follow_what_happens(int week)
    {
        Enter(week);
        foreach (var entry in Hub.LiveEvents.All.Where(static entry => entry.Data.isOpen))
        {
            // An event without modules still yields one default tab here, so its window is
            // compared once instead of being skipped.
            foreach (var tab in entry.Data.activeModule.DefaultIfEmpty())
                Compare($"{entry.Data.redPointKey} {tab}", () => Show(entry.MakeWindow(tab)));
        }

        Assert.True(stale.Count == 0, string.Join('\n', stale));
    }

    [Theory]
    [MemberData(nameof(Weeks))]
    public void The_events_of_a_week_follow_the_day(int week)
    {
        Enter(week);
        // ToList fixes the events that are open in the chosen week. The body moves the calendar
        // on, and a lazy filter would test isOpen against the later days.
        foreach (var entry in Hub.LiveEvents.All.Where(static entry => entry.Data.isOpen).ToList())
        {
            foreach (var tab in entry.Data.activeModule.DefaultIfEmpty())
            {
                // Progress is made before the page is shown, so that the change of day meets
                // counted tasks and gained points, not an untouched event.
                Happen();
                Compare($"{entry.Data.redPointKey} {tab}", () => Show(entry.MakeWindow(tab)), () => PassDays(1));
                // With the one day that Compare passes, this makes a whole cycle: for 4 weeks, 1 +
                // 27 = 28 days. The next tab or event then starts on the same day of the calendar.
                PassDays(EventCalendar.Weeks * 7 - 1); // the next run
            }
        }

        Assert.True(stale.Count == 0, string.Join('\n', stale));
    }

    [Fact]
    public void The_main_tabs_follow_what_happens()
    {
        Enter(week: 1);
        foreach (var tab in Enum.GetValues<EduTab>().Where(static tab => tab != EduTab.None))
            CompareTabs($"{tab}", () => Show(tab));
        Assert.True(stale.Count == 0, string.Join('\n', stale));
    }

    [Fact]
    public void Each_window_that_opens_from_anywhere_follows_what_happens()
    {
        Enter(week: 1);
        // The windows are found by reflection, so a new public window class in that assembly is
        // tested without being listed here. One that cannot be compared has to be named in Others.
        foreach (var type in typeof(EducationData).Assembly.GetExportedTypes()
            .Where(static type => type.IsSubclassOf(typeof(Engine.UI.Window)) && !type.IsAbstract && !Others.Contains(type.Name)))
        {
            // All is true for an empty list, so a constructor without parameters qualifies too,
            // and a window that needs an argument is passed over. Invoke does not fill in optional
            // arguments by itself, hence the explicit default values. Each call of the function
            // builds a new window.
            if (type.GetConstructors().FirstOrDefault(static made => made.GetParameters().All(static one => one.IsOptional)) is { } made)
                CompareTabs(type.Name, () => Show((Engine.UI.Window)made.Invoke([.. made.GetParameters().Select(static one => one.DefaultValue)])));
        }

        Assert.True(stale.Count == 0, string.Join('\n', stale));
    }

    private static void Enter(int week)
    {
        EnterInWeek(week);
        Fight.pauseBattleCount++; // its foes would count for tasks
    }

    /// <summary>Everything that tasks count happens twice, and he gets a little of what each event is played with.</summary>
    private static void Happen()
    {
        // GetRawConstantValue works on constants only, so a public field of another kind in
        // TaskType would make this throw. OfType then drops constants that are not int.
        foreach (var type in typeof(TaskType).GetFields().Select(static field => field.GetRawConstantValue()).OfType<int>())
            Hub.statTaskParameters(new TaskParameters(2), type);
        SimpleRewardListConfig gifts =
        [
            .. Hub.LiveEvents.All.Select(static entry => entry.Data).Where(static data => data.isOpen).OfType<IPointEvent>()
                .Select(static data => data.resourceType).Append(Resource.Gem).Append(Resource.Gold)
                .Select(static resource => new SimpleRewardConfig(SimpleRewardType.Resource, resource, 3)),
        ];
        Hub.claimReward(Hub.instantiateReward(gifts), SampleShare.Channel);
    }

    private static void PassDays(int days)
    {
        // The clock moves first, then the calendar is turned, and the wait gives an open page
        // frames in which to react.
        Skip(TimeSpan.FromDays(days));
        TurnCalendar();
        Wait(5);
    }

    /// <returns>Null if the window closes by itself.</returns>
    private static UIComponent? Show(Engine.UI.Window window)
    {
        Popups.ShowWindow(window);
        Wait(2);
        // A window that another one covers after these two seconds also counts as closed, and
        // Compare then leaves it out.
        return Top == window ? window.Content : null;
    }

    private static UIComponent Show(EduTab tab)
    {
        Main.uiNode.eduTab = tab;
        Wait(2);
        return Main.uiNode.contentNode;
    }

    /// <summary>
    /// Visible radio buttons are taken for tabs. A null page gives an empty list, so callers can
    /// pass on what show returned.
    /// </summary>
    private static List<Button> TabsIn(UIComponent? page) =>
        page == null ? [] : [.. UIRoot.VisibleIn(page).OfType<Button>().Where(static button => button.Mode == ButtonMode.Radio)];

    private static void Close()
    {
        // Undoes both ways of showing a page, so Compare need not know whether it had a window or
        // a main tab.
        Popups.HideAllWindow();
        Main.uiNode.eduTab = EduTab.None;
        Wait(0.5);
    }

    /// <summary>
    /// Two seconds are 40 frames here.
    /// </summary>
    private static void Wait(double seconds) => Play(seconds, framesPerSecond: 20);

    /// <summary>
    /// Without times, and without badges, which go out when a page is opened. The chance of critical hits grows with all that an inner art counts.
    /// </summary>
    private static List<string> Read(UIComponent page) => Reading.Of(page).ConvertAll(static line => Passing().Replace(line, ""));

    private void CompareTabs(string name, Func<UIComponent?> show)
    {
        // Tabs are remembered by name and text, not as objects, because a window is built anew at
        // each show and its old buttons are gone by then. A page without tabs gives one empty pair
        // below, matches no button and is compared as it stands.
        var tabs = TabsIn(show()).Select(static tab => (tab.Name, tab.Text)).ToList();
        Close();
        foreach (var tab in tabs.DefaultIfEmpty())
        {
            Compare($"{name} {tab.Text}", () =>
            {
                var page = show();
                if (TabsIn(page).Find(one => (one.Name, one.Text) == tab) is { } button)
                    Tap(button);
                Wait(1);
                return page;
            });
        }
    }

    /// <summary>
    /// Without an action of its own, Happen is what happens. The open page must be read before
    /// Close, and the second show must come after it, or both readings would be of the same page.
    /// </summary>
    private void Compare(string name, Func<UIComponent?> show, Action? happens = null)
    {
        if (show() is not { } page)
            return;

        (happens ?? Happen)();
        Wait(3);
        var open = Read(page);
        Close();
        if (show() is { } anew)
        {
            var now = Read(anew);
            // Except compares sets, so order and repeated lines do not matter. If the open page
            // says 5/10 and the new one 7/10, both are reported: "still '5/10'" and "not yet
            // '7/10'".
            stale.AddRange(open.Except(now).Select(line => $"{name}: still '{line}'").Concat(now.Except(open).Select(line => $"{name}: not yet '{line}'")));
        }

        Close();
    }

    /// <summary>
    /// Removes a percentage that stands anywhere after 擊率 or 心率 in its line, numbers directly
    /// before a unit of time, and badge marks in braces. The units stay: "3天5小時" becomes "天小時", so
    /// a change from days to hours would still show.
    /// </summary>
    [GeneratedRegex(@"(?<=[擊心]率.*)\d+%|\d+(?=天|小時|分鐘|秒)|\{(redPoint|isRedPoint|badge)\w*=\w+\} ?| ?\{badge=\w+\}")]
    private static partial Regex Passing();
}
