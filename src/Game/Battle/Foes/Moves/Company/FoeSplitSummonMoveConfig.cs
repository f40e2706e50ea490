/*
 * Adds to the common move settings the summon that creates the parts.
 */
namespace Game.Battle;

/// <summary>Settings of <see cref="FoeSplitSummonMove"/>.</summary>
public sealed partial class FoeSplitSummonMoveConfig : FoeMoveConfig
{
    [Read] public FoeSummonConfig? summon { get; private set; }
}
