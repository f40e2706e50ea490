using Game.Core;

namespace Game.Meta.Equipments;

/// <summary>One piece of equipment that the player can find.</summary>
// TODO: equipment
public partial class EquipmentConfig : NSConfigObject
{
    /// <summary>What it is, such as a helmet. <see cref="Equipment"/> knows the names.</summary>
    public int type { get; private set; }
}
