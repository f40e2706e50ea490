using System.Numerics;

namespace Engine.Figures;

/// <summary>
/// A slot of a playing figure, which shows a picture, a hit box or nothing. An attachment that was set by code stays through all
/// animations, except where one shows something else in this slot.
/// </summary>
public sealed class Slot
{
    private readonly SlotData data;
    private Attachment? dress;
    private bool isDressed;

    internal Slot(SlotData data, Bone bone)
    {
        this.data = data;
        Bone = bone;
        Rest();
    }

    public string Name => data.Name;

    public Bone Bone { get; }

    /// <summary>Name of the current attachment, null while the slot is empty.</summary>
    public string? Attachment => Shown?.Name;

    /// <summary>Whether the current attachment is a hit box.</summary>
    public bool HasBox => Shown is { IsBox: true };

    public Color Color { get; internal set; }

    internal Attachment? Shown { get; set; }

    /// <summary>The four corners of the hit box or picture in the figure's space. False while the slot is empty.</summary>
    public bool TryGetCorners(Span<Vector2> corners)
    {
        if (Shown == null)
            return false;

        for (var i = 0; i < 4; i++)
            corners[i] = Vector2.Transform(Shown.Corners[i], Bone.ToFigure);
        return true;
    }

    internal void Rest()
    {
        Shown = isDressed ? dress : data.Rest;
        Color = data.Color;
    }

    /// <summary>Sets the attachment. False if the slot has others, but none of that name.</summary>
    internal bool Dress(string? name)
    {
        Attachment? wanted = null;
        if (!string.IsNullOrEmpty(name) && !data.StaysEmpty && (wanted = data.Find(name)) == null)
            return false;

        dress = Shown = wanted;
        isDressed = true;
        return true;
    }

    internal void Undress()
    {
        isDressed = false;
        dress = null;
        Rest();
    }

    internal Attachment? Find(string name) => data.Find(name);
}
