namespace Game.Meta;

/// <summary>A slot of a recipe, and the piece that the player has put there. The choice is not saved.</summary>
public sealed class EquipMergeMaterialData : UnitSimpleData<EquipmentMergeMaterialConfig>
{
    public event Action<EquipMergeMaterialData>? selectedInstanceChangeEvent;

    public EquipmentInstance? selectedInstance { get; private set; }

    public bool IsFilled => selectedInstance is { deleted: false } piece && checkInstanceLegal(piece);

    /// <param name="item">The piece to put in; null empties the slot.</param>
    public void setSelectedInstance(EquipmentInstance? item)
    {
        if (item == selectedInstance || !checkInstanceLegal(item))
            return;

        selectedInstance = item;
        selectedInstanceChangeEvent?.Invoke(this);
    }

    public bool checkInstanceLegal(EquipmentInstance? item)
    {
        if (item == null)
            return true;

        // Each new star sets the level back to 1, so a piece above the required stars passes whatever its level.
        var outgrown = item.quality > config.quality && item.quality > item.config.quality.id;
        return item.quality >= config.quality
            && (item.level >= config.level || outgrown)
            && item.totalSkillLevel >= config.skillLevel
            && (config.equipId.Count == 0 || config.equipId.Contains(item.config.id))
            && (config.equipType.Count == 0 || config.equipType.Contains(item.config.type))
            && (config.weaponType == IC.NotFound || config.weaponType == item.config.weaponType)
            && (config.baseQuality == IC.NotFound || config.baseQuality == item.config.quality.id);
    }
}
