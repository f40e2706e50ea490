/*
 * Names the phases of a warning's animation, from unset to hidden.
 */
namespace Game.Battle;

public enum UnitWarningAniStatus
{
    None,

    /// <summary>Seen.</summary>
    Prepare,

    /// <summary>Fades.</summary>
    Stay,

    /// <summary>Hidden.</summary>
    Over,
}
