namespace Game.Battle;

partial class FoeBlinkMoveConfig
{
    /// <summary>The shortest way for a dash. Not read yet: <see cref="FoeBlinkDash"/> has a constant for it.</summary>
    [Read] public float minMoveDis { get; private set; } = 3;
}
