using EducationUI;
using Engine;
using Engine.Drawing;
using Engine.Scenes;
using Engine.UI;
using Engine.Window;
using Game.App;
using Game.Battle;
using Game.Core;
using Game.Data;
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

    public string Name => "battle";

    public void Run(Action<string, double> report)
    {
        using var nowhere = new SKNoDrawCanvas(Screen.Width, Screen.Height);
        var canvas = new Canvas(nowhere);
        Begin(Fighters);
        for (var i = 0; i < Frames * 2; i++)
            GameLoop.Frame(Time.FixedStep); // the code is compiled while it runs
        foreach (var fighters in (int[])[Fighters / 4, Fighters, Fighters * 4])
        {
            var main = Begin(fighters);
            var times = new List<double>();
            for (var i = 0; i < Frames * 2; i++)
            {
                var time = FrameCost.Record(target =>
                {
                    canvas.Target = target;
                    Frame();
                });
                if (i >= Frames)
                    times.Add(time);
            }

            canvas.Target = nowhere;
            var size = fighters == Fighters ? "" : $", {fighters} units";
            report($"battle-cpu-ms{size}", FrameCost.Median(times));
            report($"battle-alloc-bytes{size}", FrameCost.BytesOf(Frame, Frames));
            report($"battle-hits{size}", BattleFighter.Hits / (double)(Frames * 4));
            main.stopUnit();
        }

        GameLoop.Reset();

        void Frame()
        {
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
        RandomSync._randomSharedInstance = new Random(1);
        var recycler = new SceneObject("Recycler").Add<Recycler>();
        recycler.AddBin(UnitNode.className, made => made.Add<UnitNode>());
        recycler.AddBin(UnitNode.contactClassName, made => made.Add<UnitContactNode>());
        BattlePropertyDataHandler.Instance.loadAsync = false;
        BattlePropertyDataHandler.Instance.LoadConfig();
        BattleUtils.Instance.resetView(Screen.Width, Screen.Height);
        UIAction.battleCamera = BattleCameraRig.Create().Camera;
        PackageBinders.BindAll();
        CacheManager.AddPackage("CommonUI");
        CacheManager.AddPackage("EducationUI");
        CacheManager.AddPackage("EducationOtherUI");
        var main = EducationNode.CreateInstance()!;
        UIRoot.Instance.AddChild(main);
        main.uiNode.Visible = main.battleUINode.Visible = false; // the battle alone
        main.mainData = new EducationData();
        main.awakeBattleScene();
        main.startUnit();
        main.unitMgr.start();

        BattleFighter.Hits = 0;
        BattleFighter.FieldWidth = fighters * 0.6f;
        for (var i = 0; i < fighters; i++)
        {
            var isFoe = i % 2 == 0;
            var fighter = main.unitMgr.createUnit(isFoe ? UnitGroup.Foe : UnitGroup.Npc, new() { ["number"] = i }, nameof(BattleFighter));
            main.unitMgr.createUnit(
                isFoe ? UnitGroup.FoeBullet : UnitGroup.NpcBullet, new() { ["fighter"] = fighter }, nameof(BattleBlade));
        }

        for (var i = 0; i < fighters * (Bullets - Fighters) / Fighters; i++)
            main.unitMgr.createUnit(UnitGroup.HeroBullet, new() { ["number"] = i }, nameof(BattleArrow));
        Time.Scale = 2;
        return main;
    }
}
