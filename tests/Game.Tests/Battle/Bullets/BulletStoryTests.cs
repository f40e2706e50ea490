/*
 * Fires the rows of the bullet configuration one after another in a single running battle and
 * compares what happens with a ledger, hero.txt or foes.txt by side. Tell does one shot from
 * setting up to clearing away and returns it as lines; running it twice shows whether a shot
 * leaves something behind that changes the next. Hits arrive through the hurtEvent handlers that
 * Join attaches, which measure time from the field began. Tell must therefore leave the hero and
 * the field as it found them.
 */
using System.Globalization;

namespace Game.Tests.Battle;

/// <summary>
/// Each kind of shot and strike of the content, fired twice at three foes who stand still, or at the hero: who is hit how often, and what the player
/// sees of it. `bullets.txt` keeps it. A new row joins by itself.
/// </summary>
public sealed class BulletStoryTests : BattleTest
{
    /// <summary>
    /// With Longest this limits a shot to 150 frames.
    /// </summary>
    private const int FramesPerSecond = 30;
    private const int Longest = 5;

    /// <summary>So small a share of its strength that nobody falls, also where it takes a share of his health.</summary>
    private const double Strength = 0.001;

    /// <summary>
    /// The units whose hits count, which are healed before each frame. The hero stays in it; the
    /// foes of a shot are taken out at its end.
    /// </summary>
    private readonly Dictionary<HealthUnit, string> names = [];
    /// <summary>
    /// At is in seconds since the shot, and Damage is a multiple of the shooter's attack with
    /// Strength divided out.
    /// </summary>
    private readonly List<(string Whom, double At, double Damage)> hits = [];
    private Foe shooter = null!;
    private double began;

    public static TheoryData<bool> Sides => [true, false];

    [Theory]
    [MemberData(nameof(Sides))]
    public void A_shot_is_seen_and_hits_as_it_did_and_the_second_is_like_the_first(bool ofHero)
    {
        BattleCameraRig.Create().Page = 1; // danger marks follow with the view, and some strikes come at a place of the screen
        SetUpFoeFight();
        CacheManager.AddPackage("EducationOtherUI"); // has the danger marks
        // The hero joins once for the whole run. Joining him in Tell would add a handler each time
        // and count his hits double.
        Join(Hero, "the hero");
        Hero.footCenter = Fight.edge.moveRect.Center;
        var ledger = new Ledger($"Game.Tests/Battle/Bullets/{(ofHero ? "hero" : "foes")}.txt");
        var faults = new List<string>();
        // Sorted by id, so the ledger doesn't depend on the order of the dictionary.
        foreach (var row in BulletDataHandler.Instance.configRoot.configs.Values.OrderBy(static row => row.Id))
        {
            // A foe's bullet class is skipped on the hero's turn and the others on the foes' turn.
            // If the class isn't found the left side is null, which equals neither true nor false,
            // so the row runs on both sides.
            if (ClassNames.Find(row.className)?.IsAssignableTo(typeof(FoeBaseBullet)) == ofHero)
                continue;

            var first = Tell(row, ofHero);
            var second = Tell(row, ofHero);
            ledger.Note($"{row.Id} {row.className}", first);
            if (!second.SequenceEqual(first))
            {
                // Only the lines that the other telling lacks are shown, which keeps the message
                // short.
                faults.Add($"{row.Id} {row.className}: first '{string.Join("; ", first.Except(second))}', "
                    + $"then '{string.Join("; ", second.Except(first))}'");
            }
        }

        ledger.Compare();
        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }

