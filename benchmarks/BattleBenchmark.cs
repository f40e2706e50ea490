/*
 * Plays battles of 15, 60 and 240 fighters and reports processor time, allocated bytes and hits
 * per frame, then how time and bytes grow from one size to the next. Run orders the rounds and
 * picks the best, Play measures one battle, and Begin builds it from nothing. The game loop, the
 * time scale and the counters of BattleFighter are static and shared by all battles, so each
 * battle has to begin with Begin, and the battles can't run side by side.
 */
using EducationUI;
using Engine;
using Engine.Drawing;
using Engine.Scenes;
using Engine.UI;
using Engine.Window;
using Game.App;
using Game.Battle;
using Game.Core;
using Game.State;
using Game.UI;
using SkiaSharp;

namespace Benchmarks;

/// <summary>
/// A battle at double speed: two sides of fighters walk, strike and are hurt, and bullets fly through them. Beside the largest battle that we
/// plan for there are one of a quarter and one of four times its size.
/// </summary>
public sealed class BattleBenchmark : IBenchmark
{
    private const int Fighters = 60;
    private const int Bullets = 200;
    private const int Frames = 400;
    private const int Rounds = 3;

    public string Name => "battle";

    public void Run(Action<string, double> report)
    {
        Play(Fighters); // the code is compiled while it runs

        // The sizes take turns and the best round counts, so that a busy moment of the machine hits none of them alone.
        int[] sizes = [Fighters / 4, Fighters, Fighters * 4];
        // The result is indexed by round, then by size: rounds[2][1] is the third battle of 60
        // fighters.
        var rounds = Enumerable.Range(0, Rounds).Select(_ => Array.ConvertAll(sizes, Play)).ToList();
        // Only the time decides which round is best; bytes and hits are taken from that same
        // round, even if another had fewer.
        var best = sizes.Select((_, i) => rounds.Select(round => round[i]).MinBy(cost => cost.Milliseconds)).ToList();
        for (var i = 0; i < sizes.Length; i++)
        {
            // The planned size keeps the plain name, such as battle-cpu-ms, while the others get a
            // suffix such as ", 15 units".
            var size = sizes[i] == Fighters ? "" : $", {sizes[i]} units";
            report($"battle-cpu-ms{size}", best[i].Milliseconds);
            report($"battle-alloc-bytes{size}", best[i].Bytes);
            report($"battle-hits{size}", best[i].Hits);
        }

        for (var i = 1; i < sizes.Length; i++)
        {
            var (from, to) = (sizes[i - 1], sizes[i]);
            report($"battle-cpu-growth, {from} to {to} units", best[i].Milliseconds / best[i - 1].Milliseconds);
            report($"battle-alloc-growth, {from} to {to} units", best[i].Bytes / best[i - 1].Bytes);
            // A yardstick for the two growths above: from 60 to 240 units it is about 5.35, from
            // 15 to 60 about 6.05, where linear growth would be 4.
            report($"n log n, {from} to {to} units", to * Math.Log(to) / (from * Math.Log(from)));
        }

        GameLoop.Reset();
    }

    private static Cost Play(int fighters)
    {
        using var nowhere = new SKNoDrawCanvas(Screen.Width, Screen.Height);
        var canvas = new Canvas(nowhere);
        var main = Begin(fighters);
        // One battle goes through three passes of 400 frames: these are not measured, the next are
        // timed, the last are watched for allocations.
        for (var i = 0; i < Frames; i++)
            Frame(nowhere);

        var times = new List<double>();
        for (var i = 0; i < Frames; i++)
            times.Add(FrameCost.Record(Frame));

        // Allocations get a pass of their own on the empty canvas, so that neither the recording
        // nor the list of times counts. Only this thread's allocations are seen.
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < Frames; i++)
            Frame(nowhere);
        var bytes = GC.GetAllocatedBytesForCurrentThread() - before;
        main.stopUnit();
        // Hits have been counted since Begin, through all three passes, so they are divided by
        // 1200 frames; 2400 hits would give 2.
        return new Cost(FrameCost.Median(times), bytes / (double)Frames, BattleFighter.Hits / (Frames * 3.0));

        void Frame(SKCanvas target)
        {
            canvas.Target = target;
            GameLoop.Frame(Time.FixedStep);
            GameLoop.Draw(canvas);
        }
    }

    private static EducationNode Begin(int fighters)
    {
        GameLoop.Reset();
        ClassNames.Add<BattleFighter>();
        ClassNames.Add<BattleBlade>();
        ClassNames.Add<BattleArrow>();
        // A fixed seed gives every battle the same sequence of random numbers, which keeps rounds
        // comparable.
        RandomSync._randomSharedInstance = new Random(1);
        var recycler = new SceneObject("Recycler").Add<Recycler>();
        recycler.AddBin(UnitNode.className, made => made.Add<UnitNode>());
        recycler.AddBin(UnitNode.contactClassName, made => made.Add<UnitContactNode>());
        BattlePropertyDataHandler.Instance.loadAsync = false;
        BattlePropertyDataHandler.Instance.LoadConfig();
        BattleUtils.Instance.resetView(Screen.Width, Screen.Height);
        UIAction.battleCamera = BattleCameraRig.Create().Camera;
        PackageBinders.BindAll();
        foreach (var package in EducationController.PackageList)
            CacheManager.AddPackage(package);
        var main = EducationNode.CreateInstance()!;
        UIRoot.Instance.AddChild(main);
        main.uiNode.Visible = main.battleUINode.Visible = false; // the battle alone
        main.mainData = new EducationData();
        main.awakeBattleScene();
        main.startUnit();
        main.unitMgr.start();

        // Both values are static and outlive a battle, so they are set anew before the first
        // fighter is made. The width grows with the number, 9 for 15 fighters and 144 for 240,
        // which keeps the crowd equally dense.
        BattleFighter.Hits = 0;
        BattleFighter.FieldWidth = fighters * 0.6f;
        for (var i = 0; i < fighters; i++)
        {
            var isFoe = i % 2 == 0;
            var fighter = main.unitMgr.createUnit(isFoe ? UnitGroup.Foe : UnitGroup.Npc, new() { ["number"] = i }, nameof(BattleFighter));
            main.unitMgr.createUnit(
                isFoe ? UnitGroup.FoeBullet : UnitGroup.NpcBullet, new() { ["fighter"] = fighter }, nameof(BattleBlade));
        }

        // Each fighter already has a blade, which counts as a bullet, so arrows fill up the rest:
        // 140 for 60 fighters, making 200 in all. Multiplying before the integer division keeps 15
        // fighters at 35 arrows.
        for (var i = 0; i < fighters * (Bullets - Fighters) / Fighters; i++)
            main.unitMgr.createUnit(UnitGroup.HeroBullet, new() { ["number"] = i }, nameof(BattleArrow));
        Time.Scale = 2;
        return main;
    }

    /// <summary>Of one frame.</summary>
    private readonly record struct Cost(double Milliseconds, double Bytes, double Hits);
}
