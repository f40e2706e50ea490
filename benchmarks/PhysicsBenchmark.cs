using Engine;
using Engine.Collision;
using Engine.Scenes;

namespace Benchmarks;

/// <summary>A physics step of the largest battle, beside what the bare library needs for the same bodies.</summary>
public sealed class PhysicsBenchmark : IBenchmark
{
    public string Name => "physics";

    public void Run(Action<string, double> report)
    {
        BattleLoad.Build();
        var bare = new BareBattle();
        var ours = Measure.Of(() =>
        {
            Passes.Run(Pass.FixedStep); // moves everybody
            Physics.Step();
        });
        var theirs = Measure.Of(bare.Step);
        report("physics-step-ms", ours.Microseconds / 1000);
        report("physics-step-ratio", ours.Microseconds / theirs.Microseconds);
        GameLoop.Reset();
    }
}
