/*
 * Forwards lower-case, read-only names to the capitalised melee settings.
 */
namespace Game.Battle;

partial class MeleeConfig
{
    public float moveSpeed => MoveSpeed;
    public float attackStrength => AttackStrength;
    public float moveGap => MoveGap;
    public float range => Range;
}
