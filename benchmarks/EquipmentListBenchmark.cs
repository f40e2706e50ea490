using EducationUI;
using Engine;
using Engine.Assets;
using Engine.Drawing;
using Engine.UI;
using Engine.Window;
using Game.Meta;
using Game.Samples;
using Game.Screens;
using Game.UI;
using SkiaSharp;

namespace Benchmarks;

/// <summary>The longest frame while a player with a thousand pieces opens the lists of equipment and scrolls through them.</summary>
public sealed class EquipmentListBenchmark : IBenchmark
{
    private const int Pieces = 1000;
    private const int ScrollFrames = 120;
    private const int WarmUpFrames = 3600;
    private const int Rounds = 4;

    private readonly Canvas canvas = new(new SKNoDrawCanvas(Screen.Width, Screen.Height));

    public string Name => "ui";

    private static EducationNode Main => EducationNode.Instance!;

    public void Run(Action<string, double> report)
    {
        var folder = Directory.CreateTempSubdirectory("bench").FullName;
        GameLoop.Reset();
        Folders.Use(folder, null);
        try
        {
            EnterWithWeapons();
            var hero = Main.mainData.heroData;
            (string Name, Func<Window> Make)[] windows =
            [
                ("sets", () => new SuitBonusWindow()),
                ("slot", () => new EquipmentWindow(hero.suitData!, EquipmentSlot.Weapon)),
                ("manager", () => new EquipmentManagerWindow()),
                ("handbook", () => new EquipmentManagerWindow(EquipmentManagerWindow.HandbookPage)),
                ("dismantle", () => new EquipmentDisassemblyWindow(Equipment.Weapon, null)),
            ];
            var longest = 0.0;
            foreach (var (name, make) in windows)
            {
                // The best round: in the first ones the code is compiled and the pictures are read.
                var cost = Enumerable.Range(0, Rounds).Min(_ => LongestFrame(make));
                report($"equipment-{name}-ms", cost);
                longest = Math.Max(longest, cost);
            }

            report("equipment-list-ms", longest);
        }
        finally
        {
            GameLoop.Reset();
            Folders.Use(null, null);
            Directory.Delete(folder, recursive: true);
        }
    }

    /// <summary>All of them are weapons, so that one list holds them all.</summary>
    private static void EnterWithWeapons()
    {
        SamplePlayer.Late.Enter();
        while (!SamplePlayer.IsOnMainScreen)
            GameLoop.Frame(Time.FixedStep);

        var kinds = Main.mainData.equipmentConfigRoot.configs.Values.Where(static kind => kind.isWeapon).ToList();
        for (var i = 0; i < Pieces; i++)
            Main.mainData.addEquipmentInstance(kinds[i % kinds.Count].id, "bench");
        Main.uiNode.eduTab = EduTab.Equipment;

        // The battle behind the lists compiles its code and reads its figures in its first minute.
        for (var i = 0; i < WarmUpFrames; i++)
            GameLoop.Frame(Time.FixedStep);
    }

    private static IEnumerable<UIList> ListsIn(UIObject element) => element switch
    {
        { Visible: false } => [],
        UIList { Scroll: not null } list => [list],
        UIComponent parent => parent.Children.SelectMany(ListsIn),
        _ => [],
    };

    private double LongestFrame(Func<Window> make)
    {
        var longest = Frame(() => PopupManager.Instance.ShowWindow(make()));
        var list = ListsIn(UIRoot.Instance.TopWindow!).MaxBy(static list => list.ItemCount)!;
        for (var i = 0; i < ScrollFrames; i++)
            longest = Math.Max(longest, Frame(() => list.ScrollToItem(i * (list.ItemCount - 1) / ScrollFrames)));
        PopupManager.Instance.HideAllWindow();
        for (var i = 0; i < ScrollFrames; i++)
            GameLoop.Frame(Time.FixedStep);
        return longest;
    }

    private double Frame(Action input) => FrameCost.Record(target =>
    {
        canvas.Target = target;
        input();
        GameLoop.Frame(Time.FixedStep);
        GameLoop.Draw(canvas);
    });
}
