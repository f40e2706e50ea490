/*
 * Links a main foe with its avatars and passes deaths and hits between them. addAvatar sets both
 * ends of the link and subscribes the main foe to the avatar's death and hit events; removeAvatar
 * undoes this, and AvatarDied calls it when an avatar dies. startAvatar has to run before
 * addRelevanceFoes, because it creates that list, and stopAvatar cuts the links from both sides.
 * After a hit that ended a foe, triggerHurt calls TriggerAvatarDeaths, which picks by
 * avatarHealthType who else dies.
 */
namespace Game.Battle;

/// <summary>
/// A foe's avatars: other foes that belong to it, such as its illusions and the parts that it split into.
/// <see cref="FoeAvatarHealthType"/> says how they share their health.
/// </summary>
public partial class Foe
{
    /// <summary>
    /// Null until startAvatar has run, so stopAvatar clears it with a null check.
    /// </summary>
    private List<Foe> relevanceFoes = null!;

    public event Action? changeAvatarMainFoeEvent;
    public event Action<Foe?>? increaseAvatarStageEvent;
    public event Action<Foe?>? decreaseAvatarStageEvent;
    public event Action<Foe>? avatarUnitDeathEvent;
    public event Action<Unit, UnitHurtParameters>? avatarUnitOnAttackEvent;

    public FoeAvatarType avatarType { get; private set; }

    /// <summary>One of <see cref="FoeAvatarHealthType"/>.</summary>
    public int avatarHealthType { get; private set; }

    /// <summary>An avatar's place, counted from its main foe.</summary>
    public Vector2 avatarOffset { get; set; }

    public ExtendList<Foe> avatarFoes { get; private set; } = [];

    public Foe? mainFoe { get; private set; }

    public bool isSplitAvatar => avatarType == FoeAvatarType.Avatar && avatarHealthType == FoeAvatarHealthType.HealthSplit;

    public bool isSplitMain => avatarType == FoeAvatarType.Main && avatarHealthType == FoeAvatarHealthType.HealthSplit;

    /// <summary>
    /// The state alone isn't enough: an avatar that is in Disappear but still visible is not gone
    /// yet.
    /// </summary>
    public bool CompanyIsGone => AllOfCompanyDo(State.Disappear) && !Array.Exists(avatarFoes.Array, static foe => foe.visible);

    /// <summary>
    /// An avatar without a main foe falls back to its own health, even if its type still says
    /// HealthShare.
    /// </summary>
    public override HealthUnit healthUnit =>
        avatarType == FoeAvatarType.Avatar && avatarHealthType == FoeAvatarHealthType.HealthShare && mainFoe != null ? mainFoe : this;

    public void addAvatar(Foe foe, int healthType)
    {
        // Without this check a second call would subscribe the handlers twice, and one death would
        // be told twice.
        if (!avatarFoes.Contains(foe))
        {
            avatarFoes.Add(foe);
            foe.changeAvatarMainFoe(this, healthType);
            foe.deathAction += AvatarDied;
            foe.unitOnAttackedEvent += AvatarAttacked;
        }

        avatarType = FoeAvatarType.Main;
        avatarHealthType = healthType;
    }

    public void removeAvatar(Foe foe)
    {
        if (avatarFoes.Remove(foe))
        {
            foe.deathAction -= AvatarDied;
            foe.unitOnAttackedEvent -= AvatarAttacked;
            // Only the link is cut. The removed foe keeps its avatarType and avatarHealthType.
            foe.mainFoe = null;
        }

        // A foe counts as a main foe only while it has avatars, so losing the last one resets it.
        if (avatarFoes.Count == 0)
            (avatarType, avatarHealthType) = (FoeAvatarType.None, 0);
    }

    /// <summary>
    /// With changeType false only mainFoe is replaced: the types stay as they are and
    /// changeAvatarMainFoeEvent is not raised.
    /// </summary>
    public void changeAvatarMainFoe(Foe? foe, int healthType, bool changeType = true)
    {
        mainFoe = foe;
        if (!changeType)
            return;

        avatarHealthType = healthType;
        avatarType = foe == null ? FoeAvatarType.None : FoeAvatarType.Avatar;
        changeAvatarMainFoeEvent.Tell();
    }

    /// <summary>Remembers the other foes of its wave until they die.</summary>
    public void addRelevanceFoes(IEnumerable<Foe> foes)
    {
        foreach (var foe in foes)
        {
            if (foe == this)
                continue;
            foe.deathAction += RelevanceDied;
            relevanceFoes.Add(foe);
        }
    }

