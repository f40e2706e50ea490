/*
 * Turns engine callbacks into short words, which tests compare as a list or react to. Each
 * override passes its word to Note, which writes to Log before it invokes On, so a callback is on
 * record even if the action throws or destroys the object.
 */
using Engine.Scenes;

namespace Engine.Tests;

/// <summary>A component that records which of its callbacks ran, and runs the test's actions in them.</summary>
public class Probe : Component
{
    public List<string>? Log { get; set; }

    public Action<string>? On { get; set; }

    protected override void OnCreated() => Note("created");

    protected override void OnEnabled() => Note("enabled");

    protected override void OnStarted() => Note("started");

    protected override void OnFixedStep() => Note("step");

    protected override void OnFrame() => Note("frame");

    protected override void OnLateFrame() => Note("late");

    protected override void OnDisabled() => Note("disabled");

    protected override void OnDestroyed() => Note($"destroyed with {Transform.ChildCount} below");

    protected override void OnAppPause(bool paused) => Note(paused ? "pause" : "resume");

    protected override void OnAppFocus(bool focused) => Note(focused ? "focus" : "blur");

    protected override void OnAppQuit() => Note("quit");

    private void Note(string callback)
    {
        // An owner with an empty name gives the bare word, which keeps single-object tests short.
        Log?.Add(Owner.Name.Length == 0 ? callback : $"{Owner.Name} {callback}");
        On?.Invoke(callback);
    }
}
