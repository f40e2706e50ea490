/*
 * Sets how long the foe runs and then stands, and optionally how hits provoke it.
 */
namespace Game.Battle;

/// <summary>Settings of <see cref="FoeEscapeMove"/>.</summary>
public sealed partial class FoeEscapeMoveConfig : FoeMoveConfig
{
    [Read] public float escapeTime { get; private set; }

    [Read] public float holdTime { get; private set; }

    [Read] public FoeEscapeHurtConfig? hurt { get; private set; }
}
