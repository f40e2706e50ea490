namespace Game.Battle.Skills;

/// <summary>Light around the hero while he has luck.</summary>
// TODO: unit effects
public partial class HeroAdventureEffect : SkillInterval;
