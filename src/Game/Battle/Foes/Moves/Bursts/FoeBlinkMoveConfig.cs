namespace Game.Battle;

/// <summary>Settings of <see cref="FoeBlinkMove"/> and <see cref="FoeBlinkMove2"/>.</summary>
public sealed partial class FoeBlinkMoveConfig : FoeMoveConfig
{
    [Read] public float disappearTime { get; private set; }

    [Read] public float moveTime { get; private set; }

    /// <summary>The shortest way for a dash. Not read yet: <see cref="FoeBlinkDash"/> has a constant for it.</summary>
    [Read] public float minMoveDis { get; private set; } = 3;

    [Read] public bool forbiddenBlink { get; private set; }
}
