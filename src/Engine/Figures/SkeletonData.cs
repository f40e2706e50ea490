using System.Numerics;
using Engine.Drawing;

namespace Engine.Figures;

/// <summary>
/// A loaded figure file: bones, slots, animations and pictures. Shared by all figures of a key and never changed
/// after loading. How to write such a file: docs/content/figures.md.
/// </summary>
public sealed class SkeletonData : IDisposable
{
    private readonly Dictionary<string, Animation> animations = [];

    internal SkeletonData(string key) => Key = key;

    public string Key { get; }

    public IEnumerable<string> Animations => animations.Keys;

    internal BoneData[] Bones { get; set; } = [];

    /// <summary>From back to front.</summary>
    internal SlotData[] Slots { get; set; } = [];

    /// <summary>The texture with all pictures of the figure; null if it has none.</summary>
    internal Texture? Texture { get; set; }

    public bool Has(string? animation) => Find(animation) != null;

    /// <summary>Duration in seconds; 0 for an unknown name.</summary>
    public float DurationOf(string? animation) => Find(animation)?.Duration ?? 0;

    /// <summary>Brings back pictures that have left the graphics card, before the figure is seen.</summary>
    public void DecodeAhead() => Texture?.ComeBack();

    /// <summary>Frees the pictures. Figures that still play draw nothing.</summary>
    public void Dispose() => Texture?.Dispose();

    public override string ToString() => Key;

    internal Animation? Find(string? name) => name == null ? null : animations.GetValueOrDefault(name);

    internal void Add(string name, Animation animation) => animations[name] = animation;
}

internal sealed record BoneData(string Name, int Parent, Vector2 Position, float Rotation, Vector2 Scale);

internal sealed class SlotData(string name, int bone, Color color, Attachment[] attachments, Attachment? rest)
{
    public string Name { get; } = name;

    public int Bone { get; } = bone;

    public Color Color { get; } = color;

    public Attachment[] Attachments => attachments;

    /// <summary>The slot's attachment unless code or an animation sets another.</summary>
    public Attachment? Rest { get; } = rest;

    /// <summary>Nothing can hang here: a costume covers what the figure would wear.</summary>
    public bool StaysEmpty => attachments.Length == 0;

    public Attachment? Find(string name) => Array.Find(attachments, attachment => attachment.Name == name);
}

/// <summary>A picture or a hit box with its position on the bone.</summary>
internal sealed class Attachment(string name, bool isBox, Vector2[] corners, Vector2[] textureCorners)
{
    public string Name { get; } = name;

    public bool IsBox { get; } = isBox;

    /// <summary>The four corners in the bone's space, counter-clockwise from the lower left.</summary>
    public Vector2[] Corners { get; } = corners;

    /// <summary>The corners on the texture, 0 to 1; empty for a hit box and for a missing picture.</summary>
    public Vector2[] TextureCorners { get; } = textureCorners;
}
