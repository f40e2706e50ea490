/*
 * Draws a picture with tint and flip, whole or in part, and lets a layout or code choose it by
 * address. Layout values arrive through TrySet and end up in the properties, which are read anew
 * at each Draw. DrawPicture then takes one of three ways: the whole picture, a rectangular part,
 * or a slice that Pie computes and a clip cuts out. Image adds the lookup of the picture, its
 * initial size and the handling of a missing one.
 */
using System.Numerics;
using Engine.UI.Layouts;

namespace Engine.UI;

/// <summary>The base of images, loaders and animated pictures: a picture with a tint, of which a part may be shown.</summary>
public abstract class PictureObject : UIObject
{
    private Color color = Color.White;
    private float fillAmount = 1;

    public Color Color
    {
        get => color;
        set => Set(ref color, value, LayoutProperty.Color);
    }

    /// <summary>The fraction that is shown, 0 to 1. The layout sets its direction.</summary>
    public float FillAmount
    {
        get => fillAmount;
        // Ignored after disposal. The clamping keeps the sizes and angles computed from it within
        // the picture's area.
        set
        {
            if (!IsDisposed)
                fillAmount = Math.Clamp(value, 0, 1);
        }
    }

    public Flip Flip { get; set; }

    public FillMethod FillMethod { get; set; }

    public FillFrom FillFrom { get; set; }

    public bool FillsClockwise { get; set; } = true;

    internal override bool TrySet(LayoutProperty property, in LayoutValue value)
    {
        switch (property)
        {
            case LayoutProperty.Color: Color = ToColor(value); break;
            case LayoutProperty.Flip: Flip = (Flip)(int)value.X; break;
            case LayoutProperty.FillAmount: FillAmount = value.X; break;
            case LayoutProperty.FillMethod: FillMethod = (FillMethod)(int)value.X; break;
            case LayoutProperty.FillFrom: FillFrom = (FillFrom)(int)value.X; break;
            case LayoutProperty.Clockwise: FillsClockwise = value.IsTrue; break;
            default: return base.TrySet(property, value);
        }

        return true;
    }

    /// <summary>
    /// A transition's tween without a given start reads its first value here, so a property that is
    /// to be tweened from its present state must be answered.
    /// </summary>
    internal override LayoutValue Get(LayoutProperty property) => property switch
    {
        LayoutProperty.Color => FromColor(color),
        LayoutProperty.FillAmount => new LayoutValue(fillAmount),
        _ => base.Get(property),
    };

    private protected void DrawPicture(UICanvas canvas, Picture picture, in Rect area, in Rect? limit = null)
    {
        if (FillMethod == FillMethod.None || fillAmount >= 1)
        {
            canvas.DrawPicture(picture, area, color, Blend, Flip, limit);
            return;
        }

        if (fillAmount <= 0)
            return;

        if (FillMethod is FillMethod.Horizontal or FillMethod.Vertical)
        {
            // The area stays whole and only the limit shrinks, so the picture is cut and not
            // squeezed. For an area of 200 by 50 at the origin, filled horizontally to 0.25, the
            // limit is 50 by 50; from the end its corner is (200, 50) - (50, 50) = (150, 0).
            var size = FillMethod == FillMethod.Horizontal
                ? new Vector2(area.Width * fillAmount, area.Height)
                : new Vector2(area.Width, area.Height * fillAmount);
            var corner = FillFrom == FillFrom.End ? new Vector2(area.Right, area.FarY) - size : area.Position;
            canvas.DrawPicture(picture, area, color, Blend, Flip, new Rect(corner.X, corner.Y, size.X, size.Y));
            return;
        }

        var (middle, start, sweep) = Pie(area);
        // Width plus height is never less than the diagonal, so the pie reaches the farthest
        // corner from any centre: 70 against 50 for an area of 30 by 40.
        canvas.BeginPieClip(middle, area.Width + area.Height, start, sweep);
        canvas.DrawPicture(picture, area, color, Blend, Flip);
        canvas.EndClip(canvas.Visible);
    }

    /// <summary>
    /// The visible slice: its centre, its first angle (0 is to the right, clockwise) and its width, in degrees.
    /// </summary>
    private (Vector2 Middle, float Start, float Sweep) Pie(in Rect area)
    {
        var center = area.Center;
        // Each centre is paired with the angle from which a clockwise turn sweeps into the area.
        // From the top left corner, 0 to 90 degrees runs from right to down; from the middle of
        // the bottom edge, 180 to 360 covers what lies above. A full circle begins at the top, or
        // at the bottom for End.
        var (middle, first) = FillMethod switch
        {
            FillMethod.Radial90 => FillFrom switch
            {
                FillFrom.TopRight => (new Vector2(area.Right, area.Y), 90f),
                FillFrom.BottomRight => (new Vector2(area.Right, area.FarY), 180f),
                FillFrom.BottomLeft => (new Vector2(area.X, area.FarY), 270f),
                _ => (area.Position, 0f),
            },
            FillMethod.Radial180 => FillFrom switch
            {
                FillFrom.End => (center with { Y = area.FarY }, 180f),
                _ => (center with { Y = area.Y }, 0f),
            },
            _ => (center, FillFrom == FillFrom.End ? 90f : 270f),
        };
        var whole = FillMethod switch { FillMethod.Radial90 => 90f, FillMethod.Radial180 => 180f, _ => 360f };
        var sweep = whole * fillAmount;
        // Counterclockwise, the slice keeps its width but ends where the whole turn ends. A full
        // circle from the top, filled to 0.25, starts at 270 + 360 - 90 = 540, which is 180: the
        // quarter from left to top.
        return (middle, FillsClockwise ? first : first + whole - sweep, sweep);
    }
}

/// <summary>A picture that is set by the layout.</summary>
public sealed class Image : PictureObject
{
    private string source = "";
    private Picture? picture;

    /// <summary>Address of the picture. The image takes its size unless the layout sets one.</summary>
    public string Source
    {
        get => source;
        internal set
        {
            source = value;
            picture = UIPackages.GetPicture(value);
            if (picture == null && value.Length > 0)
                Log.WarnOnce($"picture {value}", $"there is no picture '{value}'");
            // Only an image whose size is still zero takes that of the picture; otherwise a new
            // source leaves the size as it is.
            if (Size != Vector2.Zero)
                return;

            // A picture that is not drawn yet takes some space, so that its position can be seen.
            DesignSize = picture?.Size ?? new Vector2(100);
            SetInitialSize(DesignSize.X, DesignSize.Y);
        }
    }

    public override string Icon
    {
        get => source;
        set => Source = value;
    }

    internal override bool TrySet(LayoutProperty property, in LayoutValue value)
    {
        if (property != LayoutProperty.Source)
            return base.TrySet(property, value);

        Source = value.Text ?? "";
        return true;
    }

    internal override LayoutValue Get(LayoutProperty property) =>
        property == LayoutProperty.Source ? new LayoutValue(source) : base.Get(property);

    /// <summary>
    /// Without listeners an image is no target, so a touch can reach what lies beneath it.
    /// </summary>
    internal override UIObject? HitTest(Vector2 point) => HasListeners ? base.HitTest(point) : null;

    internal override void Draw(UICanvas canvas)
    {
        if (picture != null)
            DrawPicture(canvas, picture, new Rect(0, 0, Width, Height));
        else if (source.Length > 0)
            canvas.DrawMissing(this, source);
    }
}
