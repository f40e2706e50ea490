/*
 * Checks how raw input events become the touches of a frame, and how the screen of the game is
 * fitted into a window. Touch only queues an event; it takes effect when a frame runs, so several
 * events can fall into the same frame. The tests of ScreenFit need no frames and compare plain
 * numbers.
 */
using System.Numerics;
using Engine.Window;
using SkiaSharp;

namespace Engine.Tests.Window;

public sealed class InputTests : EngineTest
{
    [Fact]
    public void Only_the_first_finger_counts_without_multi_touch()
    {
        Input.MultiTouch = false;
        Touch(InputKind.TouchBegan, 0);
        Touch(InputKind.TouchBegan, 1);
        Frames(1);
        Assert.Equal([0], Input.Touches.Select(touch => touch.Id));

        // The second finger is still down when the first one is lifted; it must not take over the gesture.
        Touch(InputKind.TouchEnded, 0);
        // The second finger moves in the same frame in which the first one ends.
        Touch(InputKind.TouchMoved, 1);
        Frames(1);
        Assert.Equal([(0, TouchPhase.Ended)], Input.Touches.Select(touch => (touch.Id, touch.Phase)));
        Frames(1);
        // The second finger is still down but is not listed, although no other finger is left.
        Assert.Empty(Input.Touches);
    }

    [Fact]
    public void A_quick_tap_begins_in_one_frame_and_ends_in_the_next()
    {
        Touch(InputKind.TouchBegan, 0);
        Touch(InputKind.TouchEnded, 0);
        Touch(InputKind.TouchBegan, 0);
        var phases = new List<TouchPhase>();
        for (var i = 0; i < 3; i++)
        {
            Frames(1);
            phases.AddRange(Input.Touches.Select(touch => touch.Phase));
        }

        // Three events arrive before a single frame and are spread out, so that no phase is lost.
        // Three frames show four phases because the end of the first tap and the beginning of the
        // second share a frame.
        Assert.Equal([TouchPhase.Began, TouchPhase.Ended, TouchPhase.Began, TouchPhase.Resting], phases);
    }

    /// <summary>
    /// The screen is 1500 by 2668, and the smaller of the two ratios is the scale. For 1000 by 1334
    /// that is 0.5, which makes the screen 750 wide and leaves 125 on either side.
    /// </summary>
    [Theory]
    [InlineData(750, 1334, 0.5f, 0, 0)]
    [InlineData(1000, 1334, 0.5f, 125, 0)] // wider: bars at the sides
    [InlineData(1500, 3000, 1, 0, 166)] // higher: bars above and below
    [InlineData(3000, 5336, 2, 0, 0)]
    public void Screen_fits_into_any_window(int width, int height, float scale, float x, float y)
    {
        var fit = ScreenFit.Into(width, height);
        Assert.Equal(new ScreenFit(scale, new Vector2(x, y)), fit);
        Assert.Equal(new Vector2(100, 200), fit.ToScreen(fit.ToPixel(new Vector2(100, 200))));
    }

    /// <summary>
    /// Only pixels that the screen covers fully count. At a width of 1170 the scale is 0.78 and the
    /// height 2081.04, so the screen reaches from 225.48 to 2306.52 and takes rows 226 to 2306.
    /// With less than one pixel to spare the whole window is used.
    /// </summary>
    [Theory]
    [InlineData(558, 993, 0, 0, 558, 993)] // half a pixel to spare: no bars
    [InlineData(1080, 1920, 0, 0, 1080, 1920)]
    [InlineData(1170, 2532, 0, 226, 1170, 2306)]
    [InlineData(800, 1000, 119, 0, 681, 1000)]
    public void Screen_covers_whole_pixels(int width, int height, int left, int top, int right, int bottom)
    {
        Assert.Equal(new SKRectI(left, top, right, bottom), ScreenFit.Into(width, height).Pixels);
    }

    private static void Touch(InputKind kind, int finger) => Input.Add(new InputEvent(kind) { Touch = finger });
}
