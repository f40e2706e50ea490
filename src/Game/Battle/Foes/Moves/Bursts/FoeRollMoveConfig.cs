/*
 * Without hurt, hits neither trigger an attack nor a roll away.
 */
namespace Game.Battle;

/// <summary>Settings of <see cref="FoeRollMove"/>.</summary>
public sealed partial class FoeRollMoveConfig : FoeMoveConfig
{
    [Read] public float rollSpeed { get; private set; }

    [Read] public FoeMoveHurtConfig? hurt { get; private set; }

    /// <summary>
    /// FoeRollMove2 aims this far beside its target: at X 10, for 13.5 or 6.5.
    /// </summary>
    [Read] public float deltaRange { get; private set; } = 3.5f;
}
