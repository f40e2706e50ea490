using EducationUI;
using Engine;
using Engine.UI;
using Game.App;
using Game.Battle;
using Game.Core;
using Game.Meta;
using Game.Samples;

namespace Benchmarks;

/// <summary>
/// How much each weapon hurts the chiefs of the road, where 1 is the mean of all. The player of a journey fights with them, as he was after his first
/// day. `JOURNEY_SEED=2` takes another one: what he wears may suit one school.
/// </summary>
public sealed class WeaponsBenchmark : IBenchmark
{
    private const float Frame = 1 / 30f;

    /// <summary>Long enough for all skills: the third one fires every eight seconds. After 45 seconds the chief leaves.</summary>
    private const double FightSeconds = 30;

    /// <summary>So much health that no weapon beats a chief between two frames.</summary>
    private const double Toughness = 50;

    private static readonly int[] Chiefs = [110, 120, 130, 140, 150, 160, 170, 180, 190];

    public string Name => "weapons";

    public bool TakesLong => true;

    private static EducationNode Main => EducationNode.Instance!;

    private static BattleObject Battle => Main.battleObject;

    public void Run(Action<string, double> report)
    {
        if (!JourneyGame.IsKept(afterWeek: 0))
        {
            Console.Error.WriteLine($"There is no player in {JourneyGame.Album} yet. Let one play his first day: JOURNEY_DAYS=1 ./bench journey");
            return;
        }

        using var game = new JourneyGame(afterWeek: 0);
        JourneyGame.Open(JourneyGame.FirstDay.AddDays(1), JourneyGame.Seed);
        ClearTheWay();
        Battle.hero.invincibleCount++;
        var hub = Main.mainData;
        // He has practised with one kind. Let him be as good with the others.
        var schools = WeaponDataHandler.Instance.dataRoot!.dataList.ToList();
        schools.ForEach(school => hub.addWeaponLevel(school, schools.Max(static other => other.level) - school.level));

        var weapons = hub.equipmentConfigRoot.configs.Values.Where(static item => item.isWeapon && Stars(item.id) is 2 or 3 or 4)
            .Select(static item => item.id).Order().ToList();
        var damage = weapons.ToDictionary(static weapon => weapon, FightAll);
        var means = Chiefs.Select((_, chief) => damage.Values.Average(fights => fights[chief])).ToList();
        foreach (var equals in weapons.GroupBy(Stars))
        {
            var shares = equals.Select(weapon => (weapon, Share: damage[weapon].Zip(means, static (one, mean) => one / mean).Average()))
                .OrderBy(static row => row.Share).ToList();
            report($"weapons-with-{equals.Key}-stars", shares.Average(static row => row.Share));
            Console.WriteLine("  " + string.Join("  ", shares.Select(static row => FormattableString.Invariant($"{row.weapon} {row.Share:0.00}"))));
        }

        Global.Instance.quitApplication();
    }

    private static int Stars(int weapon) => weapon / 100 % 10;

    /// <summary>Lets him close the windows of a new day and go back to the road.</summary>
    private static void ClearTheWay()
    {
        var player = AutoPlayer.Begin();
        Play(25);
        while (UIRoot.Instance.TopWindow != null || !Battle.isNormalBattle || Main.uiNode.type.SelectedIndex > 0)
            Play(0.5);
        player.Owner.Destroy();
        Play(1);
    }

    private static List<double> FightAll(int weapon)
    {
        Console.Error.Write($"{weapon} ");
        var piece = Main.mainData.addEquipmentInstance(weapon, SampleShare.Channel)!;
        piece.upgradeLevel(16, replace: true);
        Main.mainData.setSuitSlot(Main.mainData.heroData.suitData!, piece.config.type, piece);
        return [.. Chiefs.Select(static chief => Fight(chief) + Fight(chief))]; // twice, since chiefs move by chance
    }

    /// <returns>The part of his health that the chief loses in a second. He gets it back in each frame.</returns>
    private static double Fight(int stage)
    {
        Battle.autoAttacking = true;
        DevSteps.GoToStage(stage);
        while (Main.curStage + 1 != stage || Chief() == null)
            Play(Frame);
        var (lost, seconds) = (0.0, 0.0);
        for (; seconds < FightSeconds; seconds += Frame)
        {
            var chief = Chief()?.healthIns; // some are gone for a while
            chief?.healthObj.maxObj.setRate(nameof(Toughness), Toughness);
            chief?.healthObj.reset();
            Play(Frame);
            lost += chief == null ? 0 : 1 - chief.currentHealth / chief.maxHealth;
        }

        return lost * Toughness / seconds;
    }

    private static Foe? Chief() => Main.unitMgr.activeEnemies().OfType<Foe>().FirstOrDefault(static foe => foe.isBoss);

    private static void Play(double seconds)
    {
        for (var frames = Math.Round(seconds / Frame); frames > 0; frames--)
        {
            MainThread.WaitForWork();
            GameLoop.Frame(Frame);
        }
    }
}
