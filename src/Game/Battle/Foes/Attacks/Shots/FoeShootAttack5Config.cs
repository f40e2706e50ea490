namespace Game.Battle;

/// <summary>Settings of <see cref="FoeBulletAttack5"/>.</summary>
public sealed class FoeShootAttack5Config : FoeAttackConfig
{
    public List<BulletConfig?> bulletConfig { get; private set; } = [];

    /// <summary>The shots come with an animation event, not as soon as the foe winds up.</summary>
    public bool createBulletByEvent { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        createBulletByEvent = parameters.boolValue("createBulletByEvent");
        bulletConfig = parameters.bulletListValue("bullet");
    }
}
