namespace Game.Battle;

/// <summary>The roll in is meant to take <c>moveTime</c>.</summary>
public class Foe38Attack1Config : FoeAttackConfig
{
    public float rollSpeed { get; private set; }

    /// <summary>One is drawn: from the hero, on his own side.</summary>
    public List<Vector2> pos { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        rollSpeed = parameters.floatValue("rollSpeed");
        pos = parameters.vec2ListValue("pos");
    }

    protected override void StateLimits(AttackLimits limits) => limits.AboveZero(moveTime);
}

/// <summary>The same for a follower.</summary>
public sealed class Foe38Attack2Config : Foe38Attack1Config
{
    /// <summary>His way out counts as at least so long.</summary>
    public float moveRange { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        moveRange = parameters.floatValue("moveRange");
    }
}
