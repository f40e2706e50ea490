namespace Game.Battle;

/// <summary>
/// How others bring a foe into a state. They name the role; the foe's configuration says which class plays it. Most ask the current state
/// and say whether it agreed.
/// </summary>
public partial class Foe
{
    /// <param name="force">Also while it lives.</param>
    public virtual bool enterDeathState(bool force = false) => (!active || force) && End(ins.deathStateType);

    /// <summary>Falls apart, or dies.</summary>
    public bool enterDeactiveState() => End(deactiveStateType);

    /// <param name="key">The attack's name.</param>
    /// <param name="atkIndex">Its number among the attacks of a group.</param>
    /// <returns>False, and nothing has changed, when it can't attack that way now.</returns>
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

    public bool enterDullState() => active && stateMachine.TryEnter(ins.dullStateType);

    /// <summary>It walks, from the beginning.</summary>
    public virtual bool enterMoveState() => active && stateMachine.TryEnter(ins.moveStateType);

    public bool enterPrepareState() => active && stateMachine.TryEnter(ins.prepareStateType);

    public bool enterHitBackState() => stateMachine.TryEnter(ins.hitBackStateType);

    /// <returns>Whether a blow could knock it into the air now.</returns>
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

    /// <summary>Knocked out of the field for good.</summary>
    public virtual bool enterHitoutState() => Counted(stateMachine.TryEnter(ins.hitOutStateType));

    /// <summary>Held in place.</summary>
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

    // A dead foe needn't change any more, so these three succeed with it.
    public bool tryEnterTransformState() => !active || stateMachine.TryEnter(ins.transformStateType);

    public bool tryEnterRetransformState() => !active || stateMachine.TryEnter(ins.retransformStateType);

    public bool tryEnterTransformWithoutAnimState() => !active || stateMachine.TryEnter(ins.transformWithoutAnimStateType);

    public bool tryEnterLeaveState() => stateMachine.TryEnter(ins.leaveStateType);

    /// <summary>It goes away alive, whatever it does now.</summary>
    public virtual void enterLeaveState()
    {
        if (Knows(ins.leaveStateType))
            stateMachine.Enter(ins.leaveStateType);
        else
            Vanish();
    }

    public bool enterSuicideState() => stateMachine.TryEnter(ins.suicideStateType);

    public bool enterDisappearState() => stateMachine.TryEnter(ins.disappearStateType);

    /// <summary>Gone at once and counted: for a foe that has no state for its end, or one that failed. Nobody may wait for it.</summary>
    public void Vanish()
    {
        CountAsDead();
        deleteDirty();
        battleObject.triggerBattleFail();
    }

    /// <summary>Tells those who count the stage's foes, unless they know.</summary>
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
