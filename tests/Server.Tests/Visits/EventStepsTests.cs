using System.Text.RegularExpressions;

namespace Server.Tests;

/// <summary>
/// The late player plays each week's events: he presses every kind of button twice, also in the windows that open. Then he restarts the game, and
/// looks again when the events come back six weeks later.
/// </summary>
[BeginsFirst]
public sealed partial class EventStepsTests : PageVisitTest
{
    private const int Points = 40;

    /// <summary>A button that leads away keeps him from the others on its page until the next round.</summary>
    private const int Rounds = 2;

    /// <summary>Buttons that lead away from the page, and those for the rules, which the previews read.</summary>
    private static readonly string[] Others = [.. Ways, "closeBtn", "moveBtn", "infoBtn", "firstPayBtn", "firstPayNode"];

    /// <summary>Calendars, bonuses, passes and gifts that side buttons open.</summary>
    private static readonly string[] Beside =
    [
        nameof(SignInWindow), nameof(LoginBonusWindow), nameof(TrialBonusWindow), nameof(EquipmentBonusWindow), nameof(TreasureHubWindow),
        nameof(BountyWindow), nameof(ChainedGiftHD2Window), nameof(BPWindow), nameof(HouseWindow), nameof(MoreDiceWindow),
    ];

    private static readonly TimeSpan UntilNextRun = TimeSpan.FromDays(7 * EventCalendar.Weeks);

    private readonly Ledger ledger = new("Server.Tests/Visits/events.txt");
    private readonly Dictionary<string, HashSet<string>> pressed = [];
    private readonly HashSet<string> seen = [nameof(ItemInfoWindow), nameof(TeaBreakWindow)];

    public static TheoryData<int> Weeks => [.. Enumerable.Range(1, EventCalendar.Weeks)];

    [Theory]
    [MemberData(nameof(Weeks))]
    public void Each_step_works_twice_and_lasts_until_the_next_run(int week) => Visit(() =>
    {
        Arrive(week);
        Return(() => ComeBack(UntilNextRun)); // what he did while he grew is over
        var fresh = ReadPages();
        foreach (var data in Hub.LiveEvents.Listed.Select(static entry => entry.Data).Where(static data => data.isOpen).OfType<IPointEvent>())
            Hub.claimReward(Hub.instantiateReward([new SimpleRewardConfig(SimpleRewardType.Resource, data.resourceType, Points)]), SampleShare.Channel);
        Hub.CloseReceipts(); // or he would be told of them in the midst of his steps
        for (var round = 0; round < Rounds; round++)
            GoRoundEvents((page, view) => PressAll($"week {week}, {page}", view, inWindows: true));

        var played = ReadPages();
        Return(KillAndComeBack);
        ledger.Note($"week {week}, changed by a restart", Changes(played, ReadPages(), ignored: Badges()));
        Return(() => ComeBack(UntilNextRun));
        ledger.Note($"week {week}, not as in the run before", Changes(fresh, ReadPages(), ignored: Dealt()));
        ledger.Compare(isAll: false);
    });

    [Fact]
    public void Each_step_beside_the_events_works_twice_and_survives_a_restart() => Visit(() =>
    {
        Arrive(week: 1);
        Return(() => ComeBack(TimeSpan.FromDays(1)));
        GoRoundBeside((page, view) => PressAll(page, view, inWindows: true));
        var played = ReadBeside();
        Return(KillAndComeBack);
        ledger.Note("Beside the events, changed by a restart", Changes(played, ReadBeside(), ignored: Badges()));
        ledger.Compare(isAll: false);

        Dictionary<string, List<string>> ReadBeside()
        {
            var pages = new Dictionary<string, List<string>>();
            GoRoundBeside((page, view) => pages[page] = Reading.Of(view).ConvertAll(Lasting));
            return pages;
        }
    });

    private static void GoRoundBeside(Action<string, UIComponent> atPage)
    {
        foreach (var name in Beside)
        {
            DevSteps.Open(name);
            Play(2, framesPerSecond: 20);
            if (Top?.Content is { } content)
                TurnPages(name, content, atPage);
            Popups.HideAllWindow();
            Play(1, framesPerSecond: 20);
        }
    }

