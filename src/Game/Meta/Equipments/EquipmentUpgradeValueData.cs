using Game.Battle;

namespace Game.Meta.Equipments;

public sealed class EquipmentUpgradeValueData : UnitValueData;
