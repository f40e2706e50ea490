using Engine.Scenes;

namespace Engine.Drawing;

/// <summary>
/// Cuts sprites by the shape of another one: <see cref="MaskInteraction"/> says whether they show inside or outside.
/// A mask on a child of an object with a <see cref="SpriteRenderer"/> cuts that sprite alone, so the warning areas of
/// two foes never cut each other. Any other mask cuts all sprites, or those within its range.
/// </summary>
public sealed class SpriteMask : Component
{
    internal static readonly List<SpriteMask> All = [];

    public Sprite? Sprite { get; set; }

    /// <summary>Pixels of at least this opacity belong to the shape. Its edge is hard.</summary>
    public float AlphaCutoff { get; set; } = 0.2f;

    /// <summary>Whether the mask only cuts sprites whose sorting lies between the back and the front limit.</summary>
    public bool HasRange { get; set; }

    public string BackSortingLayer { get; set; } = SortingLayers.Default;

    public int BackSortingOrder { get; set; }

    public string FrontSortingLayer { get; set; } = SortingLayers.Default;

    public int FrontSortingOrder { get; set; }

    internal bool IsOwnedBy(SpriteRenderer renderer) => Transform.Parent == renderer.Transform;

    internal bool Cuts(SpriteRenderer renderer)
    {
        if (IsOwnedBy(renderer))
            return true;

        if (Transform.Parent?.Owner.Get<SpriteRenderer>() != null)
            return false;

        var place = (renderer.LayerPlace, renderer.SortingOrder);
        return !HasRange
            || place.CompareTo((SortingLayers.PlaceOf(BackSortingLayer), BackSortingOrder)) >= 0
            && place.CompareTo((SortingLayers.PlaceOf(FrontSortingLayer), FrontSortingOrder)) <= 0;
    }

    protected override void OnEnabled() => All.Add(this);

    protected override void OnDisabled() => All.Remove(this);
}
