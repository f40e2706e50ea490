namespace Game.Battle;

/// <summary>Settings of <see cref="FoeKeepMove"/>.</summary>
public sealed partial class FoeKeepMoveConfig : FoeMoveConfig
{
    [Read] public float moveTime { get; private set; }
}
