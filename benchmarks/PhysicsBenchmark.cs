using System.Diagnostics;
using Engine;
using Engine.Collision;
using Engine.Scenes;

namespace Benchmarks;

/// <summary>A physics step of a full battle, beside what the bare library needs for it.</summary>
public sealed class PhysicsBenchmark : IBenchmark
{
    private const int Steps = 2000;

    public string Name => "physics";

    public void Run(Action<string, double> report)
    {
        GameLoop.Reset();
        var load = new PhysicsLoad(new SceneObject("battle"));
        var bare = new BarePhysics();
        var ours = new double[Steps];
        var theirs = new double[Steps];
        var bytes = 0L;
        for (var step = -Steps / 2; step < Steps; step++)
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            var begun = Stopwatch.GetTimestamp();
            load.Move(step + Steps);
            Physics.Step();
            var between = Stopwatch.GetTimestamp();
            var allocated = GC.GetAllocatedBytesForCurrentThread() - before;
            bare.Step(step + Steps);
            if (step < 0)
                continue; // warming up

            bytes += allocated;
            ours[step] = Stopwatch.GetElapsedTime(begun, between).TotalMilliseconds;
            theirs[step] = Stopwatch.GetElapsedTime(between).TotalMilliseconds;
        }

        Array.Sort(ours);
        Array.Sort(theirs);
        report("physics-step-ms", ours[Steps / 2]);
        report("physics-step-ratio", ours[Steps / 2] / theirs[Steps / 2]);
        report("physics-alloc-bytes", bytes / (double)Steps);
        GameLoop.Reset();
    }
}
