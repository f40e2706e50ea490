/*
 * Forwards to the skill's status object, which must exist before any of these are used.
 */
namespace Game.Battle;

partial class UnitBaseSkill
{
    public Dictionary<int, Action<int>> leaveActions => statusObject!.leaveActions;

    public Action<float>? defaultUpdateAction
    {
        get => statusObject!.defaultUpdateAction;
        set => statusObject!.defaultUpdateAction = value;
    }
}
