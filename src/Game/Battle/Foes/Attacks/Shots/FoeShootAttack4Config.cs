namespace Game.Battle;

/// <summary>Settings of <see cref="FoeBulletAttack4"/>.</summary>
public sealed class FoeShootAttack4Config : FoeAttackConfig
{
    /// <summary>Seconds of winding up, for each entry of <see cref="bulletConfig"/>.</summary>
    public List<float> prepareTimes { get; private set; } = [];

    public List<BulletConfig?> bulletConfig { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        prepareTimes = parameters.floatListValue("prepareTimes");
        bulletConfig = parameters.bulletListValue("bullet");
    }
}
