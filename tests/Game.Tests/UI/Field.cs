/*
 * Resets the static game loop before and after a test, so nothing carries over, and fills the
 * recycler with three kinds of node before Scene is made.
 */
namespace Game.Tests.UI;

/// <summary>A fresh program with an empty field, whose frames take a sixtieth of a second.</summary>
public abstract class Field : IDisposable
{
    protected Field()
    {
        GameLoop.Reset();
        Time.LetFramesDriveTheClock(DateTimeOffset.UnixEpoch);
        var recycler = new SceneObject("Recycler").Add<Recycler>();
        recycler.AddBin("Node", made => made.Add<CCNode>());
        recycler.AddBin("Sprite", made => made.Add<CCSprite>());
        recycler.AddBin("NodeColor", made => made.Add<CCNodeColor>());
        Scene = CCNode.node();
    }

    protected CCNode Scene { get; }

    public virtual void Dispose()
    {
        GameLoop.Reset();
        GC.SuppressFinalize(this);
    }

    /// <summary>
    /// Sixty frames advance the clock by one second; a count of zero does nothing.
    /// </summary>
    protected static void Frames(int count)
    {
        for (var i = 0; i < count; i++)
            GameLoop.Frame(Time.FixedStep);
    }
}
