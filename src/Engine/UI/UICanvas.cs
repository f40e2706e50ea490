using System.Numerics;
using Engine.Drawing;
using Engine.Tweens;
using Engine.UI.Texts;
using SkiaSharp;

namespace Engine.UI;

/// <summary>
/// Draws the element tree. It keeps position, opacity and greyness of the current element; all methods take that element's own units.
/// </summary>
internal sealed partial class UICanvas
{
    private const float PushedScale = 0.95f;

    /// <summary>From this size on, in square units, a faint component is blended as one picture: its parts don't show through each other.</summary>
    private const float SmallestWhole = 40_000;

    /// <summary>How far the parts of a component may stick out of it.</summary>
    private const float Overhang = 400;

    private static readonly SKPaint Fill = new() { IsAntialias = true };
    private static readonly SKPaint Plain = new();
    private static readonly SKPaint Stroke = new() { IsAntialias = true, Style = SKPaintStyle.Stroke };

    // Outlines have round joins; otherwise the strokes of dense characters would end in spikes.
    private static readonly SKPaint Outline = new()
    {
        IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeJoin = SKStrokeJoin.Round, StrokeCap = SKStrokeCap.Round,
    };

    private static readonly SKPaint Faint = new();

    private static readonly Dictionary<string, TextPainter> Labels = [];

    private Canvas canvas = null!;
    private Matrix3x2 place;
    private float alpha = 1;
    private bool greyed;

    /// <summary>How far the parts of the current element have come in; 1 if they may come in by themselves, above 1 if they may not.</summary>
    private float arrival = 1;

    private bool hasArrivals;

    // The shared canvas's settings from before.
    private Matrix3x2 outerView;
    private Rect outerVisible;

    /// <summary>The visible area in the target's units: clipping makes it smaller.</summary>
    public Rect Visible { get; private set; }

    private SKCanvas Target => canvas.Target;

    /// <param name="from">Matrix from the units of the drawn elements to those of the target; null if they are the same.</param>
    public void Begin(Canvas target, in Matrix3x2? from = null)
    {
        canvas = target;
        canvas.Flush();
        (outerView, outerVisible) = (canvas.View, canvas.Visible);
        canvas.View = Matrix3x2.Identity;
        place = from ?? Matrix3x2.Identity;
        canvas.Visible = Visible = Target.LocalClipBounds.ToEngine();
        alpha = canvas.Alpha;
        hasArrivals = Entrance.IsRunning;
    }

    public void End()
    {
        canvas.Flush();
        (canvas.View, canvas.Visible) = (outerView, outerVisible);
    }

    public void DrawChild(UIObject child, Vector2 offset)
    {
        if (child.OwnAlpha <= 0 || !child.IsShown && !(hasArrivals && Entrance.IsGoing(child)))
            return;

        child.LastDrawn = Time.FrameCount;

        var (outerPlace, outerAlpha, outerGreyed, outerArrival) = (place, alpha, greyed, arrival);
        ref readonly var toParent = ref child.ToParent;
        place = toParent * Matrix3x2.CreateTranslation(offset) * place;
        alpha *= child.OwnAlpha;
        if (hasArrivals)
        {
            if (Entrance.WayLeft(child) is var way && way != default)
                place = Matrix3x2.CreateTranslation(way) * place;
            LetComeIn(child);
        }

        if (child.IsPushedIn)
            place = Matrix3x2.CreateScale(PushedScale, child.Size / 2) * place;
        if (child.IsDrawnGrey && !greyed)
            SetGreyed(true);
        var isWhole = alpha < outerAlpha && child is UIComponent && child.Width * child.Height >= SmallestWhole;
        if (isWhole)
            BeginWhole(child);
        if (child.Brightness == 0 && !child.IsHovered)
            child.Draw(this);
        else
            DrawShaded(child);
        if (isWhole)
            EndWhole();
        if (greyed != outerGreyed)
            SetGreyed(outerGreyed);
        (place, alpha, arrival) = (outerPlace, outerAlpha, outerArrival);
    }