    private List<string> Tell(BulletConfig row, bool ofHero)
    {
        // The same seed before each telling, so a difference between the two can't come from
        // chance.
        RandomSync._randomSharedInstance = new Random(1);
        Hero.setDirection(1);
        var at = Hero.footCenter;
        // The shot aims at "far". "near" stands in its way and "behind" at the hero's back, which
        // tells piercing and all-round strikes from plain ones.
        var foes = ofHero ? [Stand("near", 1.5f), Stand("far", 5), Stand("behind", -2.5f)] : Array.Empty<Foe>();
        if (!ofHero)
        {
            shooter = Enter(100, 4);
            shooter.stateMachine.paused = true;
        }

        hits.Clear();
        began = Time.SinceStart;
        var story = new FieldStory(Hero);
        var bullet = ofHero ? Shoot(row, Hero, foes[1]) : Shoot(row, shooter, Hero);
        var frames = 0;
        // The first bullet may be gone, or never have been made, while others that it released
        // still fly; hence both conditions.
        for (; frames < Longest * FramesPerSecond && (bullet is { active: true } || AnyShot()); frames++)
        {
            // Full health before every frame keeps a strike that takes a share of health
            // comparable from hit to hit.
            foreach (var unit in names.Keys.Where(static unit => unit.active))
                unit.healthIns.recover();
            Play(1.0 / FramesPerSecond, FramesPerSecond);
            story.Look();
        }

        // 45 frames read as "1.5 s"; a shot that reaches the limit has no length.
        var length = frames == Longest * FramesPerSecond ? "goes on" : FormattableString.Invariant($"{frames / (double)FramesPerSecond:0.0} s");
        var whom = hits.Count == 0 ? "nobody" : string.Join(", ", hits.GroupBy(static hit => hit.Whom).Select(Count));
        List<string> lines = [$"{length}; hits {whom}", .. story.Lines(FramesPerSecond)];

        // Before the deletion, since Foes lists only active units and would no longer find them.
        foreach (var unit in Foes)
            names.Remove(unit);
        foreach (var group in (int[])[UnitGroup.HeroBullet, UnitGroup.FoeBullet, UnitGroup.Foe])
            Units.deleteUnits(group);
        Hero.stateMachine.Enter(Game.Battle.State.HeroHold); // a heavy blow has stunned him
        Hero.stateMachine.EnterImmediately();
        // A second for effects to fade. The hero is put back only afterwards, as he may still be
        // moved during it.
        Play(1, 10);
        Hero.footCenter = at;
        return lines;

        static string Count(IGrouping<string, (string Whom, double At, double Damage)> of) => string.Create(
            CultureInfo.InvariantCulture, $"{of.Key} {of.Count()} x {of.Average(static hit => hit.Damage):0.##} from {of.First().At:0.0} s");
    }

    private static bool AnyShot()
    {
        foreach (var _ in Units.activeHeroBullets())
            return true;
        return Units.checkActiveEnemyBullet;
    }

    /// <summary>
    /// Fills in the path for every kind of locus at once, as the row decides which values are used.
    /// A row with speed starts at the shooter's body; one without starts at the target's feet, 0.3
    /// to the left.
    /// </summary>
    private static Bullet? Shoot(BulletConfig row, HealthUnit from, HealthUnit at)
    {
        var way = at.bodyCenter - from.bodyCenter;
        var locus = new LocusData(row.locus, from)
        {
            startVec = from.bodyCenter,
            vertex = from.bodyCenter + way / 2 + Vector2.UnitY,
            targetVec = at.footCenter,
            moveTime = 1,
            speed = row.speed,
            radian = MathF.Atan2(way.Y, way.X),
            targetRange = way.Length(),
            moveRange = 12,
            targetUnit = at,
            deleteType = BulletDeleteType.moveRange,
        };
        locus.Wind();
        return from.createBullet(new BulletInstanceData(row, from, row.speed > 0 ? from.bodyCenter : at.footCenter - new Vector2(0.3f, 0))
        {
            targetUnit = at, attackRate = Strength, probability = 1, locus = locus,
        });
    }

    private TestFoe Stand(string name, float fromHero)
    {
        var foe = EnterFoe();
        foe.node.size = new Vector2(1, 3);
        // The hurt body is made anew after the size is set, as the foe came without one that fits.
        foe.removeHurtBody();
        foe.createHurtBody();
        foe.footCenter = Hero.footCenter + new Vector2(fromHero, 0);
        foe.addSign(2);
        Join(foe, name);
        return foe;
    }

    /// <summary>
    /// The handler reads began at the time of the hit, so one subscription serves many shots. With
    /// an attack of 100, a realChange of -0.15 is kept as 0.15 / 100 / 0.001 = 1.5.
    /// </summary>
    private void Join(HealthUnit unit, string name)
    {
        names[unit] = name;
        unit.healthIns.changeMaxHealth(25000);
        unit.healthIns.recover();
        unit.hurtEvent += hit => hits.Add((name, Time.SinceStart - began, -hit.realChange / hit.sourceUnit!.healthIns.attack / Strength));
    }
}
