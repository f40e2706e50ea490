/*
 * Weapon hits up to triggerCount start a run at runSpeed, with enemyId for the brood.
 */
namespace Game.Battle;

/// <summary>Settings of <see cref="FoeMumMove"/>.</summary>
public sealed partial class FoeMumMoveConfig : FoeMoveConfig
{
    [Read] public int triggerCount { get; private set; }

    [Read] public float runSpeed { get; private set; }

    [Read] public int enemyId { get; private set; }
}
