namespace Game.Battle;

/// <summary>An ally that walks up to the nearest foe, as foes walk up to the hero.</summary>
public class NpcMove1 : FoeMove;
