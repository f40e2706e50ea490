/*
 * Refreshes a foe's attacks whenever rage starts or stops, and supplies the names of states it can
 * enter. Most names come from RoleOf, which is given a role and the matching foe state.
 */
namespace Game.Battle;

partial class FoeIns
{
    public void startRage() => ReadAttacksAnew();

    public void stopRage() => ReadAttacksAnew();

    public bool triggerLock() => true;

    private void ReadAttacksAnew()
    {
        // Assigning nextKey to itself leaves the key as it is and serves to run its setter again.
        foreach (var chosen in attackSkillObjs.Values)
            chosen.nextKey = chosen.nextKey;
        resetCooldown();
    }

    public bool ignoreHitFloat { get; set; }

    public bool isGroupCtrlFinish { get; set; }

    public FoeSpineConfig spineConfig => foeConfig.spine;

    public void changeAttackRate(string key, double rate) => attackObj.setBaseRate(key, rate);

    public string hitBackStateType => RoleOf(State.HitBack, State.FoeHitBack);

    public string hitFloatStateType => RoleOf(State.HitFloat, State.FoeHitFloat);

    public string lockStateType => RoleOf(State.Lock, State.FoeLock);

    public string transformWithoutAnimStateType => RoleOf(State.TransformWithoutAnim, State.FoeTransformWithoutAnim);

    public string blockStateType => State.FoeBlock;
}
