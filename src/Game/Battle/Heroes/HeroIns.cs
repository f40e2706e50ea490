namespace Game.Battle.Heroes;

/// <summary>What the hero is worth in this battle.</summary>
// TODO: hero
public partial class HeroIns : HealthUnitIns;