    /// <summary>Moves the origin for everything that follows; call it again with the opposite to undo it.</summary>
    public void Move(Vector2 by) => place = Matrix3x2.CreateTranslation(by) * place;

    /// <summary>False if a rectangle of the element's space lies outside of the visible area.</summary>
    public bool CanSee(in Rect area) => UIObject.Bounds(area, place).Overlaps(Visible);

    public void DrawPicture(Picture picture, in Rect area, Color color, Blend blend, Flip flip, in Rect? limit = null)
    {
        if (picture.TextureIfReady is { } texture && area.Width > 0 && area.Height > 0)
            PictureDrawing.Draw(this, texture, picture, area, color, blend, flip, limit ?? area);
    }

    /// <param name="part">Part of the texture, from (0, 0) in its upper left corner to (1, 1).</param>
    public void DrawQuad(Texture texture, in Rect area, in Rect part, Color color, Blend blend)
    {
        // The shared canvas counts the texture's rows from the bottom.
        var turned = new Rect(part.X, 1 - part.Y, part.Width, -part.Height);
        canvas.AddQuad(
            texture, blend == Blend.Add ? BlendMode.Add : BlendMode.Normal, area, turned, place, color.WithAlpha(color.A * alpha));
    }

    public void FillRect(in Rect area, Color color)
    {
        if (color.A <= 0)
            return;

        if (canvas.Card != null || !IsUpright)
        {
            DrawQuad(Texture.White, area, new Rect(0, 0, 1, 1), color, Blend.Normal);
            return;
        }

        // The processor fills a rectangle at once, while two triangles over the whole screen take it 40 ms.
        canvas.Flush();
        Plain.Color = Tint(color);
        Target.DrawRect(UIObject.Bounds(area, place).ToSkia(), Plain);
    }

    public void DrawShape(GraphShape shape, in Rect area, float corner, Color fill, float lineWidth, Color line)
    {
        if (shape == GraphShape.Rect && corner == 0 && lineWidth == 0)
        {
            FillRect(area, fill);
            return;
        }

        if (!CanSee(area))
            return;

        BeginSpace();
        if (fill.A > 0)
        {
            Fill.Color = Tint(fill);
            DrawShape(shape, area, corner, Fill);
        }

        if (lineWidth > 0 && line.A > 0)
        {
            // The line lies within the shape, so that neighbouring shapes fit together.
            Stroke.Color = Tint(line);
            Stroke.StrokeWidth = lineWidth;
            var inner = new Rect(area.X + lineWidth / 2, area.Y + lineWidth / 2, area.Width - lineWidth, area.Height - lineWidth);
            DrawShape(shape, inner, Math.Max(0, corner - lineWidth / 2), Stroke);
        }

        EndSpace();
    }

    /// <param name="outline">Width of an outline around the letters; 0 draws the letters themselves.</param>
    public void DrawText(SKTextBlob blob, Vector2 at, Color color, float outline)
    {
        var paint = outline > 0 ? Outline : Fill;
        paint.Color = Tint(color);
        if (outline > 0)
            paint.StrokeWidth = outline * 2;

        canvas.Flush();
        if (place is { M11: 1, M12: 0, M21: 0, M22: 1 })
        {
            Target.DrawText(blob, place.M31 + at.X, place.M32 + at.Y, paint);
            return;
        }

        Target.Save();
        Target.Concat(place.ToSkia());
        Target.DrawText(blob, at.X, at.Y, paint);
        Target.Restore();
    }

    public void DrawNative(INativeContent content)
    {
        BeginSpace();
        var (alphaBefore, visibleBefore) = (canvas.Alpha, canvas.Visible);
        canvas.Alpha = alpha;
        canvas.Visible = Target.LocalClipBounds.ToEngine();
        content.Draw(canvas);
        canvas.Flush();
        (canvas.Alpha, canvas.Visible) = (alphaBefore, visibleBefore);
        EndSpace();
    }

