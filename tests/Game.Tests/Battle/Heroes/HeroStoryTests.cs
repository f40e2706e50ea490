/*
 * Plays scripted scenes, records each with a FieldStory and notes its lines in a Ledger, which is
 * compared with the kept text at the end of each test. A recording works by hooking story.Look to
 * AfterEachFrame, acting, playing on and unhooking, so only the frames in between are told.
 * Titles, order and playing times all shape the recorded text, so changing any of them changes
 * what the comparison sees. The stage test uses the class's Tell, the blow test has a local Tell
 * with fixed times, and the weapon test records by itself.
 */
namespace Game.Tests.Battle;

/// <summary>
/// What the player sees of the hero's great moments and of each kind of blow, twice in a row. `story.txt` keeps it.
/// </summary>
public sealed class HeroStoryTests : BattleTest
{
    private readonly Ledger ledger = new("Game.Tests/Battle/Heroes/story.txt");

    [Fact]
    public void The_hero_moves_from_place_to_place_as_he_did()
    {
        SetUpFoeFight(MakeChapter((0, 2), (7, 3), (14, 4), (21, 5)));
        CacheManager.AddPackage("EducationOtherUI");
        Hero.stateMachine.paused = false;
        // The second round starts from what the first one left behind, so anything that is not put
        // back properly shows up as a difference between the entries of 1 and 2.
        for (var time = 1; time <= 2; time++)
        {
            Tell($"{time}: the next stage", () => Stage.IsOver = true);
            Tell($"{time}: a breakthrough", () =>
            {
                Fight.enterBreakthroughPrepare();
                Main.mainData.doBreakthroughAction(Stage.currentStage + 8);
            }, BattleStatus.BreakthroughAnimeOver);
            // The entry before this one stopped at BreakthroughAnimeOver, and this one goes on
            // from there until WaveStay; the two have to stay in this order.
            Tell($"{time}: after the breakthrough", () =>
            {
                Fight.enterBreakthroughOver();
                Fight.enterBreakthroughChangeStage();
            });
            Tell($"{time}: he falls", () =>
            {
                // Taking the whole maximum empties his health whatever he had left; death is then
                // triggered explicitly.
                Hero.ins.changeCurrentHealth(-Hero.ins.maxHealth);
                Hero.triggerDeath();
            });
            Tell($"{time}: he begins anew", () => Main.mainData.reset(5), BattleStatus.ResetOver);
            Answer();
            // The reset is only told up to ResetOver. The rest of the way to WaveStay is played
            // unrecorded, so that the next round begins in the status that Tell waits to leave.
            PlayTo(BattleStatus.WaveStay);
        }

        ledger.Compare(isAll: false);
    }

    [Fact]
    public void Each_blow_is_seen_on_him_who_gets_it()
    {
        SetUpFoeFight();
        UIRoot.Instance.AddChild(Main);
        UIAction.battleCamera = BattleCameraRig.Create().Camera;
        var foe = Enter(100, 2);
        PlayUntil(() => Doing(foe) == Game.Battle.State.Move);
        // With his state machine paused the foe neither walks nor strikes by himself, so the
        // stories hold only what the blows cause.
        foe.stateMachine.paused = true;
        foreach (var unit in (HealthUnit[])[Hero, foe])
            unit.healthIns.changeMaxHealth(1000);
        (string What, Action<HealthUnit, HealthUnit> Do)[] blows =
        [
            ("a blow", static (from, to) => Hit(from, to, UnitHurtType.Normal)),
            ("a critical blow", static (from, to) => Hit(from, to, UnitHurtType.Normal, critical: true)),
            ("a skill", static (from, to) => Hit(from, to, UnitHurtType.Skill)),
            ("a wound", static (from, to) => Hit(from, to, UnitHurtType.Dot)),
            ("a blow that misses", static (from, to) =>
            {
                // Invincibility is a counter, so it is raised and lowered by one around the blow
                // and the next act finds it as it was.
                to.invincibleCount++;
                Hit(from, to, UnitHurtType.Normal);
                to.invincibleCount--;
            }),
            ("three blows", static (from, to) =>
            {
                for (var blow = 0; blow < 3; blow++)
                {
                    Hit(from, to, UnitHurtType.Normal);
                    Play(0.2);
                }
            }),
            ("healing", static (_, to) => to.cure(50)),
            ("a word", static (_, to) => to.textObject.addText("word", "a word", delay: 1)),
            ("a push", static (_, to) => (to as Foe)?.triggerRepulseSkill(1)),
        ];
        // Each act is told in both directions. The push casts its target to Foe, so for the hero
        // it does nothing and his entry shows a scene without one.
        foreach (var (what, act) in blows)
        {
            for (var time = 1; time <= 2; time++)
            {
                Tell($"{what} for the foe, {time}", () => act(Hero, foe));
                Tell($"{what} for the hero, {time}", () => act(foe, Hero));
            }
        }

        ledger.Compare(isAll: false);

        // Hides the class's Tell inside this test. Each act starts alike: the two stand 2 apart,
        // without signs and at 500 health, which leaves room to lose by blows of 10 and to gain
        // the 50 of healing. A second passes before recording, so leftovers of the last act can
        // fade; then 0.3 and 1.2 seconds are told, with a step aside between them.
        void Tell(string what, Action act)
        {
            (Hero.footCenter, foe.footCenter) = (Fight.edge.moveRect.Center, Fight.edge.moveRect.Center + new Vector2(2, 0));
            foreach (var unit in (HealthUnit[])[Hero, foe])
            {
                unit.clearSign();
                unit.healthIns.setCurrentHealth(500);
            }

            Play(1);
            var story = new FieldStory(Hero, withUnits: true);
            AfterEachFrame += story.Look;
            act();
            Play(0.3);
            foreach (var unit in (HealthUnit[])[Hero, foe])
                unit.xy += new Vector2(1, 0); // what belongs to him follows
            Play(1.2);
            AfterEachFrame -= story.Look;
            ledger.Note(what, [$"health: hero {Hero.healthIns.currentHealth:0}, foe {foe.healthIns.currentHealth:0}", .. story.Lines()]);
        }
    }

