namespace Game.Battle;

/// <summary>The pilgrim runs zigzag around the hero, as in <see cref="Foe56Attack"/> but without a trail, and strikes.</summary>
public class Foe83Attack : DashVolleyAttack
{
    protected override bool LeavesTrail => false;
}

/// <summary>The pilgrim slams his stool down, and a blast runs along the ground ahead of him.</summary>
public sealed class Foe83Attack1 : Foe83Attack
{
    private readonly List<FoeFistAttackBulletObject> skillObjs = [];

    public new Foe83Attack1Config config => (Foe83Attack1Config)base.config;

    public override void Update(float dt)
    {
        base.Update(dt);
        for (var i = skillObjs.Count - 1; i >= 0; i--)
        {
            skillObjs[i].update(dt);
            if (!skillObjs[i].deleteLater)
                continue;

            skillObjs[i].stop();
            skillObjs.RemoveAt(i);
        }
    }

    public override void WillExit(State? next, bool disposed)
    {
        skillObjs.ForEach(static blast => blast.stop());
        skillObjs.Clear();
        base.WillExit(next, disposed);
    }

    public override void prepare()
    {
        _atkCount = IC.GetRandom(config.count, Math.Max(config.count, config.count1));
        base.prepare();
    }

    public override void eventAtkTrigger()
    {
        enemyData.addCooldownIndex();
        createBullet();
        if (hideWarningByState && attackCountOver)
            warningObject.hideWarning();
    }

    public void createBullet()
    {
        var blast = new FoeFistAttackBulletObject
        {
            skill = this, unit = enemy, range = config.bulletRange, angle = config.bulletAngle, targetVec = enemy.footCenter,
        };
        skillObjs.Add(blast);
        blast.start();
    }
}
