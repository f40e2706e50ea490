using EducationUI;
using Engine.UI.Previews;

namespace Game.Tests.UI;

/// <summary>
/// Takes the steps of every preview, one after another, as somebody would, and presses the buttons that explain a page. Nothing that has ended
/// may listen afterwards, and no closed window may stay in memory.
/// </summary>
[BeginsFirst]
public sealed class PreviewTests : IDisposable
{
    /// <summary>Windows have opened and counters have rolled by then.</summary>
    private const int FramesAfterStep = 60;

    private const int FramesToExpect = 300;

    /// <summary>All, or with PREVIEW=Mail those whose name has that word.</summary>
    public static TheoryData<string> Previews => new(
        typeof(PackageBinders).Assembly.GetTypes().Where(type => type.IsSubclassOf(typeof(Preview)) && !type.IsAbstract)
            .Select(type => type.FullName!).Where(static name => name.Contains(Environment.GetEnvironmentVariable("PREVIEW") ?? "")));

    public void Dispose() => GameLoop.Reset();

    [Theory]
    [MemberData(nameof(Previews))]
    public void Every_step_of_a_preview_reaches_what_it_expects(string name)
    {
        GameLoop.Reset();
        Time.LetFramesDriveTheClock(DateTimeOffset.UnixEpoch);
        RandomSync._randomSharedInstance = new Random(7);
        using var closed = new ClosedWindows();
        var ledger = new Ledger($"Game.Tests/UI/Said/{name.Split('.')[^1]}.txt");
        TakeSteps(name, ledger);
        PopupManager.Instance.HideAllWindow();
        Frames(FramesAfterStep);
        Assert.Equal("", string.Join('\n', Leaks.Find()));
        Assert.Equal("", closed.Kept());
        ledger.Compare();
    }

    /// <summary>The top window, the open tab or the item of the preview. The battle changes with every number of its balance.</summary>
    private static UIComponent? Shown => UIRoot.Instance.TopWindow is { } window ? window
        : EducationNode.Instance is not { uiNode: { } main } ? UIRoot.Instance
        : main.eduTab == EduTab.None ? null : main.contentNode;

    private static void TakeSteps(string name, Ledger ledger)
    {
        PackageBinders.BindAll();
        foreach (var file in Directory.EnumerateFiles(Path.Join(Folders.PackagedPath, "ui")))
            UIPackages.Add(AssetFile.Open(file)!);

        var explained = new HashSet<string>();
        var preview = (Preview)Activator.CreateInstance(typeof(PackageBinders).Assembly.GetType(name)!)!;
        foreach (var step in preview.Steps)
        {
            RandomSync._randomSharedInstance = new Random(7); // so that a step's draws don't depend on those before
            step.Act?.Invoke();
            var frames = step.IsSo == null ? FramesAfterStep : FramesToExpect;
            while (frames-- > 0 && step.IsSo?.Invoke() != true)
                GameLoop.Frame(Time.FixedStep);
            Assert.True(step.IsSo?.Invoke() ?? true, $"expected that {step.Name}");
            Assert.True(Log.ErrorCount == 0, $"errors while: {step.Name}");
            if (step.Act != null && Shown is { } shown)
            {
                ledger.Look(step.Name, shown);
                Explain(shown, explained, ledger);
            }
        }
    }

    /// <summary>Presses each "i" that is new, and notes what the window says that it opens.</summary>
    private static void Explain(UIComponent shown, HashSet<string> explained, Ledger ledger)
    {
        var before = UIRoot.Instance.TopWindow;
        foreach (var button in UIRoot.VisibleIn(shown).Where(static child => child.Name == "infoBtn").ToList())
        {
            var name = $"{shown.GetType().Name}.{button.Name}";
            if (!explained.Add(name))
                continue;

            button.Clicked.Raise();
            Frames(FramesAfterStep);
            if (UIRoot.Instance.TopWindow is not { } opened || opened == before)
                continue;

            ledger.Note(name, Reading.Of(opened));
            opened.Hide();
            Frames(FramesAfterStep);
        }
    }

    private static void Frames(int count)
    {
        for (; count > 0; count--)
            GameLoop.Frame(Time.FixedStep);
    }
}
