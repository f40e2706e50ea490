namespace Game.Battle;

/// <summary>Settings of <see cref="FoeBulletAttack"/> and <see cref="FoeShootAttack"/>.</summary>
public class FoeShootAttackConfig : FoeAttackConfig
{
    public BulletConfig? bullet { get; private set; }

    /// <summary>The shots come with an animation event, not as soon as the foe winds up.</summary>
    public bool createBulletByEvent { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        createBulletByEvent = parameters.boolValue("createBulletByEvent");
        bullet = parameters.bulletValue("bullet");
    }
}
