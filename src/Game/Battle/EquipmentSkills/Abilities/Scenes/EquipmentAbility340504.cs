/*
 * Adds a rain of rocks to the changes of a summoned scene. BeginChange queues two makers, one for
 * large and one for small rocks; UpdatePhase advances them during the Change phase, and they call
 * back into createBulletEvent, which picks the landing point and creates the bullet. The stones in
 * the background fall faster in the same phase and slow down again at ChangeOver.
 */
namespace Game.Battle;

/// <summary>
/// The crater scene. Each change begins with a shower of rocks: large ones on the nearest foe, small ones left and right of the
/// hero.
/// </summary>
public sealed class EquipmentAbility340504() : EquipmentAbilityBySummonedScene<RoomSceneObject2>("eft_bg_2", "eft_skill_121")
{
    private const int GreatRock = 3405041;
    private const int SmallRock = 3405042;
    private const float ShowerTime = 2;

    // Seconds between two stones in the background.
    private const float ShowerGap = 0.13333334f;
    private const float TrickleGap = 0.4f;

    private readonly List<EquipmentAbility340504BulletCreateObject> _createObjects = [];

    protected override float BeginChange(RoomSceneObject2 scene)
    {
        scene.setStoneDelay(ShowerGap, ShowerGap);
        // Spent makers are cleared here and not in the update loop, where removing one would break
        // the enumeration.
        _createObjects.RemoveAll(static maker => maker.duration <= 0);
        // In 2 seconds this gives two large rocks, at about 0.8 and 1.6 seconds, if the change
        // lasts that long.
        _createObjects.Add(new(GreatRock, interval: 0.8f, createBulletEvent) { duration = ShowerTime });
        _createObjects.Add(new(SmallRock, interval: 0.4f, createBulletEvent) { duration = ShowerTime });
        _sa.visible = true;
        return _sa.setAnimation("skill3-2", false);
    }

    protected override void EnterPhase(SummonedSceneStatus phase)
    {
        base.EnterPhase(phase);
        if (phase == SummonedSceneStatus.ChangeOver)
            _sceneObject?.setStoneDelay(TrickleGap, TrickleGap);
    }

    protected override void UpdatePhase(float dt)
    {
        // During a change the makers run in place of the base class's update; in the other phases
        // they stand still.
        if (status != SummonedSceneStatus.Change)
        {
            base.UpdatePhase(dt);
            return;
        }

        foreach (var maker in _createObjects)
            maker.update(dt);
    }

    protected override void WaveBegan()
    {
        base.WaveBegan();
        // After a revival _curBgDelay stays as the base class left it, so the wait is not begun
        // anew.
        if (!battleObject.heroRevived)
            _curBgDelay = 0;
    }

    private void createBulletEvent(BulletConfig bulletConfig)
    {
        // With no target in reach of the search, the large rock comes down at the hero's own
        // position.
        var point = bulletConfig.id == GreatRock
            ? hero.findNearestTarget()?.groundCenter ?? hero.groundCenter
            : PointBesideHero();
        hero.createBullet(createBulletInstance(bulletConfig, point));
    }

    private Vector2 PointBesideHero()
    {
        // Draws of 0.5, 0.7 and 0.5 give a point 5.25 to the left, level with the hero's feet.
        var distance = float.Lerp(4.5f, 6, getCCRandom01());
        var side = getCCRandom01() > 0.5f ? -1 : 1;
        return hero.footCenter + new Vector2(side * distance, float.Lerp(-2.5f, 2.5f, getCCRandom01()));
    }
}

/// <summary>Asks for a bullet every <paramref name="interval"/> seconds, until its time is used up.</summary>
public sealed class EquipmentAbility340504BulletCreateObject(int bulletId, float interval, Action<BulletConfig> createBulletEvent)
{
    /// <summary>
    /// Looked up once; the id must exist in the bullet data, as nothing checks for null.
    /// </summary>
    private readonly BulletConfig bulletConfig = BulletDataHandler.Find(bulletId)!;
    private readonly PhaseClock clock = new() { Length = interval };

    /// <summary>Seconds left.</summary>
    public float duration { get; set; }

    public void update(float dt)
    {
        if (duration <= 0)
            return;

        if (clock.Passed(dt))
        {
            // Drops the overshoot, so two bullets are never closer together than the interval.
            clock.Elapsed = 0;
            createBulletEvent(bulletConfig);
        }

        duration -= dt;
    }
}
