namespace Game.Battle;

/// <summary>Settings of attacks that begin with a dash of <c>moveTime</c> seconds.</summary>
public class Foe26Attack4Config : FoeAttackConfig
{
    /// <summary>Where dashes end, counted from the target's feet. A positive x points to the foe.</summary>
    public List<Vector2> pos { get; private set; } = [];

    /// <summary>Seconds from the start of a dash of 7 units to the wind-up.</summary>
    public float stayTime { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        pos = parameters.vec2ListValue("pos");
        stayTime = parameters.floatValue("stayTime");
    }

    protected override void StateLimits(AttackLimits limits)
    {
        limits.NotEmpty(pos);
        limits.AboveZero(moveTime);
    }
}
