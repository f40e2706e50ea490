/*
 * Reads an optional equipment name, null if the config has none.
 */
namespace Game.Meta;

partial class EquipmentSmithSkillConfig
{
    [Read] public string? equipmentName { get; private set; }
}
