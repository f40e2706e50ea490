using Engine.Scenes;

namespace Engine.Tests;

/// <summary>
/// Starts each test in a fresh program whose clock is driven by frames. Unexpected logged errors fail the test.
/// </summary>
public abstract class EngineTest : IDisposable
{
    protected EngineTest()
    {
        GameLoop.Reset();
        Time.LetFramesDriveTheClock(new DateTimeOffset(2030, 1, 1, 0, 0, 0, TimeSpan.Zero));
    }

    protected int ExpectedErrors { get; set; }

    public virtual void Dispose()
    {
        var errors = Log.ErrorCount;
        GameLoop.Reset();
        Assert.Equal(ExpectedErrors, errors);
    }

    protected static void Frames(int count)
    {
        for (var i = 0; i < count; i++)
            GameLoop.Frame(Time.FixedStep);
    }

    /// <summary>A component made of the few callbacks that a test needs.</summary>
    protected static SceneObject Object(string name, float x = 0, float y = 0, SceneObject? parent = null)
    {
        var made = new SceneObject(name, parent);
        made.Transform.LocalPosition = new(x, y, 0);
        return made;
    }
}
