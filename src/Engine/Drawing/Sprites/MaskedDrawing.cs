/*
 * Finds the masks that apply to one renderer, then has it paint itself through DrawWithin, either
 * cropped to a smaller rectangle or under a clip on the Skia canvas. Draw refills the shared Masks
 * list on each call and the helpers read it, so calls must not overlap.
 */
using System.Numerics;
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Engine.Drawing;

/// <summary>Draws sprites that are cut by masks.</summary>
internal static class MaskedDrawing
{
    private static readonly List<SpriteMask> Masks = [];

    public static void Draw(Canvas canvas, SpriteRenderer renderer)
    {
        Masks.Clear();
        foreach (var mask in CollectionsMarshal.AsSpan(SpriteMask.All))
        {
            // A mask without size covers nothing.
            if (mask.Sprite != null && mask.Transform.ToWorld.GetDeterminant() != 0 && mask.Cuts(renderer))
                Masks.Add(mask);
        }

        var inside = renderer.MaskInteraction == MaskInteraction.Inside;
        if (Masks.Count == 0)
        {
            if (!inside)
                renderer.DrawWithin(canvas, renderer.Area);
            return;
        }

        if (inside && Masks.Count == 1 && TryGetBar(Masks[0], renderer, out var bar))
        {
            renderer.DrawWithin(canvas, bar.Cut(renderer.Area));
            return;
        }

        // Quads added earlier must be drawn before the clip exists, and the masked ones before
        // Restore drops it; hence a flush on both sides.
        canvas.Flush();
        var target = canvas.Target;
        target.Save();
        // Successive intersections would leave only what all masks share, so several Inside masks
        // are united first. For Outside, cutting them out one after another already removes their
        // union.
        if (inside && Masks.Count > 1)
        {
            using var union = Unite(canvas);
            target.ClipPath(union, antialias: true);
        }
        else
        {
            var matrix = target.TotalMatrix;
            foreach (var mask in Masks)
            {
                var placed = (mask.Transform.ToWorld * canvas.View).ToSkia();
                target.Concat(in placed);
                mask.Sprite!.ShapeAt(mask.AlphaCutoff).Clip(target, inside ? SKClipOperation.Intersect : SKClipOperation.Difference);
                // Resetting the matrix keeps the clip; otherwise the next mask would be placed
                // relative to this one.
                target.SetMatrix(in matrix);
            }
        }

        renderer.DrawWithin(canvas, renderer.Area);
        canvas.Flush();
        target.Restore();
    }

    /// <summary>A progress bar that is cut to its length needs no clipping: a smaller rectangle of the same picture does it.</summary>
    private static bool TryGetBar(SpriteMask mask, SpriteRenderer renderer, out Rect bar)
    {
        bar = default;
        var transform = mask.Transform;
        if (!mask.IsOwnedBy(renderer) || transform.LocalRotation != 0 || !mask.Sprite!.ShapeAt(mask.AlphaCutoff).IsRectangle)
            return false;

        var area = mask.Sprite.Bounds;
        var place = new Vector2(transform.LocalPosition.X, transform.LocalPosition.Y);
        var scale = new Vector2(transform.LocalScale.X, transform.LocalScale.Y);
        // The mask is the renderer's child, so its local values are already in the space of Area.
        // Bounds from -0.5 to 0.5 at scale 0.5 and position -0.25 give a bar from -0.5 to 0, the
        // left half.
        bar = Rect.FromCorners(place + area.Position * scale, place + (area.Position + area.Size) * scale);
        return true;
    }

    private static SKPath Unite(Canvas canvas)
    {
        var union = new SKPath();
        foreach (var mask in Masks)
        {
            using var shape = mask.Sprite!.ShapeAt(mask.AlphaCutoff).ToPath((mask.Transform.ToWorld * canvas.View).ToSkia());
            // Op returns a new path, so the old one is freed here; the last belongs to the caller.
            var larger = union.Op(shape, SKPathOp.Union);
            union.Dispose();
            union = larger;
        }

        return union;
    }
}
