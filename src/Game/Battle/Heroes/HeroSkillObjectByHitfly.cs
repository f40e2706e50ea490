namespace Game.Battle.Heroes;

/// <summary>A skill of the hero is about to knock a foe into the air.</summary>
// TODO: hero
public partial class HeroSkillObjectByHitfly;
