using EducationUI;
using Engine.UI.Previews;

namespace Game.Tests.UI;

/// <summary>
/// Takes the steps of the previews, and presses each kind of button of their windows and pages twice; of a list, its first and its last. The
/// second time the player agrees to whatever he is asked. Kept is what he notices: a window, a message, what he pays or gets, what changes
/// around the button.
/// </summary>
[BeginsFirst]
public sealed class ButtonTests : GameTest
{
    private const int ShownChanges = 3, ShownLetters = 120;

    /// <summary>Many previews lead over a tab. Its own buttons are pressed in this one only.</summary>
    private static readonly Dictionary<EduTab, string> Tabs = new()
    {
        [EduTab.Equipment] = "HeroEquipPreview",
        [EduTab.Talent] = "MindPreview",
        [EduTab.Training] = "TrainingPreview",
    };

    private readonly HashSet<string> pressed = [];

    public static TheoryData<string> Previews => new(
        typeof(PackageBinders).Assembly.GetTypes()
            .Where(static type => type.IsSubclassOf(typeof(PlayerPreview)) && !type.IsAbstract && type.Namespace == "Game.Meta")
            .Select(static type => type.FullName!));

    /// <summary>The top window or the open tab.</summary>
    private static UIComponent? Shown => Top is { } window ? window : Main.uiNode.eduTab == EduTab.None ? null : Main.uiNode.contentNode;

    private static string Place => Top?.GetType().Name ?? $"{Main.uiNode.eduTab}";

    [Theory]
    [MemberData(nameof(Previews))]
    public void Each_button_answers_twice(string name)
    {
        PackageBinders.BindAll();
        foreach (var file in Directory.EnumerateFiles(Path.Join(Folders.PackagedPath, "ui")))
            UIPackages.Add(AssetFile.Open(file)!);

        var title = name.Split('.')[^1];
        var ledger = new Ledger($"Game.Tests/UI/Pressed/{title}.txt");
        var steps = Begin(name);
        var isUsed = false;
        for (var at = 0; at < steps.Count; at++)
        {
            if (isUsed && !steps[at].StandsAlone)
            {
                steps = Begin(name); // it needs what the steps before it have left
                foreach (var step in steps.Take(at))
                    Take(step);
                isUsed = false;
            }

            Take(steps[at]);
            if (steps[at].Act == null || (Top == null && Tabs.GetValueOrDefault(Main.uiNode.eduTab) != title) || !PressAll(ledger, steps[at].Name))
                continue;

            isUsed = true;
            at--; // a button may have closed the view before the others were pressed
        }

        ledger.Compare();
    }

    private static IReadOnlyList<PreviewStep> Begin(string name)
    {
        GameLoop.Reset();
        SetDate(FirstDay);
        RandomSync._randomSharedInstance = new Random(7);
        return ((Preview)Activator.CreateInstance(typeof(PackageBinders).Assembly.GetType(name)!)!).Steps;
    }

    private static void Take(PreviewStep step)
    {
        if (step.IsSo is { } isSo)
        {
            PlayUntil(isSo, step.Name);
            return;
        }

        step.Act!();
        Play(0.75, framesPerSecond: 20);
    }

    /// <returns>Whether there was a new one.</returns>
    private bool PressAll(Ledger ledger, string step)
    {
        var (view, place) = (Shown, Place);
        if (view == null || NewButton() == null)
            return false;

        Main.increasePauseCount(); // or the fight would pay him meanwhile
        while (Shown == view && NewButton() is { } next)
        {
            var kind = KindOf(next);
            pressed.Add(place + kind);
            for (var time = 1; time <= 2 && Shown == view; time++)
            {
                var alike = ButtonsOf(view).Where(button => KindOf(button) == kind).ToList();
                if (alike.Count > 0)
                {
                    var button = time == 2 && next.Parent is UIList ? alike[^1] : alike[0];
                    ledger.Note($"{step}: {place}", [$"{kind}: {Press(button, view, agrees: time == 2)}"]);
                }

                for (var wait = 0; wait < 6 && Shown != view; wait++)
                {
                    Popups.HideAllWindow(view as Window);
                    Play(0.5, framesPerSecond: 20);
                }
            }
        }

        return true;

        // First those of the open page, then the tabs that lead to others.
        Button? NewButton() => ButtonsOf(view).Where(button => !pressed.Contains(place + KindOf(button))).MinBy(static button => button.Mode);
    }

    /// <returns>What the player notices of it.</returns>
    private static string Press(Button button, UIComponent view, bool agrees)
    {
        var (top, owned, before) = (Top, Owned(), Reading.Of(view));
        ForgetToast();
        Tap(button);
        Play(1, framesPerSecond: 20);
        if (agrees && Top is SimpleAlertWindow or BattleAlertWindow && UIRoot.Instance.FindVisible("confirmButton") is { } yes)
            Tap(yes);
        if (agrees)
            Play(Top is TeaBreakWindow ? 4 : 0.5, framesPerSecond: 20);
        FailIfAny();
        Main.powerSavingObject?.wakeUp();

        var answers = new List<string>();
        if (Top != top)
            answers.Add(Top?.GetType().Name ?? "closes");
        if ((Told ?? Explained) is { } told)
            answers.Add($"'{told}'");
        answers.AddRange(Owned().Zip(owned).Where(static one => one.First != one.Second)
            .Select(static one => $"{one.First.Name} {one.First.Count - one.Second.Count:+0.##;-0.##}"));
        if (view.IsInView)
        {
            answers.AddRange(Ledger.Changes(before, Reading.Of(view)).Take(ShownChanges)
                .Select(static change => change[..Math.Min(change.Length, ShownLetters)]));
        }

        return string.Join("; ", answers).ReplaceLineEndings("⏎");
    }

    private static List<(string Name, double Count)> Owned() =>
        [.. ResourceDataHandler.Instance.dataRoot!.dataList.Select(static one => (Resource.Keys.GetValueOrDefault(one.id, $"{one.id}"), one.count))];

    private static IEnumerable<Button> ButtonsOf(UIComponent view) => UIRoot.VisibleIn(view).OfType<Button>().Where(static button =>
        button is { Greyed: false } && button.Name != "closeButton" && IsMeantForTaps(button));

    private static string KindOf(Button button) =>
        $"{button.Parent!.GetType().Name}/{(button.Name.Length > 0 ? button.Name : button.GetType().Name)}";
}
