using Engine.Scenes;

namespace Engine.Drawing;

/// <summary>
/// A component with a place in the drawing order: by sorting layer, sorting order, height on the field (what stands lower covers
/// what stands behind it) and finally the order of being enabled.
/// </summary>
public abstract class Sorted : Component
{
    private string sortingLayer = SortingLayers.Default;

    /// <summary>One of <see cref="SortingLayers"/>.</summary>
    public string SortingLayer
    {
        get => sortingLayer;
        set
        {
            if (sortingLayer == value)
                return;

            sortingLayer = value;
            LayerPlace = SortingLayers.PlaceOf(value);
        }
    }

    /// <summary>Within the layer: higher numbers cover lower ones.</summary>
    public int SortingOrder { get; set; }

    internal int LayerPlace { get; private set; }

    /// <summary>The list in which it is sorted: that of the scene, of a group or of a view.</summary>
    internal DrawList? List { get; set; }

    internal int IndexInAll { get; set; }

    protected override void OnEnabled() => DrawLists.Add(this);

    protected override void OnDisabled() => DrawLists.Remove(this);
}
