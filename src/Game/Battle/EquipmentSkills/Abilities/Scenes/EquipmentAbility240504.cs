/*
 * Runs a cycle of phases over a harbour scene. In Stay, wave time raises the scene's level step by
 * step; the scene reports each change through its event, and Level5 moves the ability on to
 * HyperPrepare. From there timed phases lead through HyperStay, where a shot is fired each second,
 * and HyperStayOver back to Stay. The end of a wave or a battle stop breaks the cycle off and
 * resets the lamps.
 */
using Status = Game.Battle.EquipmentAbility240504Status;

namespace Game.Battle;

/// <summary>
/// The sky harbour scene. During a wave its five lamps are lit one by one; then the ship comes and shoots at the strongest foe.
/// </summary>
public sealed class EquipmentAbility240504() : EquipmentAbilityByScene<RoomSceneObject5, EquipmentAbility240504Status>("eft_bg_5")
{
    private const float bulletDelay = 1;
    private const float ArrivalTime = 4;
    private const float LeavingTime = 2;

    /// <summary>Seconds added to the ship's stay, so that the shot of the last second is still fired.</summary>
    private const float LastShotTime = 0.1f;

    private static readonly Dictionary<RoomSceneObject5Status, string> KongzhouTokenSaDict = new()
    {
        [RoomSceneObject5Status.Level1] = "skill1",
        [RoomSceneObject5Status.Level2] = "skill2",
        [RoomSceneObject5Status.Level3] = "skill3",
        [RoomSceneObject5Status.Level4] = "skill4",
        [RoomSceneObject5Status.Level5] = "skill5",
    };

    private readonly PhaseClock sinceShot = new();

    /// <summary>The figure beside the hero that shows how many lamps are lit.</summary>
    private SkeletonAnimation kongzhouTokenSa = null!;

    public override void BattleObject_waveOverEvent() => battleStopAnimeEvent();

    public override void battleStopAnimeEvent()
    {
        quitHyperStatus();
        _sceneObject?.resetLevel();
    }

    public void quitHyperStatus()
    {
        // Relies on the numeric order of the enum, 3 to 5. Phases outside that range are left
        // alone, so Over is not turned back into Stay once the scene has been taken away.
        if (status is >= Status.HyperPrepare and <= Status.HyperStayOver)
            status = Status.Stay;
    }

    protected override void MakeFigures()
    {
        kongzhouTokenSa = KeepFigure("eft_skill_135", SortingLayer.UI, heroNode);
        kongzhouTokenSa.xy = new Vector2(-1.5f, 2);
    }

    /// <summary>
    /// The listener belongs to the scene's own scope, so it goes when the scene is removed and is
    /// set anew for the next one.
    /// </summary>
    protected override void ListenToScene(RoomSceneObject5 scene, Scope scope) =>
        scope.Listen(scene, it => it.hyperStatusChangeEvent += () => onSceneObjectHyperStatusChange(scene.hyperStatus));

    protected override void EnterPhase(EquipmentAbility240504Status phase)
    {
        switch (phase)
        {
            case Status.Prepare:
                createScene();
                status = Status.Stay;
                break;

            case Status.Stay:
                // Reached after the ship's visit, after a broken-off visit and at the very start.
                // The scene may be null here, since createScene can end without one.
                _sceneObject?.quitHyperStatus();
                break;

            case Status.HyperPrepare:
                After(ArrivalTime, Status.HyperStay);
                break;

            case Status.HyperStay:
                // Each beat restarts its clock at zero and drops the overshoot, so shots come
                // slightly later than whole seconds. With a time of 5 the phase lasts 5.1 seconds,
                // which leaves room for the fifth shot.
                After(Config.time + LastShotTime, Status.HyperStayOver);
                break;

            case Status.HyperStayOver:
                After(LeavingTime, Status.Stay);
                break;

            case Status.Over:
                removeScene();
                break;
        }
    }

    protected override void UpdatePhase(float dt)
    {
        // Stay sets no time with After, so the phase clock is free to count the lamps. With mul =
        // 3 the level is raised after about 3, 6 and 9 seconds of a wave.
        if (status == Status.Stay && WaveStoodFor(Config.mul, dt))
            _sceneObject?.upgradeHyperLevel();
        else if (status == Status.HyperStay && Beat(sinceShot, bulletDelay, dt))
            ShootAtStrongest();
    }

    protected override void TakeSceneAway() => status = Status.Over;

    private void ShootAtStrongest()
    {
        var shot = createBulletInstance(Config.bulletConfig!, Vector2.Zero);
        // Strongest means the highest maximum health, not what is left: a foe with 10 of 1000 is
        // chosen before one with 800 of 800. Without a fitting foe MaxBy gives null, and the
        // bullet is created with no target.
        shot.targetUnit = hero.unitMgr.activeEnemies().OfType<Foe>()
            .Where(static foe => foe is { active: true, assailable: true, healthIns.maxHealth: > 0 })
            .MaxBy(static foe => foe.healthIns.maxHealth);
        hero.createBullet(shot);
    }

    private void onSceneObjectHyperStatusChange(RoomSceneObject5Status level)
    {
        // Only Stay may call the ship, so a level change reported in another phase just updates
        // the lamp figure.
        if (status == Status.Stay && level == RoomSceneObject5Status.Level5)
            status = Status.HyperPrepare;
        updateKongzhouTokenSa(level);
    }

    private void updateKongzhouTokenSa(RoomSceneObject5Status level)
    {
        kongzhouTokenSa.visible = level >= RoomSceneObject5Status.Level1;
        // Levels below Level1 have no entry; the figure is hidden then and keeps its last
        // animation.
        if (KongzhouTokenSaDict.TryGetValue(level, out var animation))
            kongzhouTokenSa.setAnimation(animation, false);
    }
}

public enum EquipmentAbility240504Status
{
    None = 0,
    /// <summary>
    /// Must stay 1: the base class begins with the value 1 and returns to it when a scene is
    /// brought back.
    /// </summary>
    Prepare = 1,

    /// <summary>The lamps are being lit.</summary>
    Stay = 2,

    HyperPrepare = 3,
    HyperStay = 4,
    HyperStayOver = 5,
    Over = 6,
}
