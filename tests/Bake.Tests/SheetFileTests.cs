/*
 * Writes a drawn sheet with SheetFile, decodes it again and compares the two byte by byte.
 */
using Bake.Drawings;
using Engine.Drawing;
using SkiaSharp;

namespace Bake.Tests;

/// <summary>Atlases as the game reads them.</summary>
public sealed class SheetFileTests
{
    [Fact]
    public void Only_edges_are_rounded_and_nobody_sees_it()
    {
        using var sheet = new SKBitmap(PictureFile.InfoOf(new SKSizeI(200, 200)));
        using (var canvas = new SKCanvas(sheet))
        using (var sky = SKShader.CreateLinearGradient(new SKPoint(0, 0), new SKPoint(90, 200), [SKColors.Beige, SKColors.SteelBlue], SKShaderTileMode.Clamp))
        using (var paint = new SKPaint { Shader = sky, IsAntialias = true })
        {
            canvas.DrawPaint(paint);
            paint.Shader = null;
            canvas.DrawCircle(100, 140, 50, paint);
        }

        var drawn = sheet.Bytes;
        using var image = PictureSource.Decode(SheetFile.Write(sheet), 1, retouch: null)!;
        using var read = SKBitmap.FromImage(image);
        var changes = drawn.Zip(read.Bytes, static (before, after) => Math.Abs(before - after)).ToList();
        // The circle begins at row 140 - 50 = 90, so the first 80 rows, with 200 pixels of four
        // bytes each, keep clear of its edge.
        Assert.All(changes[..(80 * 200 * 4)], static change => Assert.Equal(0, change)); // the sky above the circle
        // The lower bound of 1 makes sure that something was rounded at all.
        Assert.InRange(changes.Max(), 1, 5);
    }
}
