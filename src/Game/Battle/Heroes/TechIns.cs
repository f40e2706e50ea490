namespace Game.Battle.Heroes;

/// <summary>A technique that the hero has learnt in this battle.</summary>
// TODO: growth - techniques in battle
public partial class TechIns;
