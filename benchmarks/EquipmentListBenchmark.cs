using EducationUI;
using Engine;
using Engine.UI;
using Game.Meta;
using Game.Screens;
using Game.UI;

namespace Benchmarks;

/// <summary>The longest frame while a player with a thousand pieces opens the lists of equipment and scrolls through them.</summary>
public sealed class EquipmentListBenchmark : IBenchmark
{
    private const int Pieces = 1000;
    private const int ScrollFrames = 120;

    /// <summary>In its first minute, the battle behind the lists compiles its code and reads its figures.</summary>
    private const double WarmUpSeconds = 60;

    private const int Rounds = 4;

    public string Name => "ui";

    private static EducationNode Main => LateGame.Main;

    public void Run(Action<string, double> report)
    {
        using var game = new LateGame();
        TakeWeapons();
        game.Play(WarmUpSeconds);
        var hero = Main.mainData.heroData;
        (string Name, Func<Window> Make)[] windows =
        [
            ("sets", () => new SuitBonusWindow()),
            ("slot", () => new EquipmentWindow(hero.suitData!, EquipmentSlot.Weapon)),
            ("manager", () => new EquipmentManagerWindow()),
            ("handbook", () => new EquipmentManagerWindow(EquipmentManagerWindow.HandbookPage)),
            ("dismantle", () => new EquipmentDisassemblyWindow(Equipment.Weapon)),
        ];
        var longest = 0.0;
        foreach (var (name, make) in windows)
        {
            // The best round: in the first ones the code is compiled and the pictures are read.
            var cost = Enumerable.Range(0, Rounds).Min(_ => LongestFrame(game, make));
            report($"equipment-{name}-ms", cost);
            longest = Math.Max(longest, cost);
        }

        report("equipment-list-ms", longest);
    }

    /// <summary>All pieces are weapons, so that one list holds them all.</summary>
    private static void TakeWeapons()
    {
        var kinds = Main.mainData.equipmentConfigRoot.configs.Values.Where(static kind => kind.isWeapon).ToList();
        for (var i = 0; i < Pieces; i++)
            Main.mainData.addEquipmentInstance(kinds[i % kinds.Count].id, "bench");
        Main.uiNode.eduTab = EduTab.Equipment;
    }

    private static IEnumerable<UIList> ListsIn(UIObject element) => element switch
    {
        { Visible: false } => [],
        UIList { Scroll: not null } list => [list],
        UIComponent parent => parent.Children.SelectMany(ListsIn),
        _ => [],
    };

    private static double LongestFrame(LateGame game, Func<Window> make)
    {
        var longest = game.Frame(() => PopupManager.Instance.ShowWindow(make()));
        var list = ListsIn(UIRoot.Instance.TopWindow!).MaxBy(static list => list.ItemCount)!;
        for (var i = 0; i < ScrollFrames; i++)
            longest = Math.Max(longest, game.Frame(() => list.ScrollToItem(i * (list.ItemCount - 1) / ScrollFrames)));
        PopupManager.Instance.HideAllWindow();
        game.Play(ScrollFrames * Time.FixedStep);
        return longest;
    }
}
