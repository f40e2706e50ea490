/*
 * Draws the scene onto a small off-screen surface and turns the colours at places of the world
 * into letters, so that a test can compare a picture with a short string. Look draws and reads in
 * one go; Read alone takes the surface as it is, for tests that draw on Canvas themselves. The
 * game state is shared, so it is reset both when a view is made and when it is disposed of.
 */
using System.Numerics;
using Engine.Drawing;
using Engine.Scenes;
using Engine.Window;
using SkiaSharp;

namespace Engine.Tests.Drawing;

/// <summary>An empty battle view that looks at (0, 0). Tests add objects and check the colours at places of the world.</summary>
public sealed class BattleView : IDisposable
{
    /// <summary>
    /// Surface pixels per screen pixel. The canvas is scaled by it once, and Read must use the same
    /// factor to find its pixels.
    /// </summary>
    private const float Scale = 0.2f;

    private readonly SKSurface surface = SKSurface.Create(new SKImageInfo((int)(Screen.Width * Scale), (int)(Screen.Height * Scale)));

    public BattleView()
    {
        GameLoop.Reset();
        Camera = new SceneObject("Camera").Add<Camera>();
        surface.Canvas.Scale(Scale);
        Canvas = new Canvas(surface.Canvas);
    }

    public Camera Camera { get; }

    public Canvas Canvas { get; }

    /// <summary>A square of one colour, placed by its middle.</summary>
    public static SpriteRenderer Square(Color color, float x = 0, float y = 0, float size = 2, SceneObject? parent = null)
    {
        var renderer = new SceneObject("Square", parent).Add<SpriteRenderer>();
        renderer.Transform.LocalPosition = new Vector3(x, y, 0);
        // The last number is pixels per unit: for size 2 the single white pixel gets 0.5, which
        // makes it 2 units wide.
        renderer.Sprite = new Sprite(Texture.White, new Rect(0, 0, 1, 1), new Vector2(0.5f), 1 / size);
        renderer.Color = color;
        return renderer;
    }

    public static Sprite Disc(int diameter = 100)
    {
        var pixels = new Color32[diameter * diameter];
        for (var i = 0; i < pixels.Length; i++)
        {
            // Takes the pixel's middle to the range -1 to 1. With a diameter of 100 the first
            // pixel lands on (-0.99, -0.99), outside the circle, and stays transparent.
            var place = new Vector2(i % diameter + 0.5f, i / diameter + 0.5f) / diameter * 2 - Vector2.One;
            pixels[i] = place.Length() <= 1 ? Color32.White : default;
        }

        return new Sprite(Texture.FromPixels(diameter, diameter, pixels));
    }

    public void Draw()
    {
        surface.Canvas.Clear();
        GameLoop.Draw(Canvas);
    }

    public string Look(params (float X, float Y)[] places)
    {
        Draw();
        return Read(places);
    }

    /// <summary>The colours at these places of the world as letters: R, G, B, W(hite), - for black and ? for any other.</summary>
    public string Read(params (float X, float Y)[] places)
    {
        using var picture = surface.Snapshot();
        using var pixels = SKBitmap.FromImage(picture);
        return string.Concat(places.Select(place =>
        {
            var screen = Camera.WorldToScreen(new Vector2(place.X, place.Y));
            // Screen heights count from the bottom, bitmap rows from the top. The middle of the
            // screen, (750, 1334), becomes pixel (150, 266).
            var color = pixels.GetPixel((int)(screen.X * Scale), (int)((Screen.Height - screen.Y) * Scale));
            // Only pure colours get a letter, so a blended edge reads as ?. Alpha is not looked
            // at: an empty place reads as - like a black one.
            return (color.Red, color.Green, color.Blue) switch
            {
                (255, 0, 0) => 'R',
                (0, 255, 0) => 'G',
                (0, 0, 255) => 'B',
                (255, 255, 255) => 'W',
                (0, 0, 0) => '-',
                _ => '?',
            };
        }));
    }

    public void Dispose()
    {
        GameLoop.Reset();
        surface.Dispose();
    }
}
