/*
 * Names the state class that plays each of the foe's roles in the stage it is in now. All but
 * hitOutStateType hand RoleOf a role and a usual state, and foeConfig decides between them.
 * Nothing is kept, so a name read before a stage change may differ from one read after it.
 */
namespace Game.Battle;

/// <summary>The classes of the states that play the foe's roles in its current stage.</summary>
public partial class FoeIns
{
    /// <summary>
    /// Also passes the key of the current attack, or null while atkSkillObj has no attackConfig.
    /// </summary>
    public string attackStateType => RoleOf(State.Attack, State.FoeAttack, atkSkillObj.attackConfig?.attackKey);

    public string dullStateType => RoleOf(State.Dull, State.FoeDull, atkSkillObj.attackConfig?.dull);

    public string moveStateType => RoleOf(State.Move, State.FoeMove);

    public string prepareStateType => RoleOf(State.Prepare, State.FoePrepare);

    public string deathStateType => RoleOf(State.Death, State.FoeDeath);

    public string hitFlyStateType => RoleOf(State.HitFly, State.FoeHitFly);

    public string stunStateType => RoleOf(State.Stun, State.FoeStun);

    public string transformStateType => RoleOf(State.Transform, State.FoeTransform);

    public string retransformStateType => RoleOf(State.Retransform, State.FoeRetransform);

    public string leaveStateType => RoleOf(State.Leave, State.FoeLeave);

    public string suicideStateType => RoleOf(State.Suicide, State.FoeSuicide);

    public string disappearStateType => RoleOf(State.Disappear, State.FoeDisappear);

    /// <summary>
    /// Asks for the same role as disappearStateType; only the usual state differs.
    /// </summary>
    public string followDisappearStateType => RoleOf(State.Disappear, State.FoeFollowDisappear);

    public string splitStateType => RoleOf(State.Split, State.FoeSplit);

    public string combineStateType => RoleOf(State.Combine, State.FoeCombine);

    /// <summary>
    /// Fixed, whatever the stage or the configuration.
    /// </summary>
    public string hitOutStateType => State.FoeHitOut;

    private string RoleOf(string role, string usual, string? name = null) => foeConfig.getStateType(stage, role, usual, name);
}
