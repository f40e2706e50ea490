namespace Engine.UI.Layouts;

/// <summary>
/// What one edge, the middle or the size of an element follows. An edge lies at (start of the other + <see cref="Share"/> x its
/// size + <see cref="Offset"/>), a size is (Share x the other's size + Offset).
/// </summary>
public readonly struct LayoutRule
{
    /// <summary>Follows the box that the element stands in: its group's or its parent's.</summary>
    public const short Container = -1;

    /// <summary>Follows nothing: a plain number.</summary>
    public const short Nothing = -2;

    public readonly bool IsSet;

    /// <summary>Index of the brother that it follows, or one of the two above.</summary>
    public readonly short Of;
    public readonly float Share;
    public readonly float Offset;

    public LayoutRule(short of, float share, float offset)
    {
        IsSet = true;
        Of = of;
        Share = share;
        Offset = offset;
    }
}

/// <summary>Where an element stands along one axis. Two of the four settle both place and size.</summary>
public struct LayoutAxis
{
    public LayoutRule Start;
    public LayoutRule Middle;
    public LayoutRule End;
    public LayoutRule Size;

    public readonly bool HasPlace => Start.IsSet || Middle.IsSet || End.IsSet;

    /// <summary>True if the size is settled from outside, not by the content.</summary>
    public readonly bool HasSize => Size.IsSet || (Start.IsSet ? 1 : 0) + (Middle.IsSet ? 1 : 0) + (End.IsSet ? 1 : 0) > 1;

    public readonly bool IsEmpty => !HasPlace && !Size.IsSet;

    /// <summary>This axis with what another one says in its stead: a place replaces the place, a size the size.</summary>
    public readonly LayoutAxis With(LayoutAxis other)
    {
        var result = this;
        if (other.HasPlace)
        {
            result.Start = other.Start;
            result.Middle = other.Middle;
            result.End = other.End;
        }

        if (other.Size.IsSet)
            result.Size = other.Size;
        return result;
    }
}
