namespace Game.Battle;

/// <summary>Does nothing by itself: its row tells the player how the skills of its weapon work together.</summary>
public sealed class EquipmentAbility130304 : EquipmentAbility;
