namespace Game.Battle;

/// <summary>
/// Settings of <see cref="Foe90Attack5"/>. Each leg below the ground ends at <see cref="moveRange"/> from the hero.
/// </summary>
public sealed class Foe90Attack5Config : FoeAttackConfig
{
    /// <summary>With "opposite", the foe changes to the hero's other side for each leg.</summary>
    public string? moveType { get; private set; }

    public float moveRange { get; private set; }

    public int moveCount { get; private set; }

    public float moveSpeed { get; private set; }

    /// <summary>Seconds below the ground, however far the foe has come.</summary>
    public float digTime { get; private set; }

    /// <summary>Width of the circle that follows the foe. Coming out hurts whoever stands in it.</summary>
    public float warningRange { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        moveType = parameters.stringValue("moveType", null);
        moveRange = parameters.floatValue("moveRange");
        moveCount = parameters.intValue("moveCount");
        moveSpeed = parameters.floatValue("moveSpeed");
        digTime = parameters.floatValue("digTime");
        warningRange = parameters.floatValue("warningRange");
    }

    protected override void StateLimits(AttackLimits limits) => limits.AboveZero(moveSpeed);
}
