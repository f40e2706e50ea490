/*
 * Times one frame of the game loop with 300 animated skeletons, then a plain loop of matrix and
 * vector arithmetic over as many joints and corners. All skeletons share one set of data, so the
 * last one supplies the array sizes for the plain loop. If that data can't be loaded, the run ends
 * without a report.
 */
using System.Numerics;
using Engine;
using Engine.Assets;
using Engine.Figures;
using Engine.Scenes;

namespace Benchmarks;

/// <summary>
/// A battle at its fullest: three hundred fighters who all move. Beside it, the bare arithmetic of their joints and corners.
/// </summary>
public sealed class FigureBenchmark : IBenchmark
{
    private const int Figures = 300;

    public string Name => "figures";

    public void Run(Action<string, double> report)
    {
        GameLoop.Reset();
        var data = AssetFile.Open($"{Folders.PackagedPath}/figures/hero1.resource")?.Load<SkeletonData>("hero1_SkeletonData.asset");
        if (data == null)
            return;

        Skeleton? last = null;
        for (var i = 0; i < Figures; i++)
        {
            last = new SceneObject("hero").Add<Skeleton>();
            last.Data = data;
            last.EventReached += (_, _, _) => { };
            // Half of them walk and half strike, with starts spread from 0 to 0.299, so that they
            // don't all move in step.
            last.Play(i % 2 == 0 ? "walk" : "atk1", loop: true, startAt: i * 0.001f);
        }

        Measure.Of(() => GameLoop.Frame(1 / 60.0)).Report("300 figures for a frame", report);

        var joints = new Matrix3x2[last!.Bones.Length];
        var corners = new Vector2[last.Renderer!.Mesh!.VertexCount];
        Measure.Of(() => MoveBare(joints, corners)).Report("their bare arithmetic", report);
        GameLoop.Reset();
    }

    private static void MoveBare(Matrix3x2[] joints, Vector2[] corners)
    {
        for (var figure = 0; figure < Figures; figure++)
        {
            // Joint 5 builds on joint 2, which was computed earlier in the same pass; joint 0
            // builds on its own last value.
            for (var i = 0; i < joints.Length; i++)
                joints[i] = Matrix3x2.CreateRotation(i * 0.1f) * joints[i / 2];
            // Four corners in a row share a joint, so 8 to 11 use joint 2; the remainder wraps
            // round when joints run out.
            for (var i = 0; i < corners.Length; i++)
                corners[i] = Vector2.Transform(corners[i], joints[i / 4 % joints.Length]);
        }
    }
}
