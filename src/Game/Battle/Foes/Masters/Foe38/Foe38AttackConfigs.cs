namespace Game.Battle;

/// <summary>
/// Settings of <see cref="Foe38Attack1"/>. <c>moveTime</c> is the time that the roll up to the hero should take.
/// </summary>
public class Foe38Attack1Config : FoeAttackConfig
{
    public float rollSpeed { get; private set; }

    /// <summary>Where the foe strikes, counted from the hero, on the foe's side. One entry is drawn.</summary>
    public List<Vector2> pos { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        rollSpeed = parameters.floatValue("rollSpeed");
        pos = parameters.vec2ListValue("pos");
    }

    protected override void StateLimits(AttackLimits limits) => limits.AboveZero(moveTime);
}

/// <summary>Settings of <see cref="Foe38Attack2"/>.</summary>
public sealed class Foe38Attack2Config : Foe38Attack1Config
{
    /// <summary>The least length that counts for the speed of the roll away.</summary>
    public float moveRange { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        moveRange = parameters.floatValue("moveRange");
    }
}
