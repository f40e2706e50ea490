using EducationUI;

namespace Server.Tests;

/// <summary>
/// A player's visit from beginning to end. Its pictures are kept in <c>artifacts/visits</c>, at the width of a usual window.
/// </summary>
public abstract class VisitTest : GameTest
{
    private const string End = "the end";

    private readonly string album;
    private readonly Capture pictures;

    protected VisitTest()
    {
        album = Path.GetFullPath(Path.Join(AppContext.BaseDirectory, "../../../../../artifacts/visits", GetType().Name));
        Directory.CreateDirectory(album);
        File.Delete(Path.Join(album, $"{End}.png"));
        pictures = new Capture(album, Capture.WindowWidth);
    }

    public override void Dispose()
    {
        pictures.Dispose();
        base.Dispose();
        GC.SuppressFinalize(this);
    }

    /// <summary>The window or tab that the player sees.</summary>
    protected static string Place => Top is { } window ? window.GetType().Name
        : EducationNode.Instance is { uiNode: { } main } ? main.eduTab == EduTab.None ? "the battle" : $"the tab {main.eduTab}"
        : "no main screen";

    /// <summary>Plays the visit. If it fails, the last line of its log and a last picture show where.</summary>
    protected void Visit(Action visit)
    {
        try
        {
            visit();
        }
        catch
        {
            pictures.TakePicture(End);
            Console.WriteLine($"He was at {Place}. Pictures: {album}");
            throw;
        }
    }

    /// <summary>Takes a picture, and fails if an error was logged since the last.</summary>
    protected void Look(string name)
    {
        pictures.TakePicture(name);
        FailIfAny();
    }
}
