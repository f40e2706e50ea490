namespace Game.Meta;

/// <summary>The requirements of a recipe's slot. -1 and empty lists require nothing.</summary>
public sealed partial class EquipmentMergeMaterialConfig : NSConfigObject
{
    [Read] public List<int> equipId { get; private set; } = [];

    /// <summary>The least quality of the piece.</summary>
    [Read] public int quality { get; private set; } = IC.NotFound;

    [Read] public int level { get; private set; } = IC.NotFound;

    /// <summary>The least sum of its skill levels.</summary>
    [Read] public int skillLevel { get; private set; } = IC.NotFound;

    [Read] public List<int> equipType { get; private set; } = [];

    [Read] public int weaponType { get; private set; } = IC.NotFound;

    /// <summary>The quality that the piece must have had when it was new.</summary>
    [Read] public int baseQuality { get; private set; } = IC.NotFound;

    public bool equalTo(EquipmentMergeMaterialConfig other) =>
        equipId.SequenceEqual(other.equipId) && equipType.SequenceEqual(other.equipType)
        && (quality, level, skillLevel, weaponType, baseQuality)
            == (other.quality, other.level, other.skillLevel, other.weaponType, other.baseQuality);
}
