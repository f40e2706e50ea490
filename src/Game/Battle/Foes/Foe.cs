namespace Game.Battle.Foes;

// TODO: foes
public partial class Foe : HealthUnit
{
    private static readonly FoeConfig PlainFoe = new();

    /// <summary>Whether dead foes are used again.</summary>
    public static bool SupportStack => false;

    /// <summary>None for units of another kind.</summary>
    public FoeIns? ins => unitIns as FoeIns;

    public FoeNode? foeNode => node as FoeNode;

    /// <summary>Told when the foe has rested after an attack.</summary>
    public Action<Foe>? dullStateOverAction { get; set; }

    /// <summary>Told when the foe dies.</summary>
    public Action<Unit>? deathAction { get; set; }

    public override string unitType => "Foe";

    public virtual bool isBoss => false;

    /// <returns>False when it cannot be held now.</returns>
    public virtual bool enterLockState(float lockTime) => false;

    // What it leaves behind. Below 0 it is what the stage gives for each foe.
    public float foeExp { get; set; } = -1;

    public float foeGold { get; set; } = -1;

    public float foeHonor { get; set; } = -1;

    public float foeBattleGold { get; set; } = -1;

    /// <param name="force">Also while it is well.</param>
    public virtual void enterDeathState(bool force = false) => deleteDirty();

    /// <summary>It walks, from the beginning.</summary>
    public virtual void enterMoveState() { }

    public FoeConfig foeConfig => ins?.foeConfig ?? PlainFoe;

    /// <summary>It lies on the ground.</summary>
    public virtual bool isDaodi => false;

    /// <summary>It is in the air and may be thrown up once more; then it is.</summary>
    public virtual bool checkAgainHitfly() => false;

    /// <summary>Whether that unit may throw it into the air now.</summary>
    public virtual bool checkEnterHitflyState(Unit unit) => false;

    public virtual bool enterHitFlyState(bool clearAgainCount = false, bool canNextHitflyAgain = false) => false;

    public virtual bool enterHitoutState() => false;

    /// <summary>How the hit that it reacts to next throws or holds it.</summary>
    public virtual void addNegative(BuffEffectConfig config) { }

    /// <summary>Pushes it that far.</summary>
    public virtual void triggerRepulseSkill(float distance) { }

    /// <summary>It goes away alive.</summary>
    public virtual void enterLeaveState() => deleteDirty();

    /// <summary>Whoever counts foes hears that it is gone.</summary>
    protected override void triggerPush()
    {
        base.triggerPush();
        battleObject?.triggerUnitPush(this);
    }
}
