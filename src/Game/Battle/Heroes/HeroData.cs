namespace Game.Battle.Heroes;

/// <summary>A hero as the player has made him.</summary>
// TODO: hero
public partial class HeroData
{
    public HeroConfig config { get; } = new();

    public int id => config.id;

    /// <summary>What he wears now.</summary>
    public HeroSuitData? suitData { get; set; }
}
