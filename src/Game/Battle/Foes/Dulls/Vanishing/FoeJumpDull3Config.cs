/*
 * Describes a jump by its two animations, its time and its landing offsets.
 */
namespace Game.Battle;

/// <summary>Settings of <see cref="FoeBaseJumpDull"/> and its subclasses.</summary>
public partial class FoeJumpDull3Config : FoeDullConfig
{
    [Read] public float disappearTime { get; private set; }

    /// <summary>
    /// FoeLandings.AnyOf takes an offset from these, which is added to the landing place.
    /// </summary>
    [Read] public List<Vector2> pos { get; private set; } = [];

    [Read] public string disappearAni { get; private set; } = "jump1";

    [Read] public string appearAni { get; private set; } = "jump2";
}
