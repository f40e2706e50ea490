namespace Game.Battle;

/// <summary>A unit that lives and can be killed: the hero, foes and allies.</summary>
// TODO: health
public partial class HealthUnit : InsUnit;
