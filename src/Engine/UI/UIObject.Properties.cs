using System.Numerics;
using Engine.UI.Layouts;

namespace Engine.UI;

/// <summary>The properties by the names that layouts, pages and transitions use.</summary>
public partial class UIObject
{
    private PageValues? pageValues;

    /// <summary>Current offset from its position by transitions.</summary>
    private Vector2 shift;

    /// <summary>Its values on the pages of the controllers that it follows.</summary>
    public PageValues PageValues => pageValues ??= new PageValues(this);

    /// <summary>Its share of the free space in a row or column.</summary>
    internal float GrowShare { get; private set; }

    /// <summary>Whether <see cref="SetForNow"/> is at work, on any object.</summary>
    private protected static bool IsSetForNow { get; private set; }

    /// <summary>Sets a property for a page or a motion: that changes no page's value.</summary>
    internal void SetForNow(LayoutProperty property, in LayoutValue value)
    {
        var wasSet = IsSetForNow;
        IsSetForNow = true;
        try
        {
            TrySet(property, value);
        }
        finally
        {
            IsSetForNow = wasSet;
        }
    }

    /// <summary>False if this kind of object has no such property.</summary>
    internal virtual bool TrySet(LayoutProperty property, in LayoutValue value)
    {
        switch (property)
        {
            case LayoutProperty.Position: MoveTo(new Vector2(value.X, value.Y)); break;
            case LayoutProperty.Size:
                // A page that sets another size also sets the position for it.
                Resize(value.X, value.Y, keepsEdge: !(IsSetForNow && pageValues is { PlacesIt: true }));
                break;
            case LayoutProperty.Move:
                var (before, now) = (shift, new Vector2(value.X, value.Y));
                shift = now;
                MoveTo(Position - before + now);
                break;
            case LayoutProperty.Visible: Visible = value.IsTrue; break;
            case LayoutProperty.Touchable: Touchable = value.IsTrue; break;
            case LayoutProperty.Greyed: Greyed = value.IsTrue; break;
            case LayoutProperty.Alpha: Alpha = value.X; break;
            case LayoutProperty.Rotation: Rotation = value.X; break;
            case LayoutProperty.Scale: Scale = new Vector2(value.X, value.Y); break;
            case LayoutProperty.Pivot: SetPivot(value.X, value.Y, PivotIsAnchor); break;
            case LayoutProperty.PivotIsAnchor: SetPivot(Pivot.X, Pivot.Y, value.IsTrue); break;
            case LayoutProperty.Blend: Blend = (Blend)(int)value.X; break;
            case LayoutProperty.Order: SortingOrder = (int)value.X; break;
            case LayoutProperty.MinSize: MinSize = new Vector2(value.X, value.Y); break;
            case LayoutProperty.Grow: GrowShare = value.X; break;
            default: return false;
        }

        return true;
    }

    internal virtual LayoutValue Get(LayoutProperty property) => property switch
    {
        LayoutProperty.Position => new LayoutValue(X, Y),
        LayoutProperty.Size => new LayoutValue(AskedSize.X, AskedSize.Y),
        LayoutProperty.Move => new LayoutValue(shift.X, shift.Y),
        LayoutProperty.Visible => new LayoutValue(Visible ? 1 : 0),
        LayoutProperty.Touchable => new LayoutValue(touchable ? 1 : 0),
        LayoutProperty.Greyed => new LayoutValue(greyed ? 1 : 0),
        LayoutProperty.Alpha => new LayoutValue(alpha),
        LayoutProperty.Rotation => new LayoutValue(rotation),
        LayoutProperty.Scale => new LayoutValue(scale.X, scale.Y),
        _ => default,
    };

    /// <summary>Called when code has set a property that may differ from page to page.</summary>
    private protected void Record(LayoutProperty property)
    {
        if (pageValues != null && !IsSetForNow)
            pageValues.Record(property);
    }

    private protected void ReplaceOnPages(LayoutProperty property, in LayoutValue before, in LayoutValue after) =>
        pageValues?.Replace(property, before, after);

    /// <summary>Changes a property that may differ from page to page, unless the object is disposed.</summary>
    /// <returns>Whether the value is a new one.</returns>
    private protected bool Set<T>(ref T own, T value, LayoutProperty property)
    {
        if (IsDisposed || EqualityComparer<T>.Default.Equals(own, value))
            return false;

        own = value;
        Record(property);
        return true;
    }

    private protected static LayoutValue FromColor(Color color) => new(color.R, color.G, color.B, color.A);

    private protected static Color ToColor(in LayoutValue value) => new(value.X, value.Y, value.Z, value.W);
}
