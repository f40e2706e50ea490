/*
 * Each trigger starts a controller that runs beside the skill: update drives it, and it asks
 * through onNeedCreateBullet for a bolt at a given foe. Finished controllers are dropped, and stop
 * ends the rest.
 */
namespace Game.Battle;

/// <summary>A thunder skill whose bolts strike one foe after the other.</summary>
public class JingleiSkill1 : JingleiSkill
{
    private readonly List<JLBulletController> bulletControllerList = [];

    /// <summary>
    /// The base status is already Over right after the trigger, perhaps before any bolt exists, so
    /// running controllers must also hold the skill open.
    /// </summary>
    public override bool checkNormalOverByDeleteDirty => base.checkNormalOverByDeleteDirty && bulletControllerList.Count == 0;

    public override void triggerNormalEffect()
    {
        roomSceneObject?.playDianmuAtkAni();
        var bolt = SkillConfig.bullet1Config!;
        var volley = new JLDianmuBulletController
        {
            battleObject = battleObject, bulletConfig = bolt, bulletCount = bolt.bulletCount, prepareTime = 1,
        };
        bulletControllerList.Add(volley);
        volley.needCreateBulletEvent += onNeedCreateBullet;
        volley.start();
        // This bullet data is built only to read its rate, which counts once per volley, whatever
        // the bullet count.
        finalAttackRate += createBulletInstance(bolt, Vector2.Zero).attackRate;
    }

    public void onNeedCreateBullet(JLBulletController controller, Unit targetUnit)
    {
        var shot = createBulletInstance(controller.bulletConfig, Vector2.Zero);
        shot.targetUnit = targetUnit;
        hero.createBullet(shot);
    }

    public override void update(float dt)
    {
        base.update(dt);
        foreach (var volley in bulletControllerList)
            volley.update(dt);
        bulletControllerList.RemoveAll(static volley => volley.deleteLater);
    }

    public override void stop(bool dispose)
    {
        bulletControllerList.ForEach(static volley => volley.stop());
        bulletControllerList.Clear();
        base.stop(dispose);
    }
}