    [Fact]
    public void His_strikes_with_each_weapon_hit_and_push_as_they_did()
    {
        foreach (var table in (IConfigHandler[])[BulletDataHandler.Instance, WeaponDataHandler.Instance])
        {
            // Loading must be finished when LoadConfig returns, because the weapons are looked up
            // in these tables further down.
            table.loadAsync = false;
            table.LoadConfig();
        }

        SetUpFoeFight();
        var foe = Enter(100, 2);
        PlayUntil(() => Doing(foe) == Game.Battle.State.Move);
        foe.stateMachine.paused = true;
        foe.healthIns.changeMaxHealth(1e6);
        Hero.stateMachine.paused = false;
        var damage = 0.0;
        // Harm is a negative change, so subtracting gives a positive sum in multiples of the
        // hero's attack: a realChange of -30 at an attack of 20 adds 1.5. The handler stays
        // attached throughout, and damage is set to zero before each strike.
        foe.hurtEvent += hit => damage -= hit.realChange / Hero.ins.attack;
        foreach (var weapon in (int[])[2, 1100, 2300, 3200, 4200])
        {
            var piece = EquipmentDataHandler.Instance.dataRoot.getData(weapon)!.addInstanceData();
            Hub.setSuitSlot(Hub.heroData.suitData!, EquipmentSlot.Weapon, piece);
            Play(1);
            for (var strike = 1; strike <= 5; strike++)
            {
                PlayUntil(() => Hero.currentState is HeroHold);
                (Hero.footCenter, foe.footCenter) = (Fight.edge.moveRect.Center, Fight.edge.moveRect.Center + new Vector2(1.5f, 0));
                var from = foe.footCenter.X;
                damage = 0;
                var story = new FieldStory(Hero, withUnits: true);
                AfterEachFrame += story.Look;
                Hero.enterAttackState(1, auto: false);
                // Gives the strike time to replace HeroHold; without it the wait below could end
                // on the old state.
                Play(0.1);
                PlayUntil(() => Hero.currentState is HeroHold);
                AfterEachFrame -= story.Look;
                ledger.Note($"weapon {weapon}, strike {strike}", [FormattableString.Invariant($"hits with {damage:0.0}, pushes {foe.footCenter.X - from:0.00} m"), .. story.Lines()]);
            }
        }

        ledger.Compare(isAll: false);
    }

    private static void Hit(HealthUnit from, HealthUnit to, UnitHurtType type, bool critical = false)
    {
        // A critChance of 1 or 0 leaves nothing to luck, so the recorded story comes out the same
        // on each run.
        var hit = new UnitHurtParameters(type)
        {
            sourceUnit = from, targetUnit = to, change = -10, critData = new CritData { critChance = critical ? 1 : 0, critDamageRate = 2 },
        };
        hit.addHurtSource(UnitHurtSource.Normal);
        hit.hurt();
    }

    private void Tell(string what, Action act, BattleStatus until = BattleStatus.WaveStay)
    {
        Play(1);
        var story = new FieldStory(Hero, withUnits: true);
        AfterEachFrame += story.Look;
        act();
        // The status may still be WaveStay right after the act, and PlayTo(WaveStay) would then
        // have nothing to wait for. Waiting until it has been left makes the story cover the whole
        // way round.
        PlayUntil(static () => Fight.battleStatus != BattleStatus.WaveStay);
        PlayTo(until);
        AfterEachFrame -= story.Look;
        ledger.Note(what, story.Lines());
    }
}
