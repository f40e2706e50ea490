namespace Game.Battle.Foes;

// TODO: foes
public partial class Foe : HealthUnit
{
    /// <summary>Whether dead foes are used again.</summary>
    public static bool SupportStack => false;

    /// <summary>Told when the foe dies.</summary>
    public Action<Unit>? deathAction { get; set; }

    public override string unitType => "Foe";
}
