/*
 * Holds the player's resources and rebuilds the chip list in updateValue, so the list is only as
 * fresh as that call.
 */
namespace Game.Meta;

public sealed class ResourceDataRoot : SimpleDataRoot<ResourceConfig, ResourceData, ResourceConfigRoot>
{
    /// <summary>The chips, from which equipment is made.</summary>
    public List<ResourceData> chipResourceList { get; private set; } = [];

    protected override void updateValue()
    {
        base.updateValue();
        chipResourceList = dataList.FindAll(static data => data.isChip);
    }
}
