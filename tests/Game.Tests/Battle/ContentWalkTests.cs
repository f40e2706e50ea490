/*
 * Walks through the loaded content row by row in a running fight and gathers what goes wrong. Try
 * runs one row and turns exceptions and reported errors into lines of the shared faults list,
 * which each test asserts to be empty only after its whole walk. PlayUnharmed lets time pass while
 * the hero keeps recovering, and ClearField empties the field so that foes don't carry over to the
 * next row.
 */
namespace Game.Tests.Battle;

/// <summary>
/// Every foe, bullet, weapon, tech and blessing of the content acts for some seconds in the real battle, so that a new row is tried on
/// the day it is written. Equipment skills act through the weapons that carry them; books, abilities and buffs have walks of their own.
/// </summary>
public sealed class ContentWalkTests : BattleTest
{
    private readonly List<string> faults = [];

    [Fact]
    public void Every_foe_fights_and_falls()
    {
        SetUpFoeFight();
        foreach (var kind in FoeDataHandler.Instance.configRoot.configs.Keys)
        {
            Try($"foe {kind}", () =>
            {
                Enter(kind, -4);
                PlayUnharmed(6);
                ClearField();
            });
        }

        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }

    [Fact]
    public void Every_bullet_is_shot()
    {
        SetUpFoeFight();
        foreach (var config in BulletDataHandler.Instance.configRoot.configs.Values)
        {
            Try($"bullet {config.Id}", () =>
            {
                var foe = Enter(100, 4);
                // The foe is only a target or a shooter here; paused, it doesn't add attacks of
                // its own to the row under test.
                foe.stateMachine.paused = true;
                // The class decides who shoots: heirs of FoeBaseBullet come from the foe, the rest
                // from the hero. A class name that isn't found compares as null and so also goes
                // to the hero.
                var isFoes = ClassNames.Find(config.className)?.IsAssignableTo(typeof(FoeBaseBullet)) == true;
                if (isFoes)
                    Shoot(config, foe, Hero);
                else
                    Shoot(config, Hero, foe);
                PlayUnharmed(2);
                ClearField();
            });
        }

        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }

    [Fact]
    public void Every_weapon_fights_with_its_skills()
    {
        EnterAs(SamplePlayer.Late);
        var suit = Hub.heroData.suitList[0];
        // The list is copied before the loop, as the body adds equipment to the same Hub.
        foreach (var kind in Hub.equipmentDataRoot.dataList.Where(kind => kind.config.type == EquipmentSlot.Weapon).ToList())
        {
            Try($"weapon {kind.id}", () =>
            {
                Hub.setSuitSlot(suit, EquipmentSlot.Weapon, Hub.addEquipmentInstance(kind.id, SampleShare.Channel)!);
                PlayUnharmed(8);
            });
        }

        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }

    [Fact]
    public void Every_tech_and_blessing_joins_a_fight()
    {
        EnterAs(SamplePlayer.Mid);
        // Blessings are not taken off again, so the techs below fight alongside them.
        foreach (var blessing in Hub.blessDataRoot!.dataList)
            Try($"blessing {blessing.id}", () => Hub.addBless(blessing, 1, BlessSourceType.WeekHD));

        // Fifteen techs share one fight to save time, so a fault names the first and last id of
        // its group. They are cleared afterwards, so that groups don't mix.
        foreach (var techs in Hub.techDataRoot.dataList.Chunk(15))
        {
            Try($"techs {techs[0].id} to {techs[^1].id}", () =>
            {
                foreach (var tech in techs)
                    Hero.addTech(tech);
                PlayUnharmed(5);
                Hero.ins.clearTech();
            });
        }

        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }

    /// <summary>
    /// Fills in arc, line and range values together, so that different kinds of path find what they
    /// need. For a target 4 metres to the right at equal height, the vertex is 2 along and 1 up,
    /// the angle 0 and the range 4.
    /// </summary>
    private static void Shoot(BulletConfig config, HealthUnit from, HealthUnit at)
    {
        var way = at.bodyCenter - from.bodyCenter;
        from.createBullet(new BulletInstanceData(config, from, from.bodyCenter)
        {
            targetUnit = at,
            locus = new LocusData
            {
                startVec = from.bodyCenter,
                vertex = from.bodyCenter + way / 2 + Vector2.UnitY,
                targetVec = at.footCenter,
                moveTime = 1,
                speed = config.speed,
                radian = MathF.Atan2(way.Y, way.X),
                targetRange = way.Length(),
                deleteType = BulletDeleteType.moveRange,
            },
        });
    }

    private static void PlayUnharmed(int seconds)
    {
        for (var frame = 0; frame < seconds * 30; frame++)
        {
            // Recovering before each of the 30 frames in a second keeps damage from adding up over
            // the walk.
            Hero.healthIns.recover();
            Play(1 / 30.0, framesPerSecond: 30);
        }
    }

    /// <summary>Kills round after round, since some foes fall apart into others. Who can't be hurt just now is sent away.</summary>
    private void ClearField()
    {
        for (var round = 0; round < 20 && Foes.Count > 0; round++)
        {
            foreach (var foe in Foes)
            {
                // A foe that a test has paused must run again, or it couldn't go through its death
                // or leaving.
                foe.stateMachine.paused = false;
                if (round < 10)
                    foe.hurt(-foe.healthIns.currentHealth);
                else
                    foe.enterLeaveState();
            }

            PlayUnharmed(1);
        }

        // Called within Try, so a foe that outlasts the twenty rounds becomes a fault of its row
        // and doesn't stop the walk.
        Assert.Empty(Foes);
    }

    private void Try(string row, Action act)
    {
        if (Record.Exception(act) is { } thrown)
            faults.Add($"{row}: {thrown.Message}");
        // Errors are collected even when the action has thrown; one that repeats in many frames
        // gives a single line.
        faults.AddRange(TakeErrors().Distinct().Select(error => $"{row}: {error}"));
    }
}
