namespace Game.Battle.Foes;

// TODO: foes
public partial class Foe : HealthUnit
{
    /// <summary>Whether dead foes are used again.</summary>
    public static bool SupportStack => false;

    /// <summary>Told when the foe dies.</summary>
    public Action<Unit>? deathAction { get; set; }

    public override string unitType => "Foe";

    public virtual bool isBoss => false;

    /// <returns>False when it cannot be held now.</returns>
    public virtual bool enterLockState(float lockTime) => false;

    // What it leaves behind. Below 0 it is what the stage gives for each foe.
    public float foeGold { get; set; } = -1;

    public float foeHonor { get; set; } = -1;

    public float foeBattleGold { get; set; } = -1;

    /// <summary>It goes away alive.</summary>
    public virtual void enterLeaveState() => deleteDirty();
}
