namespace Game.Battle;

/// <summary>Settings of <see cref="FoeBlinkMove"/> and <see cref="FoeBlinkMove2"/>.</summary>
public sealed partial class FoeBlinkMoveConfig : FoeMoveConfig
{
    [Read] public float disappearTime { get; private set; }

    [Read] public float moveTime { get; private set; }

    [Read] public bool forbiddenBlink { get; private set; }
}
