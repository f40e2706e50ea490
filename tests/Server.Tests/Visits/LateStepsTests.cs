namespace Server.Tests;

/// <summary>The late player presses each kind of button twice, and again on the next day after a restart.</summary>
[BeginsFirst]
public sealed class LateStepsTests : PageVisitTest
{
    /// <summary>Buttons that lead away from the page.</summary>
    private static readonly string[] Ways = ["closeButton", "enterBtn", "goBtn"];

    private readonly Ledger ledger = new("Server.Tests/Visits/steps.txt");

    [Fact]
    public void Every_step_works_twice_and_again_a_day_later() => Visit(() =>
    {
        SetWeek(1);
        var tables = GameTables.Load();
        tables.Chests!.Chance = new Random(7);
        StartServer(tables);
        LaunchAs(SamplePlayer.Late);
        GoRound((page, view) => PressAll(page, view, times: 2));
        ComeBack(TimeSpan.FromDays(1));
        for (var second = 0; second < 8; second++)
        {
            Play(1);
            Popups.HideAllWindow(); // what greets him
        }

        GoRound((page, view) => PressAll($"a day later, {page}", view, times: 1));
        ledger.Compare();
    });

    private void PressAll(string page, UIComponent view, int times)
    {
        var (window, before) = (Top, Reading.Of(view));
        var pressed = new HashSet<string>();
        while (ButtonsOf(view).FirstOrDefault(button => !pressed.Contains(KindOf(button))) is { } first)
        {
            var kind = KindOf(first);
            pressed.Add(kind);
            for (var time = 1; time <= times && ButtonsOf(view).FirstOrDefault(button => KindOf(button) == kind) is { } button; time++)
            {
                var told = Told;
                Tap(button);
                Play(1, framesPerSecond: 30);
                FailIfAny();
                var answer = Top != window ? Top?.GetType().Name ?? "closes" : Told != told ? $"'{Told}'" : "";
                ledger.Note(page, [$"{kind}: {answer}"]);
                if (time == 1 && Top is { } opened && opened != window)
                    ledger.Look($"{page}: {kind}", opened);
                for (var wait = 0; wait < 6 && (wait == 0 || Top != window); wait++)
                {
                    Popups.HideAllWindow(window);
                    Play(0.5, framesPerSecond: 30);
                }

                if (!view.IsInView || Top != window)
                {
                    ledger.Note(page, [$"{kind} leads to {Place}"]);
                    return;
                }
            }
        }

        ledger.Note($"{page} afterwards", Reading.Of(view).Except(before));
    }

    private static IEnumerable<Button> ButtonsOf(UIComponent view) => UIRoot.VisibleIn(view).OfType<Button>().Where(static button =>
        button is { Mode: ButtonMode.Plain, Greyed: false } && !Ways.Contains(button.Name) && IsMeantForTaps(button));

    private static string KindOf(Button button) => $"{button.Parent!.GetType().Name}/{button.Name}/{button.GetType().Name}";
}
