/*
 * Adds a table of equipment pools by integer key, empty by default.
 */
namespace Game.Modes;

partial class MysteryConfigRoot
{
    [Read] public Dictionary<int, MysteryEquipmentPoolConfig> equipmentPool { get; private set; } = [];
}
