namespace Game.Battle;

/// <summary>Settings of <see cref="FoeFastMove"/>.</summary>
public sealed partial class FoeFastMoveConfig : FoeMoveConfig
{
    [Read] public float fastSpeed { get; private set; }
}
