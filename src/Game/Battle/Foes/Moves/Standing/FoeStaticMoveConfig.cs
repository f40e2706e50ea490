namespace Game.Battle;

/// <summary>Settings of <see cref="FoeStaticMove"/> and <see cref="FoeStaticMove2"/>.</summary>
public sealed partial class FoeStaticMoveConfig : FoeMoveConfig
{
    [Read] public float warningTime { get; private set; }

    [Read] public FoeEscapeHurtConfig? hurt { get; private set; }

    public bool warning => warningTime > 0;
}
