/*
 * Sets the radius around the post and whether the foe strolls within it.
 */
namespace Game.Battle;

/// <summary>Settings of <see cref="FoePatrolMove"/>.</summary>
public sealed partial class FoePatrolMoveConfig : FoeMoveConfig
{
    [Read] public float radius { get; private set; }

    [Read] public bool patrol { get; private set; }
}
