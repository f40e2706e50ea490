using System.Numerics;

namespace Engine.Drawing;

/// <summary>
/// Sorts its own renderer and all below it among themselves; the group then takes one place among the others. So a fighter's sword
/// never lies behind the neighbour's arm. Groups may be nested.
/// </summary>
public sealed class SortingGroup : Sorted
{
    /// <summary>From the place of the group in the world to where it is drawn and sorted.</summary>
    public Vector2 DrawnAside { get; set; }

    internal DrawList Members { get; } = new();

    protected override void OnEnabled()
    {
        Owner.DrawList = Members;
        base.OnEnabled();
    }

    protected override void OnDisabled()
    {
        if (Owner.DrawList == Members)
            Owner.DrawList = null;
        base.OnDisabled();
    }
}
