namespace Game.Battle;

/// <summary>Third skill of swords: bursts the signs on every foe.</summary>
public class EquipmentSkill6 : EquipmentJQYBSkill;
