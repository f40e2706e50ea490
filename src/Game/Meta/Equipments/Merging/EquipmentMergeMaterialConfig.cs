namespace Game.Meta;

/// <summary>The requirements of a recipe's slot. -1 and empty lists require nothing.</summary>
public sealed class EquipmentMergeMaterialConfig : NSConfigObject
{
    public List<int> equipId { get; private set; } = [];

    /// <summary>The least quality of the piece.</summary>
    public int quality { get; private set; }

    public int level { get; private set; }

    /// <summary>The least sum of its skill levels.</summary>
    public int skillLevel { get; private set; }

    public List<int> equipType { get; private set; } = [];

    public int weaponType { get; private set; }

    /// <summary>The quality that the piece must have had when it was new.</summary>
    public int baseQuality { get; private set; }

    public bool equalTo(EquipmentMergeMaterialConfig other) =>
        equipId.SequenceEqual(other.equipId) && equipType.SequenceEqual(other.equipType)
        && (quality, level, skillLevel, weaponType, baseQuality)
            == (other.quality, other.level, other.skillLevel, other.weaponType, other.baseQuality);

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        equipId = parameters.intListValue("equipId");
        quality = parameters.intValue("quality", IC.NotFound);
        level = parameters.intValue("level", IC.NotFound);
        skillLevel = parameters.intValue("skillLevel", IC.NotFound);
        equipType = parameters.intListValue("equipType");
        weaponType = parameters.intValue("weaponType", IC.NotFound);
        baseQuality = parameters.intValue("baseQuality", IC.NotFound);
    }
}
