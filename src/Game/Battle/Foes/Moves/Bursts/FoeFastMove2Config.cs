/*
 * Beyond fastRange a chain of dashes starts, beyond moveRange it goes on, each at fastSpeed.
 */
namespace Game.Battle;

/// <summary>Settings of <see cref="FoeFastMove2"/>.</summary>
public sealed partial class FoeFastMove2Config : FoeMoveConfig
{
    [Read] public float fastSpeed { get; private set; }

    [Read] public float fastRange { get; private set; }

    [Read] public float moveRange { get; private set; }
}
