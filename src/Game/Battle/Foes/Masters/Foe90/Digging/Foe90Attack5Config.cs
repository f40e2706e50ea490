namespace Game.Battle;

/// <summary>
/// Settings of <see cref="Foe90Attack5"/>. Each leg below the ground ends at <see cref="moveRange"/> from the hero.
/// </summary>
public sealed partial class Foe90Attack5Config : FoeAttackConfig
{
    /// <summary>With "opposite", the foe changes to the hero's other side for each leg.</summary>
    [Read] public string? moveType { get; private set; }

    [Read] public float moveRange { get; private set; }

    [Read] public int moveCount { get; private set; }

    [Read] public float moveSpeed { get; private set; }

    /// <summary>Seconds below the ground, however far the foe has come.</summary>
    [Read] public float digTime { get; private set; }

    /// <summary>Width of the circle that follows the foe. Coming out hurts whoever stands in it.</summary>
    [Read] public float warningRange { get; private set; }

    protected override void StateLimits(AttackLimits limits) => limits.AboveZero(moveSpeed);
}
