/*
 * Gives UnitValueData a type name that EquipmentUpgradeConfig's value types refer to.
 */
namespace Game.Meta;

public sealed class EquipmentUpgradeValueData : UnitValueData;
