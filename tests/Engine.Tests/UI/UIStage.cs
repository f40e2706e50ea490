/*
 * Gives tests a running engine without a window: it resets the game loop, loads a package made
 * from a snippet of layout and turns calls such as Tap into input events. Each event is queued and
 * followed by one frame, so its effects are there when the call returns. The engine's state is
 * static, so only one stage can be in use at a time, and it has to be disposed. TestWindow builds
 * its content from the package of the current stage, so it needs one before it is shown.
 */
using System.Numerics;
using Engine.Drawing;
using Engine.UI;
using Engine.UI.Layouts;
using Engine.Window;
using SkiaSharp;
using UIWindow = Engine.UI.Window;

namespace Engine.Tests.UI;

/// <summary>A fresh program with a few packages and without a window, in which tests act as a player.</summary>
internal sealed class UIStage : IDisposable
{
    public const string Styles = """
        <styles>
          <color name="ink" value="#1A1614" />
          <color name="paper" value="#FBF4E4" />
          <color name="seal" value="#C8321F" />
          <style name="number" font-size="40" bold="true" color="ink" />
        </styles>
        """;

    /// <summary>
    /// The place of the latest touch event, so that Release can end the touch where the finger last
    /// was.
    /// </summary>
    private Vector2 finger;

    public UIStage(string items = "", string package = "TestUI")
    {
        GameLoop.Reset();
        // From here on the clock moves with the frames alone, which makes the results independent
        // of the speed of the machine.
        Time.LetFramesDriveTheClock(DateTimeOffset.UnixEpoch);
        Add(package, items);
    }

    public UIRoot Root => UIRoot.Instance;

    /// <summary>
    /// Takes the items without their outer tag, which is added here, and reads them together with
    /// the styles above.
    /// </summary>
    public static void Add(string package, string items, params LayoutPicture[] pictures)
    {
        var problems = new List<LayoutProblem>();
        var styles = LayoutStyles.Read("styles.xml", Styles, problems);
        var read = LayoutReader.ReadPackage(package, [new("items.xml", $"<items>{items}</items>")], styles, problems);
        // A mistake in the layout of a test shows up here with its description, and not later as
        // an object that is missing.
        Assert.Empty(problems);
        read.Pictures.AddRange(pictures);
        // The package is written and opened again instead of being used directly, so the tests
        // also go through the file format. Any texture it asks for is plain white.
        UIPackages.Add(LayoutFile.Open(LayoutFile.Write(read)), _ => Texture.White);
    }

    /// <summary>Creates an item and adds it to the root.</summary>
    public T Show<T>(string item, float x = 0, float y = 0) where T : UIObject
    {
        var made = Make<T>(item);
        made.SetPosition(x, y);
        Root.AddChild(made);
        return made;
    }

    /// <summary>
    /// The item is not added to the root. The test fails here if the item is not a T.
    /// </summary>
    public static T Make<T>(string item, string package = "TestUI") where T : UIObject =>
        Assert.IsAssignableFrom<T>(UIPackages.Create(package, item));

    public void Frames(int count = 1, double seconds = 1 / 60.0)
    {
        for (var i = 0; i < count; i++)
            GameLoop.Frame(seconds);
    }

    /// <summary>
    /// Time is rounded to whole frames: 0.65 seconds are 39 frames, and less than half a frame is
    /// none.
    /// </summary>
    public void Seconds(double seconds) => Frames((int)Math.Round(seconds * 60));

    /// <summary>
    /// Aims at the middle of the target in root coordinates. Whatever lies on top there gets the
    /// touch, not necessarily the target.
    /// </summary>
    public void Tap(UIObject target) => Tap(target.ToRoot(target.Size / 2));

    public void Tap(float x, float y) => Tap(new Vector2(x, y));

    /// <summary>
    /// Takes two frames, one for the beginning of the touch and one for its end.
    /// </summary>
    public void Tap(Vector2 place)
    {
        Press(place);
        Release();
    }

    public void Press(Vector2 place) => Touch(InputKind.TouchBegan, place);

    public void Move(Vector2 place) => Touch(InputKind.TouchMoved, place);

    public void Release() => Touch(InputKind.TouchEnded, finger);

    public void Type(string text) => Act(new InputEvent(InputKind.Text) { Text = text });

    public void Act(InputEvent happened)
    {
        Engine.Window.Input.Add(happened);
        Frames();
    }

    /// <summary>Draws the current screen, to view it or to check single pixels.</summary>
    public SKBitmap Draw(int width = Screen.Width, int height = Screen.Height, string? file = null)
    {
        var bitmap = new SKBitmap(width, height);
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(SKColors.White);
        Root.Draw(new Canvas(canvas));
        canvas.Flush();
        if (file != null)
        {
            using var output = File.Create(file);
            bitmap.Encode(output, SKEncodedImageFormat.Png, 100);
        }

        // The bitmap belongs to the caller, who has to dispose of it.
        return bitmap;
    }

    public void Dispose()
    {
        // The count is read before the reset, and checked after it, so that a failing test still
        // leaves a reset engine to the next one.
        var errors = Log.ErrorCount;
        GameLoop.Reset();
        Assert.Equal(0, errors);
    }

    private void Touch(InputKind kind, Vector2 place)
    {
        finger = place;
        Act(new InputEvent(kind) { Position = place });
    }
}

/// <summary>A window whose content is an item. It records its events in order.</summary>
internal sealed class TestWindow(string item) : UIWindow
{
    public List<string> Steps { get; } = [];

    protected override void OnInit()
    {
        // Noted before the content is made, so the step is recorded even if the item cannot be
        // created.
        Steps.Add("init");
        Content = UIStage.Make<UIComponent>(item);
    }

    protected override void OnShown() => Steps.Add("shown");

    protected override void OnHide() => Steps.Add("hide");
}
