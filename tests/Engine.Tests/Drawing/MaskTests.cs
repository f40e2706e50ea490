/*
 * Checks which parts of a sprite remain visible when masks cut it. Renderers say whether they show
 * inside or outside of masks. AddMask hangs a mask below one renderer, while other tests place
 * masks freely in the scene; BattleView then draws and returns the colours as letters. Each test
 * begins with a new view and disposes of it, which clears the scene.
 */
using System.Numerics;
using Engine.Drawing;
using Engine.Scenes;

namespace Engine.Tests.Drawing;

public sealed class MaskTests : IDisposable
{
    private static readonly Color Red = new(1, 0, 0);

    private readonly BattleView view = new();

    public void Dispose() => view.Dispose();

    [Theory]
    [InlineData(0, "----")]
    [InlineData(0.3f, "--R-")]
    [InlineData(1, "-RRR")]
    public void Bar_fills_from_its_middle(float progress, string seen)
    {
        var bar = BattleView.Square(Red, 0, 0, 4);
        bar.MaskInteraction = MaskInteraction.Inside;
        // The mask has the bar's own shape, 4 wide. At 0.3 it reaches from -0.6 to 0.6, so 0.5 is
        // seen and 1 is not; at 0 it covers nothing, and the bar vanishes.
        AddMask(bar, bar.Sprite!).Transform.LocalScale = new Vector3(progress, 1, 0);

        Assert.Equal(seen, view.Look((-3, 0), (-1, 0), (0.5f, 0), (1, 0)));
    }

    [Theory]
    [InlineData(0, "RRR-")]
    [InlineData(0.5f, "-RR-")]
    [InlineData(1, "----")]
    public void Ring_has_a_growing_hole(float progress, string seen)
    {
        var ring = new SceneObject("ring").Add<SpriteRenderer>();
        ring.Sprite = BattleView.Disc(400);
        ring.Color = Red;
        ring.MaskInteraction = MaskInteraction.Outside;
        // The disc has a radius of 2 and the hole one of 2 * progress. (0, 1.5) is outside a hole
        // of 1 but inside one of 2; (1.9, 1.9) lies beyond the disc itself.
        AddMask(ring, ring.Sprite).Transform.LocalScale = new Vector3(progress, progress, 0);

        // (0.8, 0.8) lies within the hole's square but outside of its circle.
        Assert.Equal(seen, view.Look((0, 0), (0.8f, 0.8f), (0, 1.5f), (1.9f, 1.9f)));
    }

    [Fact]
    public void Mask_of_a_sprite_leaves_the_neighbour_whole()
    {
        var bar = BattleView.Square(Red, 0, 0, 2);
        bar.MaskInteraction = MaskInteraction.Outside;
        AddMask(bar, bar.Sprite!);
        var neighbour = BattleView.Square(Red, 1, 0, 2);
        neighbour.MaskInteraction = MaskInteraction.Outside;

        // At 0.5 the mask covers both squares. It cuts only the bar it hangs below, so the
        // neighbour still shows there.
        Assert.Equal("-RR", view.Look((-0.5f, 0), (0.5f, 0), (1.5f, 0)));
    }

    [Theory]
    [InlineData(8, "R")]
    [InlineData(9, "-")]
    [InlineData(11, "-")]
    [InlineData(12, "R")]
    public void Free_mask_cuts_within_its_range(int order, string seen)
    {
        var moon = BattleView.Square(Red);
        moon.SortingLayer = "BackgroundEffect";
        moon.SortingOrder = order;
        moon.MaskInteraction = MaskInteraction.Outside;
        var mask = new SceneObject("horizon").Add<SpriteMask>();
        // 0.1 pixels per unit make it 10 units wide, more than the whole moon, so that only the
        // range decides.
        mask.Sprite = new Sprite(Texture.White, new Rect(0, 0, 1, 1), new Vector2(0.5f), 0.1f);
        mask.HasRange = true;
        // Both ends belong to the range: 9 and 11 are cut, 8 and 12 are not.
        mask.BackSortingLayer = mask.FrontSortingLayer = "BackgroundEffect";
        (mask.BackSortingOrder, mask.FrontSortingOrder) = (9, 11);

        Assert.Equal(seen, view.Look((0, 0)));
    }

    [Fact]
    public void Several_masks_add_up()
    {
        var sheet = BattleView.Square(Red, 0, 0, 10);
        sheet.MaskInteraction = MaskInteraction.Inside;
        // The discs have a radius of 1 and don't touch. The sheet shows in both, so it has to lie
        // within any one mask, not within all of them.
        foreach (var x in (float[])[-2, 2])
        {
            var mask = new SceneObject("window").Add<SpriteMask>();
            mask.Sprite = BattleView.Disc(200);
            mask.Transform.Position = new Vector2(x, 0);
        }

        Assert.Equal("-R-R-", view.Look((-4, 0), (-2, 0), (0, 0), (2, 0), (4, 0)));

        sheet.MaskInteraction = MaskInteraction.Outside;
        Assert.Equal("R-R-R", view.Look((-4, 0), (-2, 0), (0, 0), (2, 0), (4, 0)));
    }

    [Fact]
    public void Any_shape_cuts()
    {
        // An L: all but the upper right quarter.
        var pixels = new Color32[100];
        // Pixels count from the lower left, so column and row from 5 up are the upper right
        // quarter.
        for (var i = 0; i < pixels.Length; i++)
            pixels[i] = i % 10 >= 5 && i / 10 >= 5 ? default : Color32.White;
        var sheet = BattleView.Square(Red, 0, 0, 4);
        sheet.MaskInteraction = MaskInteraction.Inside;
        // 10 pixels at 2.5 per unit give 4 units, just the size of the sheet.
        AddMask(sheet, new Sprite(Texture.FromPixels(10, 10, pixels), new Rect(0, 0, 10, 10), new Vector2(0.5f), 2.5f));

        Assert.Equal("RR-R", view.Look((-1, 1), (-1, -1), (1, 1), (1, -1)));
    }

    /// <summary>
    /// Makes the mask a child of the renderer's object, so its scale is relative to the sprite.
    /// With the low cutoff, even faint pixels count as part of the shape.
    /// </summary>
    private static SpriteMask AddMask(SpriteRenderer renderer, Sprite shape)
    {
        var mask = new SceneObject("Mask", renderer.Owner).Add<SpriteMask>();
        mask.Sprite = shape;
        mask.AlphaCutoff = 0.01f;
        return mask;
    }
}
