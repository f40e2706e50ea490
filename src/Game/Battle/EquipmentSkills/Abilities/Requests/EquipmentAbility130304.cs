namespace Game.Battle;

/// <summary>Has no effect in battle: its data row tells the player how the skills of its weapon work together.</summary>
public sealed class EquipmentAbility130304 : EquipmentAbility;