    /// <summary>Draws a labelled frame where a picture is missing.</summary>
    public void DrawMissing(UIObject owner, string label)
    {
        if (!UIDefaults.ShowMissingPictures || owner.Width <= 0 || owner.Height <= 0)
            return;

        var area = new Rect(0, 0, owner.Width, owner.Height);
        DrawShape(GraphShape.Rect, area, 8, new Color(0.5f, 0.45f, 0.4f, 0.35f), 3, new Color(0.35f, 0.3f, 0.25f, 0.8f));
        var name = label[(label.LastIndexOf('/') + 1)..];
        if (name.Length == 0)
            return;

        if (!Labels.TryGetValue(name, out var painter))
        {
            var layout = new TextLayout();
            layout.Read(name, new TextStyle { Font = UIFonts.Find("sans"), FontSize = 24, IsPlain = true });
            layout.Break(owner.Width);
            painter = Labels[name] = new TextPainter();
            painter.Prepare(layout, Align.Center, owner.Size, Align.Middle);
        }

        painter.Draw(this, new Color(0.2f, 0.17f, 0.15f), 0, default, default, default);
    }

    private void LetComeIn(UIObject child)
    {
        const float carried = 2;
        if (arrival == carried)
            return;

        if (!child.IsShown)
        {
            alpha *= 1 - Ease.OutQuart(Entrance.Share(child.Turned)); // soon out of the way of what comes
            arrival = carried;
            return;
        }

        var share = Math.Min(arrival, Entrance.Share(child.Turned));
        arrival = share;
        if (share == 1 || Entrance.IsGround(child))
            return;

        var look = Entrance.Look(child, share);
        place = look.Place * place;
        alpha *= look.Alpha;
        arrival = carried;
    }

    /// <summary>Collects what is drawn, so that <see cref="EndWhole"/> can blend it with the current opacity.</summary>
    private void BeginWhole(UIObject child)
    {
        canvas.Flush();
        Faint.ColorF = new SKColorF(1, 1, 1, alpha);
        Target.SaveLayer(WithOverhang(child).ToSkia(), Faint);
        alpha = 1;
    }

    private void EndWhole()
    {
        canvas.Flush();
        Target.Restore();
    }

    private Rect WithOverhang(UIObject child) => UIObject.Bounds(
        new Rect(-Overhang, -Overhang, child.Width + 2 * Overhang, child.Height + 2 * Overhang), place);

    private void DrawShaded(UIObject child)
    {
        const float hoverLight = 0.08f;
        var more = Math.Clamp(child.Brightness + (child.IsHovered ? hoverLight : 0), -1, 1);
        using var filter = SKColorFilter.CreateColorMatrix([1, 0, 0, 0, more, 0, 1, 0, 0, more, 0, 0, 1, 0, more, 0, 0, 0, 1, 0]);
        using var paint = new SKPaint { ColorFilter = filter };
        canvas.Flush();
        Target.SaveLayer(child.IsHovered ? WithOverhang(child).ToSkia() : Visible.ToSkia(), paint);
        child.Draw(this);
        canvas.Flush();
        Target.Restore();
    }

    private bool IsUpright => place is { M12: 0, M21: 0 };

    private void DrawShape(GraphShape shape, in Rect area, float corner, SKPaint paint)
    {
        if (shape == GraphShape.Ellipse)
            Target.DrawOval(area.ToSkia(), paint);
        else if (corner > 0)
            Target.DrawRoundRect(area.ToSkia(), corner, corner, paint);
        else
            Target.DrawRect(area.ToSkia(), paint);
    }

    /// <summary>Returns the previous matrix.</summary>
    private SKMatrix BeginSpace()
    {
        canvas.Flush();
        Target.Save();
        var matrix = Target.TotalMatrix;
        Target.Concat(place.ToSkia());
        return matrix;
    }

    private void EndSpace() => Target.Restore();

    private void SetGreyed(bool value)
    {
        canvas.Flush();
        canvas.Greyed = greyed = value;
    }

    private SKColor Tint(Color color)
    {
        if (greyed)
        {
            var light = color.R * 0.3f + color.G * 0.59f + color.B * 0.11f;
            color = new Color(light, light, light, color.A);
        }

        return color.WithAlpha(color.A * alpha).ToSkia();
    }
}
