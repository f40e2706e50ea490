/*
 * Adds a list of positions, empty by default, to the inherited shot settings.
 */
namespace Game.Battle;

/// <summary>Settings of <see cref="FoeBulletAttack3"/>.</summary>
public sealed partial class FoeShootAttack3Config : FoeShootAttackConfig
{
    [Read] public List<Vector2> bulletPos { get; private set; } = [];
}
