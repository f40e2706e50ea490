namespace Game.Battle;

/// <summary>Settings of <see cref="FoeStunAttack"/>.</summary>
public sealed class FoeStunAttackConfig : FoeAttackConfig
{
    public float stunTime { get; private set; }

    public bool groundEffect { get; private set; }

    public bool shakeAnime { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        stunTime = parameters.floatValue("stunTime");
        groundEffect = parameters.boolValue("groundEffect");
        shakeAnime = parameters.boolValue("shakeAnime");
    }
}
