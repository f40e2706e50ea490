using Engine.Scenes;

namespace Engine.Drawing;

/// <summary>
/// Shows something at its object's place. Drawn in the order of sorting layer, sorting order, height on the field (what stands
/// lower covers what stands behind it) and, at last, of being enabled. Hiding a thing disables its renderer.
/// </summary>
public abstract class Renderer : Component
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

    /// <summary>None draws with the plain sprite shader.</summary>
    public Material? Material { get; set; }

    internal int LayerPlace { get; private set; }
}
