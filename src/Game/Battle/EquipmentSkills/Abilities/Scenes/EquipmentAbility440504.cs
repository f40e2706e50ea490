/*
 * Alternates between sleep and thunder by timed phases, which run on between waves as well. During
 * Hyper a beat starts one volley controller per second, chosen by the hero's side; the controllers
 * ask for bullets through an event, and onNeedCreateBullet builds and fires them. Volleys are kept
 * in a list apart from the phases, so one that has begun can finish after the statues sleep again.
 */
using Status = Game.Battle.EquipmentAbility440504Status;

namespace Game.Battle;

/// <summary>
/// The hall of thunder scene. Its two statues wake for a while and fire a volley each second: Leigong while the hero is on the
/// left half of the field, Dianmu while he is on the right.
/// </summary>
public sealed class EquipmentAbility440504() : EquipmentAbilityByScene<RoomSceneObject4, EquipmentAbility440504Status>("eft_bg_4")
{
    private const float SleepTime = 10;
    private const float WarningFrom = 5;
    private const float atkDelay = 1;

    private readonly List<JLBulletController> bulletControllerList = [];
    private readonly PhaseClock sinceVolley = new();
    private SkeletonAnimation lWarningSa = null!;
    private SkeletonAnimation rWarningSa = null!;

    public static BulletConfig leigongBulletConfig => BulletDataHandler.Find(4405401)!;

    public static BulletConfig dianmuBulletConfig => BulletDataHandler.Find(4405402)!;

    /// <summary>Whether the two halves of the field are marked.</summary>
    public bool needShowTriggerEffect
    {
        // Both marks are switched together, so reading one is enough. MakeFigures must have
        // created them first.
        get => lWarningSa.visible;
        private set => lWarningSa.visible = rWarningSa.visible = value;
    }

    private float MiddleX => battleObject.edge.moveRect.Center.X;

    public override void update(float dt)
    {
        // Goes first, so a volley started in this frame is advanced in the same frame.
        base.update(dt);
        foreach (var volley in bulletControllerList)
            volley.update(dt);
        bulletControllerList.RemoveAll(static volley => volley.deleteLater);
    }

    public override void stop(bool dispose)
    {
        // Leaves the thunder phase while the scene still exists, since base.stop removes it and
        // the statues could no longer be told.
        status = Status.None;
        bulletControllerList.ForEach(static volley => volley.stop());
        base.stop(dispose);
    }

    /// <summary>
    /// Starts the sleep phase: a running thunder time is cut short and the marks are hidden.
    /// </summary>
    public override void battleStopAnimeEvent() => Phase.Enter(Status.Normal);

    protected override void MakeFigures()
    {
        // There is no preparing phase here: the first phase, value 1, is already Normal, so the
        // scene must be made beforehand.
        createScene();
        lWarningSa = createWarningSa("Lskill1");
        rWarningSa = createWarningSa("Rskill1");
    }

    protected override void EnterPhase(EquipmentAbility440504Status phase)
    {
        needShowTriggerEffect = false;
        if (phase == Status.Hyper)
        {
            After(Config.time, Status.Normal);
            // Fills the clock in advance, so the first volley comes in the first frame of the
            // phase and the next ones after about 1, 2 and 3 seconds.
            sinceVolley.Elapsed = atkDelay;
            _sceneObject?.enterStoneHyper(Config.time);
            return;
        }

        if (phase == Status.Normal)
            After(SleepTime, Status.Hyper);
        // Reached for Normal and None. The check skips statues that are not awake, as at the start
        // of the battle.
        if (_sceneObject is { stoneStatus: RoomSceneObject4StoneStatus.Hyper })
            _sceneObject.quitStoneHyper();
    }

    protected override void UpdatePhase(float dt)
    {
        // The phase clock is advanced only after this method, hence the added dt: at 4.99 with a
        // frame of 0.02 the marks appear now. They stay for the second half of the 10 seconds of
        // sleep.
        if (status == Status.Normal && Phase.Clock.Elapsed + dt >= WarningFrom)
            needShowTriggerEffect = true;
        else if (status == Status.Hyper && Beat(sinceVolley, atkDelay, dt))
            runAttackAction();
    }

    protected override void TakeSceneAway() => removeScene(anime: false);

    /// <summary>
    /// Unlike the base method this does not return to the first phase: the phases kept running
    /// while the scene was away, and only the scene is made again.
    /// </summary>
    protected override void BringSceneBack() => createScene();

    private SkeletonAnimation createWarningSa(string animation)
    {
        var mark = KeepFigure("eft_skill_133", SortingLayer.GroundEffect, hero.battleScene.container);
        mark.xy = new Vector2(MiddleX, 0);
        mark.setAnimation(animation, true);
        return mark;
    }

    private void runAttackAction()
    {
        // The phase can be Hyper while the scene is absent or its statues are stone; no volley
        // starts then.
        if (_sceneObject is not { stoneStatus: RoomSceneObject4StoneStatus.Hyper })
            return;

        // The side is read once per volley, so moving across does not change one already begun. A
        // hero exactly on the middle line gets Dianmu.
        JLBulletController volley = hero.xy.X < MiddleX
            ? new JLLeigongBulletController
            {
                battleObject = battleObject, bulletConfig = leigongBulletConfig, bulletCount = leigongBulletConfig.bulletCount,
                attackRate = Config.mul, skillOrder = 3,
            }
            : new JLDianmuBulletController
            {
                battleObject = battleObject, bulletConfig = dianmuBulletConfig, bulletCount = dianmuBulletConfig.bulletCount,
                attackRate = Config.mul1, skillOrder = 3,
            };
        bulletControllerList.Add(volley);
        // Subscribed before start, so that a bullet asked for during start is not missed.
        volley.needCreateBulletEvent += onNeedCreateBullet;
        volley.start();
    }

    private void onNeedCreateBullet(JLBulletController controller, Unit targetUnit)
    {
        var shot = createBulletInstance(controller.bulletConfig, Vector2.Zero);
        shot.targetUnit = targetUnit;
        // Multiplies the rate the new bullet already has: 2 with a controller rate of 0.5 becomes
        // 1.
        shot.attackRate *= controller.attackRate;
        shot.addHurtSource(UnitHurtSource.WeaponSkill);
        shot.addHurtSource(UnitHurtSource.StickSkill3);
        shot.addHurtType(UnitHurtType.StickSkill);
        // Listeners get the shot with target, rate and hurt sources set, and before it is fired,
        // so changes they make to it still count.
        hero.triggerJLAbilityBulletEvent?.Invoke(shot);
        hero.createBullet(shot);
    }
}

public enum EquipmentAbility440504Status
{
    /// <summary>
    /// Entered when the ability stops. No time is set for it, so no other phase follows.
    /// </summary>
    None = 0,

    /// <summary>Both statues are stone.</summary>
    Normal = 1,

    Hyper = 2,
}
