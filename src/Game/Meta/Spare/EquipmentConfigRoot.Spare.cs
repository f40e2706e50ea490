/*
 * Holds an id table from the config, empty until it is read.
 */
namespace Game.Meta;

partial class EquipmentConfigRoot
{
    [Read("smithUpgradeId")] public Dictionary<int, int> smithUpgradeIds { get; private set; } = [];
}
