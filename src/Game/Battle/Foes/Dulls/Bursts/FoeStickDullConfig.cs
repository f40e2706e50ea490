/*
 * Supplies the jump's time and, in hurt, the number of hits that triggers it. Without hurt the foe
 * doesn't jump.
 */
namespace Game.Battle;

/// <summary>Settings of <see cref="FoeStickDull"/>.</summary>
public sealed partial class FoeStickDullConfig : FoeDullConfig
{
    [Read] public float moveTime { get; private set; }

    [Read] public float moveRange { get; private set; }

    [Read] public FoeRollHurtConfig? hurt { get; private set; }
}
