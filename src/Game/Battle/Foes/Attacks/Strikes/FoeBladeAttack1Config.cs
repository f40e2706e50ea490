/*
 * Holds the drops in order and the pause between them; a null entry drops nothing.
 */
namespace Game.Battle;

/// <summary>Settings of <see cref="FoeBladeAttack1"/>.</summary>
public sealed partial class FoeBladeAttack1Config : FoeAttackConfig
{
    [Read] public float interval { get; private set; }

    [Read("bullet")] public List<BulletConfig?> bulletConfig { get; private set; } = [];
}