    /// <summary>He closes what greets him, and the battle stands still: its stages would count for the events' tasks.</summary>
    private static void Return(Action comeBack)
    {
        RandomSync._randomSharedInstance = new Random(7);
        comeBack();
        Hub.settingData.setPowerSaving(false); // it would cover the screen while he reads
        Fight.pauseBattleCount++;
        for (var second = 0; second < 8; second++)
        {
            Play(1, framesPerSecond: 15);
            Popups.HideAllWindow();
        }
    }

    private Dictionary<string, List<string>> ReadPages()
    {
        var pages = new Dictionary<string, List<string>> { ["the list"] = Reading.Of(Open(new HDListWindow()).Content!) };
        Popups.HideAllWindow();
        GoRoundEvents((page, view) => pages[page] = Reading.Of(view));
        return pages.ToDictionary(static page => page.Key, static page => page.Value.ConvertAll(Lasting));
    }

    private static IEnumerable<string> Changes(Dictionary<string, List<string>> before, Dictionary<string, List<string>> now, Regex ignored) =>
        before.Keys.Union(now.Keys).SelectMany(page =>
        {
            var (old, fresh) = (Lines(before, page), Lines(now, page));
            return old.Except(fresh).Select(line => $"{page} had: {line}").Concat(fresh.Except(old).Select(line => $"{page} has: {line}"));

            List<string> Lines(Dictionary<string, List<string>> pages, string key) =>
                (pages.GetValueOrDefault(key) ?? []).ConvertAll(line => ignored.Replace(line, ""));
        });

    /// <param name="inWindows">Presses also what is in the windows that open, each kind of them once.</param>
    private void PressAll(string page, UIComponent view, bool inWindows)
    {
        var (window, before) = (Top, Reading.Of(view).ConvertAll(Lasting));
        if (!pressed.TryGetValue(page, out var kinds))
            pressed[page] = kinds = [];
        while (view.IsInView && StepsOf(view, Others).FirstOrDefault(button => !kinds.Contains(KindOf(button))) is { } first)
        {
            var kind = KindOf(first);
            kinds.Add(kind);
            List<string> answers = [];
            while (answers.Count < 2 && view.IsInView && StepsOf(view, Others).FirstOrDefault(button => KindOf(button) == kind) is { } button)
            {
                RandomSync._randomSharedInstance = new Random(7); // so that a draw doesn't depend on those before
                answers.Add(Press(button, window) is { Length: > 0 } answer ? Lasting(answer) : "-");
                if (inWindows && Top is { Content: { } content } opened && opened != window && seen.Add(opened.GetType().Name))
                {
                    ledger.Note($"{page}: {opened.GetType().Name}", Reading.Of(content).ConvertAll(Lasting));
                    PressAll($"{page}: {opened.GetType().Name}", content, inWindows: false);
                }

                CloseAbove(window);
            }

            ledger.Note(page, [$"{kind}: {string.Join(", ", answers)}"]);
        }

        ledger.Note(page, view.IsInView ? Reading.Of(view).ConvertAll(Lasting).Except(before).Select(static line => $"now {line}") : inWindows ? [$"leads to {Place}"] : []);
    }

    /// <summary>Without what is different each time.</summary>
    private static string Lasting(string line) => Changing().Replace(line.Replace(Folders.PersistentPath, "(his folder)"), "..");

    private static string KindOf(Button button) => $"{button.Parent!.GetType().Name}/{button.Name.TrimEnd([.. "0123456789"])}";

    [GeneratedRegex(@"\d+(?=天|小時|分鐘|秒)|\d{4}-\d\d-\d\d \d\d:\d\d")]
    private static partial Regex Changing();

    /// <summary>Some go out when their page is opened.</summary>
    [GeneratedRegex(@"\{(redPoint|badge|showRedPoint)\w*=\w+\} ?| ?\{badge=\w+\}")]
    private static partial Regex Badges();

    /// <summary>Prizes and sayings that are drawn anew for each run.</summary>
    [GeneratedRegex(@"(?<=^\{status=(Interactable|Locked)\}).*|^(\{isLocked=1\} \w ){4}.*|^(\d+|碎|<\w+>)$|<GemIcon> [\d.]+K/\d+")]
    private static partial Regex Dealt();
}
