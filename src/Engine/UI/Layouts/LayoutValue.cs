/*
 * Carries property values in one immutable type, with Text null when the numbers count, and pairs
 * such a value with its property in LayoutSetting.
 */
namespace Engine.UI.Layouts;

/// <summary>The value of any property: up to four numbers (a colour is red, green, blue, opacity) or a text.</summary>
public readonly struct LayoutValue : IEquatable<LayoutValue>
{
    public readonly float X, Y, Z, W;
    public readonly string? Text;

    /// <summary>
    /// Opacity is 0 unless given, so a colour needs all four numbers.
    /// </summary>
    public LayoutValue(float x, float y = 0, float z = 0, float w = 0)
    {
        X = x;
        Y = y;
        Z = z;
        W = w;
        Text = null;
    }

    public LayoutValue(string text)
    {
        X = Y = Z = W = 0;
        Text = text;
    }

    public bool IsTrue => X != 0;

    /// <summary>
    /// Unlike ==, float.Equals treats NaN as equal to NaN.
    /// </summary>
    public bool Equals(LayoutValue other) =>
        X.Equals(other.X) && Y.Equals(other.Y) && Z.Equals(other.Z) && W.Equals(other.W) && Text == other.Text;

    public override bool Equals(object? other) => other is LayoutValue value && Equals(value);

    /// <summary>
    /// Leaves out Y, Z and W: equal values still hash alike, and values that differ only there
    /// collide.
    /// </summary>
    public override int GetHashCode() => X.GetHashCode() ^ (Text?.GetHashCode() ?? 0);
}

public readonly struct LayoutSetting
{
    public readonly LayoutProperty Property;
    public readonly LayoutValue Value;

    public LayoutSetting(LayoutProperty property, LayoutValue value)
    {
        Property = property;
        Value = value;
    }
}
