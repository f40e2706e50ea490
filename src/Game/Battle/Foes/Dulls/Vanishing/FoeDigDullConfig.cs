/*
 * Holds how long the foe walks before digging, and its speed underground.
 */
namespace Game.Battle;

/// <summary>Settings of <see cref="FoeDigDull"/>.</summary>
public sealed partial class FoeDigDullConfig : FoeDullConfig
{
    [Read] public float walkTime { get; private set; }

    [Read] public float digSpeed { get; private set; }
}
