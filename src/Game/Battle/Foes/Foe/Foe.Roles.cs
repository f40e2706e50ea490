namespace Game.Battle;

/// <summary>
/// Methods that bring a foe into a state. They name the role; the foe's configuration says which class plays it. Most of them ask
/// the current state first, and return whether it agreed.
/// </summary>
public partial class Foe
{
    /// <param name="force">Also a foe that still has health.</param>
    public virtual bool enterDeathState(bool force = false) => (!active || force) && End(ins.deathStateType);

    /// <summary>Ends a foe that has no health left: it splits, or dies.</summary>
    public bool enterDeactiveState() => End(deactiveStateType);

    /// <param name="key">The attack's name.</param>
    /// <param name="atkIndex">A number that the leader of a group gives to the attack; -1 without one.</param>
    /// <returns>False, and nothing happens, when the foe can't attack that way now.</returns>
    public virtual bool enterAttackState(FoeAttackType type, string key, int atkIndex = -1)
    {
        if (!active || ins.foeConfig.getAttackConfig(ins.stage, key) is not { } attack)
            return false;

        var state = ins.foeConfig.getStateType(ins.stage, State.Attack, State.FoeAttack, attack.attackKey);
        if (!stateMachine.CanEnterState(state))
            return false;

        ins.setAttack(type, key).atkIndex = atkIndex;
        stateMachine.Enter(state);
        return true;
    }

    /// <summary>Starts the foe's move from its beginning.</summary>
    public virtual bool enterMoveState() => active && stateMachine.TryEnter(ins.moveStateType);

    public bool enterPrepareState() => active && stateMachine.TryEnter(ins.prepareStateType);

    /// <returns>Whether a hit could launch the foe into the air now.</returns>
    public virtual bool checkEnterHitflyState(Unit? unit = null) =>
        !ins.foeConfig.basic.unhitfly && !disableHitFly && stateMachine.CanEnterState(ins.hitFlyStateType);

    public virtual bool enterHitFlyState(bool clearAgainCount = false, bool canNextHitflyAgain = false)
    {
        if (clearAgainCount)
        {
            hitflyAgainCount = 0;
            this.canNextHitflyAgain = canNextHitflyAgain;
        }

        return Counted(stateMachine.TryEnter(ins.hitFlyStateType));
    }

    /// <summary>Knocks the foe out of the field for good.</summary>
    public virtual bool enterHitoutState() => Counted(stateMachine.TryEnter(ins.hitOutStateType));

    /// <summary>Holds the foe in place.</summary>
    /// <param name="lockTime">Seconds.</param>
    public virtual bool enterLockState(float lockTime)
    {
        if (!active || isHidden || ins.ignoreLock
            || skillManager.getSkillByTag(Core.Tag.Lock) is not FoeLockSkill { ingoreLock: false } skill)
            return false;

        this.lockTime = lockTime;
        skill.lockPrepare(lockTime);
        return true;
    }

    public virtual bool enterStunState(float stunTime)
    {
        if (!active || isHidden || ins.ignoreStun
            || skillManager.getSkillByTag(Core.Tag.Stun) is not FoeStunSkill { ingoreStun: false } skill
            || !ins.triggerStun() || !stateMachine.TryEnter(ins.stunStateType))
            return false;

        this.stunTime = stunTime;
        skill.stunPrepare(stunTime);
        return true;
    }

    public bool enterCombineState() => stateMachine.TryEnter(ins.combineStateType);

    public bool enterSplitState() => stateMachine.TryEnter(ins.splitStateType);

    public bool enterFollowDisappearState() => stateMachine.TryEnter(ins.followDisappearStateType);

    // These three return true for a dead foe, which needn't change any more.
    public bool tryEnterTransformState() => !active || stateMachine.TryEnter(ins.transformStateType);

    public bool tryEnterRetransformState() => !active || stateMachine.TryEnter(ins.retransformStateType);

    public bool tryEnterLeaveState() => stateMachine.TryEnter(ins.leaveStateType);

    /// <summary>Lets the foe leave alive, whatever it does now.</summary>
    public virtual void enterLeaveState()
    {
        if (Knows(ins.leaveStateType))
            stateMachine.Enter(ins.leaveStateType);
        else
            Vanish();
    }

    public bool enterDisappearState() => stateMachine.TryEnter(ins.disappearStateType);

    /// <summary>
    /// Removes the foe at once and counts it as dead: for a foe without a state for its end, or one whose end failed.
    /// </summary>
    public void Vanish()
    {
        CountAsDead();
        deleteDirty();
        battleObject.triggerBattleFail();
    }

    /// <summary>Tells everybody who counts the stage's foes, once for each foe.</summary>
    public void CountAsDead()
    {
        if (otherData.statDeath)
            return;

        otherData.statDeath = true;
        deathAction.Tell(this);
        if (group == UnitGroup.Foe)
            battleObject.foeDeath(this, ins.statCount);
    }

    private bool Knows(string stateType) => stateMachine.GetState<State>(stateType) != null;

    private bool End(string stateType)
    {
        if (Knows(stateType))
            return stateMachine.TryEnter(stateType);

        Vanish();
        return true;
    }

    private bool Counted(bool knocked)
    {
        if (knocked)
            triggerHitFly();
        return knocked;
    }
}
