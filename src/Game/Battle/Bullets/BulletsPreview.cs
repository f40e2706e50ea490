/*
 * Builds a run of steps on a one-chapter fight, in which a foe and then the hero fire bullets by
 * configuration number. The first step creates the foe that the later ones shoot with, so it has
 * to stay first. Fall puts a shot down beside the hero's feet, while Fly sends one along a vector.
 * After each of the foe's shots an expectation asks the unit manager whether an enemy bullet is
 * still active.
 */
namespace Game.Battle;

/// <summary>Foes' shots on the ground that they mark, and shots of the hero.</summary>
public sealed class BulletsPreview : BattlePreview
{
    /// <summary>
    /// Stays null if configuration 200 is missing; Fall and Fly then fire nothing for the foe.
    /// </summary>
    private Foe? shooter;

    public BulletsPreview()
        : base(MakeChapter((0, 1)))
    {
        Step("an archer comes", () =>
        {
            if (FoeDataHandler.Instance.configRoot.getConfig(200) is { } archer)
                shooter = (Foe)Main.unitMgr.createFoe(new FoeIns { foeConfig = archer, preparePos = Hero.footCenter + new Vector2(6, 0) });
        });
        Step("arrows", () => Fall(201));
        Expect("they fell", NothingFlies);
        Step("fire", () => Fall(215001));
        Expect("it burned down", NothingFlies);
        Step("a weight and rocks", () =>
        {
            Fall(355001, -4);
            Fall(355201, 4);
        });
        Expect("they lie", NothingFlies);
        Step("a blow out of the ground, and poison", () =>
        {
            Fall(355101, -4);
            Fall(95001, 4);
        });
        Expect("the pool is gone", NothingFlies);
        Step("the edge of a sword", () => Fly(shooter, 65001, new Vector2(-5, 0)));
        Expect("it faded", NothingFlies);
        Step("shots of the hero", () =>
        {
            Fly(Hero, 410301, new Vector2(10, 0));
            Fly(Hero, 420401, new Vector2(10, 0));
        });
    }

    private Hero Hero => Fight.hero;

    private bool NothingFlies() => !Main.unitMgr.checkActiveEnemyBullet;

    private void Fall(int kind, float fromHero = 0)
    {
        if (BulletDataHandler.Instance.configRoot.getConfig(kind) is { } config)
            shooter?.createBullet(new BulletInstanceData(config, shooter, Hero.footCenter + new Vector2(fromHero, 0)));
    }

    /// <summary>
    /// Splits the vector into an angle and a length: (-5, 0) gives radian pi and a range of 5, (10,
    /// 0) gives radian 0 and a range of 10. The range is paired with moveRange as the delete type.
    /// </summary>
    private static void Fly(HealthUnit? from, int kind, Vector2 way)
    {
        if (from == null || BulletDataHandler.Instance.configRoot.getConfig(kind) is not { } config)
            return;

        from.createBullet(new BulletInstanceData(config, from, from.bodyCenter)
        {
            locus = new LocusData
            {
                speed = config.speed,
                radian = MathF.Atan2(way.Y, way.X),
                targetRange = way.Length(),
                deleteType = BulletDeleteType.moveRange,
            },
        });
    }
}
