using System.Numerics;

namespace Engine.Figures;

/// <summary>
/// What hangs on a bone of a playing figure: a picture, a hit box or nothing. Dressed by code, it keeps its clothes through all
/// animations, except where one shows something else there.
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

    /// <summary>Name of what hangs here now, none while it is empty.</summary>
    public string? Attachment => Shown?.Name;

    /// <summary>A hit box hangs here now.</summary>
    public bool HasBox => Shown is { IsBox: true };

    public Color Color { get; internal set; }

    /// <summary>Set by code, on top of the animation's colour.</summary>
    public float Alpha { get; internal set; } = 1;

    internal Attachment? Shown { get; set; }

    /// <summary>The four corners of the hit box, or of the picture, in the figure's space. False while nothing hangs here.</summary>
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

    /// <summary>False if this slot knows no such thing.</summary>
    internal bool Dress(string? name)
    {
        Attachment? wanted = null;
        if (!string.IsNullOrEmpty(name) && (wanted = data.Find(name)) == null)
            return false;

        dress = Shown = wanted;
        isDressed = true;
        return true;
    }

    internal void Undress()
    {
        isDressed = false;
        dress = null;
        Alpha = 1;
        Rest();
    }

    internal Attachment? Find(string name) => data.Find(name);
}
