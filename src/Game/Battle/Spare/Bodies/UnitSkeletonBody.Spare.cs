/*
 * Switches all groups in _groups together by setting their status, so a later call overwrites what
 * the earlier one set.
 */
namespace Game.Battle;

partial class UnitSkeletonBody
{
    public void createAllGroupParts()
    {
        foreach (var group in _groups.Array)
            group.status = SkeletonPartGroupStatus.Prepare;
    }

    /// <summary>Removes the colliders until <see cref="createAllGroupParts"/>.</summary>
    public void deleteAllGroupParts()
    {
        foreach (var group in _groups.Array)
            group.status = SkeletonPartGroupStatus.Over;
    }
}
