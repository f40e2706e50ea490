/*
 * Repeats the load of BattleLoad with direct calls to the physics and drawing libraries, as a
 * yardstick for the engine. Frame takes two solver steps, counts the touching contacts, then draws
 * the images and, over them, the textured meshes. A body is known by its index, units first and
 * bullets after them, and the index together with the step gives its place. BattleLoad must have
 * its figure and picture ready before an instance is made, since the field initialisers read them.
 */
using System.Numerics;
using Engine;
using nkast.Aether.Physics2D.Dynamics;
using SkiaSharp;
using Vector2 = System.Numerics.Vector2;
using SolverVector = nkast.Aether.Physics2D.Common.Vector2;

namespace Benchmarks;

/// <summary>The same bodies, sprites and meshes as in <see cref="BattleLoad"/>, driven by the bare libraries and nothing else.</summary>
internal sealed class BareBattle
{
    private const int Parts = 12;

    private readonly World world = new(SolverVector.Zero);
    private readonly List<Body> movers = [];
    private readonly SKPaint figurePaint = PaintFor(BattleLoad.Figure.Texture!.Image);
    private readonly SKPaint spritePaint = new();
    private readonly SKImage picture = BattleLoad.Picture.Texture.Image;
    private readonly SKPoint[] corners = new SKPoint[Parts * 4];
    private readonly SKPoint[] textureCorners = new SKPoint[Parts * 4];
    private readonly SKColor[] colors = Enumerable.Repeat(SKColors.White, Parts * 4).ToArray();
    /// <summary>
    /// Each part is a quad of four corners, cut into two triangles: part 2 gives 8, 9, 10 and 8,
    /// 10, 11.
    /// </summary>
    private readonly ushort[] triangles = Enumerable.Range(0, Parts)
        .SelectMany(i => new[] { 0, 1, 2, 0, 2, 3 }.Select(c => (ushort)(i * 4 + c))).ToArray();
    private int step;

    public BareBattle()
    {
        for (var i = 0; i < BattleLoad.Units + BattleLoad.Bullets; i++)
        {
            var isUnit = i < BattleLoad.Units;
            var body = world.CreateBody(At(BattleLoad.PlaceOf(i, 0)), 0, BodyType.Dynamic);
            body.FixedRotation = true;
            body.SleepingAllowed = false;
            Sensor(body, isUnit ? 1.6f : 0.8f, isUnit ? 2.4f : 0.4f, isUnit);
            Sensor(body, isUnit ? 1 : 0.5f, isUnit ? 0.6f : 0.5f, isUnit);
            // Units get a third, solid shape, which the solver can push against; the other two
            // only notice what overlaps them.
            if (isUnit)
                Sensor(body, 0.96f, 0.24f, isUnit).IsSensor = false;
            movers.Add(body);
        }

        // Pillars are static bodies in a category that units accept and bullets don't.
        for (var i = 0; i < BattleLoad.Pillars; i++)
            world.CreateRectangle(0.3f, 0.3f, 1, new SolverVector(i * 0.9f, -6)).FixtureList[0].CollisionCategories = Category.Cat3;
    }

    public int Touching { get; private set; }

    public void Frame(SKCanvas canvas)
    {
        for (var i = 0; i < 2; i++)
            Step();

        // Counted afresh in each frame, and only after the second step, so a contact that ended in
        // between is missed.
        Touching = 0;
        for (var contact = world.ContactList.Next; contact != world.ContactList; contact = contact.Next)
            Touching += contact.IsTouching ? 1 : 0;

        for (var i = 0; i < BattleLoad.Units + BattleLoad.Warnings * 2 + BattleLoad.Scenery; i++)
        {
            // Without saving and restoring, the shifts would add up: the third image would land at
            // x 9 instead of 6.
            canvas.Save();
            canvas.Translate(i * 3, i * 5);
            canvas.DrawImage(picture, new SKRect(0, 0, 128, 64), new SKRect(-64, -32, 64, 32), SKSamplingOptions.Default, spritePaint);
            canvas.Restore();
        }

        // Scaling comes after the shift, so it applies to both place and shape: a figure at (2, 1)
        // is drawn around (200, 100).
        for (var i = 0; i < BattleLoad.Units + BattleLoad.Bullets + BattleLoad.Effects; i++)
            DrawMesh(canvas, Matrix3x2.CreateTranslation(BattleLoad.PlaceOf(i, step)) * Matrix3x2.CreateScale(100));
    }

    private static SolverVector At(Vector2 place) => new(place.X, place.Y);

    private static SKPaint PaintFor(SKImage image) => new() { Shader = image.ToShader() };

    /// <summary>
    /// Returns the fixture so that the caller can still make it solid. Two shapes meet only if each
    /// one's filter accepts the other's category; units therefore ignore units, and bullets ignore
    /// bullets.
    /// </summary>
    private static Fixture Sensor(Body body, float width, float height, bool isUnit)
    {
        var fixture = body.CreateRectangle(width, height, 1, SolverVector.Zero);
        fixture.IsSensor = true;
        fixture.CollisionCategories = isUnit ? Category.Cat1 : Category.Cat2;
        fixture.CollidesWith = isUnit ? Category.Cat2 | Category.Cat3 : Category.Cat1;
        return fixture;
    }

    internal void Step()
    {
        // Counted up before the bodies move, so that the meshes drawn afterwards use the same step
        // as the bodies.
        step++;
        for (var i = 0; i < movers.Count; i++)
            movers[i].SetTransform(At(BattleLoad.PlaceOf(i, step)), 0);
        world.Step(Time.FixedStep);
    }

    private void DrawMesh(SKCanvas canvas, in Matrix3x2 place)
    {
        for (var i = 0; i < corners.Length; i++)
        {
            // Integer division yields 0, 0, 1, 1 for the four corners of a part. Corner 6 lies at
            // (0.6, 0.7) before it is placed, and takes its texture from (64, 0).
            var corner = Vector2.Transform(new Vector2(i % 4 / 2 * 0.6f, i % 4 * 0.2f + i * 0.05f), place);
            corners[i] = new SKPoint(corner.X, corner.Y);
            textureCorners[i] = new SKPoint(i % 4 / 2 * 64, i % 2 * 64);
        }

        // The library copies the arrays, which lets the next mesh overwrite them; the copy is
        // native memory and is released after each draw.
        using var vertices = SKVertices.CreateCopy(SKVertexMode.Triangles, corners, textureCorners, colors, triangles);
        // White corner colours multiplied with the texture leave it as it is.
        canvas.DrawVertices(vertices, SKBlendMode.Modulate, figurePaint);
    }
}
