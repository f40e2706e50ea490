/*
 * Supplies fastSpeed, by which FoeFastDull multiplies the result of TurnForBackStep.
 */
namespace Game.Battle;

/// <summary>Settings of <see cref="FoeFastDull"/>.</summary>
public sealed partial class FoeFastDullConfig : FoeBaseTouchyDullConfig
{
    [Read] public float moveTime { get; private set; }

    [Read] public float fastSpeed { get; private set; }
}
