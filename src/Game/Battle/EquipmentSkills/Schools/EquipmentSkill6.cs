namespace Game.Battle;

/// <summary>Sword, third skill: bursts the signs on every foe.</summary>
public class EquipmentSkill6 : EquipmentJQYBSkill;
