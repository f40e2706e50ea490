namespace Game.Battle;

/// <summary>Settings of <see cref="FoeBlinkAttack1"/>.</summary>
public sealed partial class FoeBlinkAttack1Config : FoeAttackConfig
{
    [Read] public float disappearTime { get; private set; }

    [Read] public List<Vector2> pos { get; private set; } = [];
}
