using EducationUI;
using Engine.UI.Previews;

namespace Game.Tests.UI;

/// <summary>
/// Takes the steps of the previews, and tries out the buttons of their windows and pages. What these say is kept by <see cref="PreviewTests"/>.
/// </summary>
[BeginsFirst]
public sealed class ButtonTests : GameTest
{
    /// <summary>Many previews lead over a tab. Its own buttons are pressed in this one only.</summary>
    private static readonly Dictionary<EduTab, string> Tabs = new()
    {
        [EduTab.Equipment] = "HeroEquipPreview",
        [EduTab.Talent] = "MindPreview",
        [EduTab.Training] = "TrainingPreview",
    };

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
        var walker = new PageWalker($"Game.Tests/UI/Pressed/{title}", static window => window is SimpleAlertWindow or BattleAlertWindow) { Reads = false };
        var steps = Begin(name);
        var isUsed = false;
        for (var at = 0; at < steps.Count; at++)
        {
            if (isUsed && !steps[at].StandsAlone)
                TakeAgain(at); // it needs what the steps before it have left
            Take(steps[at]);
            if (steps[at].Act == null || Shown == null || (Top == null && Tabs.GetValueOrDefault(Main.uiNode.eduTab) != title))
                continue;

            var isThere = true;
            isUsed |= walker.TryOut(Place, () =>
            {
                if (!isThere)
                    TakeAgain(at + 1);
                isThere = false;
                Main.increasePauseCount(); // or the fight would pay him meanwhile
                return Shown!;
            });
        }

        walker.Book.Compare();

        void TakeAgain(int count)
        {
            steps = Begin(name);
            foreach (var step in steps.Take(count))
                Take(step);
            isUsed = false;
        }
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
}
