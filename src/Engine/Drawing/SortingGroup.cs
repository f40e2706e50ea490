namespace Engine.Drawing;

/// <summary>
/// Keeps a thing together: its own renderer and all below it are sorted among themselves first and then take one place, that of
/// the group, among the others. So a fighter's sword never lies behind the neighbour's arm. Groups nest.
/// </summary>
public sealed class SortingGroup : Sorted
{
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
