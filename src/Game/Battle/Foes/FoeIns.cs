namespace Game.Battle.Foes;

/// <summary>What a foe is worth in this battle.</summary>
// TODO: foes
public partial class FoeIns : HealthUnitIns
{
    public FoeConfig foeConfig { get; set; } = null!;

    public float scale { get; set; } = 1;
}
