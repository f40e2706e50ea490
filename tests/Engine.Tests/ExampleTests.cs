/*
 * Runs the sample archery scene for 180 fixed steps and checks that the engine page contains the
 * scene's source text unchanged, so an edit to one must be copied to the other.
 */
using Engine.Scenes;

namespace Engine.Tests;

public sealed class ExampleTests : EngineTest
{
    [Fact]
    public void The_scene_in_the_page_on_the_engine_runs()
    {
        SceneLoader.Register(0, "Archery", ArcheryScene.Build);
        SceneLoader.Load("Archery");

        Frames(180);

        var target = SceneObject.FindFirst<ArcheryScene.Target>()!;
        Assert.Equal(5, target.Strikes); // of six arrows one is still on its way
    }

    [Fact]
    public void The_page_shows_that_very_scene()
    {
        var root = new DirectoryInfo(AppContext.BaseDirectory);
        // Climbs from the build output until a directory holds Game.slnx; without one, root ends
        // as null and this throws.
        while (!File.Exists($"{root!.FullName}/Game.slnx"))
            root = root.Parent;

        var scene = File.ReadAllText($"{root.FullName}/tests/Engine.Tests/ArcheryScene.cs");
        Assert.Contains(scene, File.ReadAllText($"{root.FullName}/docs/engine/engine.md"));
    }
}
