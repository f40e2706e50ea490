/*
 * Sends raw input events to a stage with Act and checks what buttons hear and how things look.
 * Keys are checked by a list of heard touches, hovering and scroll bars by pixels from a drawn
 * picture. What is shown later lies above what was shown before, and the tests use that to cover a
 * button.
 */
using System.Numerics;
using Engine.UI;
using Engine.Window;
using SkiaSharp;

namespace Engine.Tests.UI;

/// <summary>Desktop input: keys that press buttons, a mouse that hovers, scroll bars beside lists.</summary>
public class MouseAndKeyTests
{
    /// <summary>
    /// Cover draws nothing and works by its size alone, so a button's own color can still be read
    /// beneath it.
    /// </summary>
    private const string Items = """
        <button name="Strike" size="100 100"><graph color="#808080" fill="0" /></button>
        <component name="Cover" size="400 400" />
        <component name="Pane" size="200 200" scroll="vertical"><graph name="page" at="0 0" size="10 400" /></component>
        """;

    [Fact]
    public void A_key_holds_its_button_until_it_is_let_go_or_another_takes_over()
    {
        using var stage = new UIStage(Items);
        var heard = new List<string>();
        foreach (var (key, x) in new[] { (Key.Left, 0), (Key.Right, 200) })
        {
            var button = stage.Show<Button>("Strike", x);
            button.Keys = [key];
            button.TouchBegan.Add(() => heard.Add($"{key} down"));
            button.TouchEnded.Add(() => heard.Add($"{key} up"));
        }

        stage.Act(new InputEvent(InputKind.KeyDown) { Key = Key.Left });
        stage.Act(new InputEvent(InputKind.KeyDown) { Key = Key.Left, IsRepeat = true });
        // Right takes over while Left is still held, so Left has to end first. The repeated key
        // down before and the late key up after add nothing to the list.
        stage.Act(new InputEvent(InputKind.KeyDown) { Key = Key.Right });
        stage.Act(new InputEvent(InputKind.KeyUp) { Key = Key.Left });
        Assert.Equal(["Left down", "Left up", "Right down"], heard);

        stage.Act(new InputEvent(InputKind.KeyUp) { Key = Key.Right });
        // Lies over both buttons, so the key no longer reaches the left one and the list grows by
        // "Right up" alone.
        stage.Show<UIComponent>("Cover");
        stage.Act(new InputEvent(InputKind.KeyDown) { Key = Key.Left });
        Assert.Equal(["Left down", "Left up", "Right down", "Right up"], heard);
    }

    [Fact]
    public void A_button_lights_up_under_the_mouse_until_something_covers_it()
    {
        using var stage = new UIStage(Items);
        stage.Show<Button>("Strike");
        var plain = Pixel(stage, 50, 50);

        stage.Act(new InputEvent(InputKind.Hover) { Position = new Vector2(50), IsMouse = true });
        Assert.Equal(Cursor.Hand, stage.Root.Cursor);
        Assert.True(Pixel(stage, 50, 50).Red > plain.Red);

        stage.Show<UIComponent>("Cover");
        // The mouse hasn't moved since; a passing frame must be enough to notice the cover.
        stage.Frames();
        Assert.Equal((Cursor.Arrow, plain), (stage.Root.Cursor, Pixel(stage, 50, 50)));
    }

    [Fact]
    public void The_bar_beside_a_pane_follows_it_and_goes_when_everything_fits()
    {
        using var stage = new UIStage(Items);
        var pane = stage.Show<UIComponent>("Pane");
        // The pane is 200 wide, so x = 212 lies on the bar beside it. Half of the content is in
        // view, so the grip fills the upper half of the track.
        var (grip, track) = (Pixel(stage, 212, 50), Pixel(stage, 212, 150));
        Assert.NotEqual(grip, track);

        // 200 is the far end (400 - 200), so grip and track change places.
        pane.Scroll!.PosY = 200;
        Assert.Equal((track, grip), (Pixel(stage, 212, 50), Pixel(stage, 212, 150)));

        // The content is now as high as the pane, and the white ground shows where the bar was.
        pane.GetChild("page")!.Height = 200;
        Assert.Equal(SKColors.White, Pixel(stage, 212, 150));
    }

    private static SKColor Pixel(UIStage stage, int x, int y)
    {
        using var picture = stage.Draw(400, 400);
        return picture.GetPixel(x, y);
    }
}
