namespace Game.Battle;

/// <summary>Settings of <see cref="FoeBlinkAttack1"/>.</summary>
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