    /// <param name="role">A role of states, such as <see cref="State.Move"/>.</param>
    public bool Does(string role) => currentState?.sourceStateType == role;

    /// <summary>
    /// True for a foe without avatars, since 0 equals 0; AnyOfCompanyDoes is false then.
    /// </summary>
    public bool AllOfCompanyDo(string role) => CountOfCompany(role) == avatarFoes.Count;

    public bool AnyOfCompanyDoes(string role) => CountOfCompany(role) > 0;

    /// <summary>Makes all avatars vanish, each as soon as its state allows, until they are called back.</summary>
    public void SendCompanyAway()
    {
        foreach (var foe in avatarFoes.Array)
        {
            // An avatar that can't enter the state now gets it as its next state instead. One that
            // is already disappearing is left alone.
            if (!foe.Does(State.Disappear) && !foe.enterFollowDisappearState())
                foe.ins.nextStateType = foe.ins.followDisappearStateType;
        }
    }

    /// <param name="foe">Null for all avatars.</param>
    public void triggerIncreaseAvatarStage(Foe? foe) => increaseAvatarStageEvent.Tell(foe);

    public void triggerDecreaseAvatarStage(Foe? foe) => decreaseAvatarStageEvent.Tell(foe);

    private void startAvatar()
    {
        (avatarType, avatarHealthType) = (FoeAvatarType.None, 0);
        avatarFoes = [];
        mainFoe = null;
        relevanceFoes = [];
    }

    private void stopAvatar()
    {
        // Going through the main foe also detaches its handlers from this foe. The next line
        // covers a main foe that was set by changeAvatarMainFoe alone and doesn't list this one.
        mainFoe?.removeAvatar(this);
        mainFoe = null;
        // removeAvatar takes entries out of avatarFoes while this loop runs, hence ToArray.
        foreach (var foe in avatarFoes.ToArray)
            removeAvatar(foe);
        avatarType = FoeAvatarType.None;
        relevanceFoes?.Clear();
        increaseAvatarStageEvent = null;
        decreaseAvatarStageEvent = null;
        avatarUnitDeathEvent = null;
        avatarUnitOnAttackEvent = null;
    }

    /// <summary>
    /// Lets others die with this foe where <see cref="FoeAvatarHealthType"/> says so: its avatars, or its main foe.
    /// </summary>
    private void TriggerAvatarDeaths()
    {
        // For an avatar with HealthShare this is its main foe, so a hit on the avatar that uses up
        // the shared health is handled as the main foe's death.
        if (healthUnit is not Foe dead)
            return;

        if (dead.avatarType == FoeAvatarType.Main
            && dead.avatarHealthType is FoeAvatarHealthType.HealthRemove or FoeAvatarHealthType.HealthShare)
        {
            foreach (var foe in dead.avatarFoes.Array)
                foe.enterDeathState(force: true);
            // The hit may have struck an avatar, and then triggerHurt ends only that avatar, so
            // the main foe is put to death here.
            if (dead.avatarHealthType == FoeAvatarHealthType.HealthShare)
                dead.enterDeathState(force: true);
        }
        else if (dead is { avatarType: FoeAvatarType.Avatar, avatarHealthType: FoeAvatarHealthType.HealthDeath, mainFoe: { } main })
        {
            // The avatar's whole maxHealth is charged to the main foe: one with 300 sends a change
            // of -300.
            new UnitHurtParameters { targetUnit = main, change = -dead.healthIns.maxHealth }.hurt();
        }
    }

    private int CountOfCompany(string role)
    {
        var count = 0;
        foreach (var foe in avatarFoes.Array)
            count += foe.Does(role) ? 1 : 0;
        return count;
    }

    private void AvatarDied(Unit unit)
    {
        if (unit is not Foe foe)
            return;

        // Removed before the event is raised, so that listeners find avatarFoes without the dead
        // one.
        removeAvatar(foe);
        avatarUnitDeathEvent.Tell(foe);
    }

    private void AvatarAttacked(Unit attacker, UnitHurtParameters parameters) => avatarUnitOnAttackEvent.Tell(attacker, parameters);

    private void RelevanceDied(Unit unit)
    {
        if (unit is Foe foe)
            relevanceFoes.Remove(foe);
    }
}
