namespace Game.Battle.Heroes;

/// <summary>What the hero is worth in this battle.</summary>
// TODO: hero
public partial class HeroIns : HealthUnitIns
{
    public HeroData data { get; set; } = null!;

    /// <summary>Seconds between two attacks that he makes by himself.</summary>
    public float autoAttackDelay { get; set; } = 0.3f;
}
