namespace Game.Battle;

/// <summary>One of several kinds of shots, by chance.</summary>
public sealed class FoeShootAttack4Config : FoeAttackConfig
{
    /// <summary>By the kind of shot.</summary>
    public List<float> prepareTimes { get; private set; } = [];

    public List<BulletConfig?> bulletConfig { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        prepareTimes = parameters.floatListValue("prepareTimes");
        bulletConfig = parameters.bulletListValue("bullet");
    }
}
