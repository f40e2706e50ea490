/*
 * Presses the steps found on the pages of a round, notes what each press does in a ledger, and
 * compares that ledger once, at the end. PressAll handles one page: it sorts buttons by KindOf and
 * presses each kind up to the given number of times. The round after the restart notes under page
 * names of its own, so the two days don't mix.
 */
namespace Server.Tests;

/// <summary>The late player presses each kind of button twice, and again on the next day after a restart.</summary>
[BeginsFirst]
public sealed class LateStepsTests : PageVisitTest
{
    private readonly Ledger ledger = new("Server.Tests/Visits/steps.txt");

    [Fact]
    public void Every_step_works_twice_and_again_a_day_later() => Visit(() =>
    {
        Arrive(week: 1);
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
        // Looks for steps anew each time, as a press may add or remove buttons. Ten rows with the
        // same button are one kind, so with two times they get two presses in all.
        while (StepsOf(view, Ways).FirstOrDefault(button => !pressed.Contains(KindOf(button))) is { } first)
        {
            var kind = KindOf(first);
            pressed.Add(kind);
            for (var time = 1; time <= times && StepsOf(view, Ways).FirstOrDefault(button => KindOf(button) == kind) is { } button; time++)
            {
                ledger.Note(page, [$"{kind}: {Press(button, window)}"]);
                if (time == 1 && Top is { } opened && opened != window)
                    ledger.Look($"{page}: {kind}", opened);
                CloseAbove(window);
                // The press led away from the page: its remaining kinds stay unpressed, and no
                // "afterwards" is noted.
                if (!view.IsInView || Top != window)
                {
                    ledger.Note(page, [$"{kind} leads to {Place}"]);
                    return;
                }
            }
        }

        ledger.Note($"{page} afterwards", Reading.Of(view).Except(before));
    }

    private static string KindOf(Button button) => $"{button.Parent!.GetType().Name}/{button.Name}/{button.GetType().Name}";
}
