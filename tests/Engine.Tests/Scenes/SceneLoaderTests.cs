/*
 * Checks the order in which one scene replaces another, what survives the change and how an
 * unknown name is handled. Scenes are registered with an index, a name and a build action; a load
 * takes effect in the next frame, so each test runs one after asking for it.
 */
using Engine.Scenes;

namespace Engine.Tests.Scenes;

public sealed class SceneLoaderTests : EngineTest
{
    private readonly List<string> log = [];

    [Fact]
    public void Replacing_a_scene_tells_of_it_before_its_objects_start()
    {
        SceneLoader.Register(0, "Start", () => Build("old"));
        // The index is read when the scene is built; "new in 2" shows that the new scene is
        // already active by then.
        SceneLoader.Register(2, "Game", () => Build($"new in {SceneLoader.Active!.Index}"));
        SceneLoader.SceneUnloaded += scene => log.Add($"unloaded {scene.Name}");
        SceneLoader.ActiveSceneChanged += scene => log.Add($"active {scene.Name}");
        SceneLoader.SceneLoaded += scene => log.Add($"loaded {scene.Name}");
        SceneLoader.Load("Start");
        Frames(1);
        // Belongs to the active scene and goes with it; only Persistent saves the survivor.
        var guest = Object("guest");
        var survivor = Object("survivor");
        survivor.Persistent = true;
        log.Clear();
        // Loading sets the scale back to 1 in time for the new scene's first frame, which already
        // has a step.
        Time.Scale = 0;

        var loading = SceneLoader.LoadAsync(2);
        Assert.False(loading.IsDone);
        Frames(1);

        Assert.Equal(
            ["old disabled", "old destroyed with 0 below", "unloaded Start", "active Game", "loaded Game", "new in 2 started", "new in 2 step", "new in 2 frame", "new in 2 late"],
            log);
        Assert.True(loading.IsDone);
        Assert.Equal((false, true, 1f), (guest.IsAlive(), survivor.IsAlive(), Time.Scale));

        void Build(string name) => Object(name).Add<Probe>().Log = log;
    }

    [Fact]
    public void A_scene_ends_with_its_oldest_object_first_though_others_have_left()
    {
        SceneLoader.Register(0, "Next", static () => { });
        string[] names = ["visitor", "controller", "battle", "last"];
        var objects = names.ToDictionary(static name => name, name => Object(name));
        foreach (var one in objects.Values)
            one.Add<Probe>().Log = log;
        // Leaves a gap at the front; the others must still go in the order they were made.
        objects["visitor"].DestroyNow();
        log.Clear();

        SceneLoader.Load("Next");
        Frames(1);

        Assert.Equal(names[1..], log.Where(static line => line.Contains("destroyed")).Select(static line => line.Split(' ')[0]));
    }

    [Fact]
    public void An_unknown_scene_is_an_error_and_ends_at_once()
    {
        ExpectedErrors = 1;
        // The operation is done at once, so a caller waiting for it isn't left hanging.
        Assert.True(SceneLoader.Load("Nowhere").IsDone);
        Frames(1);
    }
}
