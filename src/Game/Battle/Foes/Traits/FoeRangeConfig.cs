/*
 * Holds a foe's range settings; FoeRangeSkill waits for interval before each step.
 */
namespace Game.Battle;

/// <summary>Settings of <see cref="FoeRangeSkill"/>.</summary>
public sealed partial class FoeRangeConfig : NSConfigObject
{
    [Read] public float interval { get; private set; }

    [Read] public float changeRange { get; private set; }

    [Read] public float minRange { get; private set; }
}
