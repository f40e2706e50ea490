/*
 * Gives a sample player fixed amounts of chip resources and of chips for single equipments,
 * through the hub's own add methods.
 */
namespace Game.Meta;

/// <summary>Sample players hold chips of several kinds; some make a full set.</summary>
public sealed class ChipSample : SampleShare
{
    private static readonly (int Resource, int Count)[] ResourceChips =
    [
        (Resource.Q2WChip, 92), (Resource.Q2EChip, 26), (Resource.Q3WChip, 45), (Resource.Q3EChip, 12), (Resource.Q4WChip, 30),
    ];

    /// <summary>
    /// Each id must exist in equipmentDataRoot; for an unknown one addEquipmentChip only logs an
    /// error.
    /// </summary>
    private static readonly (int Equipment, int Count)[] EquipmentChips = [(1303, 16), (2301, 44), (2405, 21), (3401, 35), (4404, 8)];

    public override void Grow(SamplePlayer player, EducationData hub)
    {
        foreach (var (resource, count) in ResourceChips)
            hub.addResource(resource, count);
        foreach (var (equipment, count) in EquipmentChips)
            hub.addEquipmentChip(equipment, count);
    }
}
