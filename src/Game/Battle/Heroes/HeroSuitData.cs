namespace Game.Battle.Heroes;

/// <summary>A set of things to wear.</summary>
// TODO: hero
public partial class HeroSuitData
{
    /// <summary>The one that he changes to.</summary>
    public HeroSuitData? next { get; set; }
}
