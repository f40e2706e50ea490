namespace Game.Battle;

/// <summary>Settings of <see cref="FoeBladeAttack1"/>.</summary>
public sealed class FoeBladeAttack1Config : FoeAttackConfig
{
    public float interval { get; private set; }

    public List<BulletConfig?> bulletConfig { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        interval = parameters.floatValue("interval");
        bulletConfig = parameters.bulletListValue("bullet");
    }
}
