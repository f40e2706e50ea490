namespace Game.Battle;

/// <summary>Vanishes and comes out at one of several places around its target.</summary>
public sealed class FoeBlinkAttack1Config : FoeAttackConfig
{
    public float disappearTime { get; private set; }

    public List<Vector2> pos { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        disappearTime = parameters.floatValue("disappearTime");
        pos = parameters.vec2ListValue("pos");
    }
}
