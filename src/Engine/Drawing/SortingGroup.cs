using Engine.Scenes;

namespace Engine.Drawing;

/// <summary>
/// Keeps a thing together: its own renderer and all below it are sorted among themselves first and then take one place, that of
/// the group, among the others. So a fighter's sword never lies behind the neighbour's arm. Groups nest.
/// </summary>
public sealed class SortingGroup : Component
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

    public int SortingOrder { get; set; }

    internal int LayerPlace { get; private set; }
}
