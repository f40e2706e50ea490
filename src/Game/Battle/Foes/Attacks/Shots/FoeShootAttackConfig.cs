namespace Game.Battle;

/// <summary>Settings of <see cref="FoeBulletAttack"/> and <see cref="FoeShootAttack"/>.</summary>
public partial class FoeShootAttackConfig : FoeAttackConfig
{
    public BulletConfig? bullet { get; private set; }

    /// <summary>The shots come with an animation event, not as soon as the foe winds up.</summary>
    [Read] public bool createBulletByEvent { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        bullet = parameters.bulletValue("bullet");
    }
}
