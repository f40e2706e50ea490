/*
 * A dash starts beyond fastRange at fastSpeed, and stayTime is the rest in seconds before the
 * next.
 */
namespace Game.Battle;

/// <summary>Settings of <see cref="FoeFastMove3"/>.</summary>
public sealed partial class FoeFastMove3Config : FoeMoveConfig
{
    [Read] public float fastSpeed { get; private set; }

    [Read] public float fastRange { get; private set; }

    [Read] public float stayTime { get; private set; }

    [Read] public bool hideMove { get; private set; }
}
