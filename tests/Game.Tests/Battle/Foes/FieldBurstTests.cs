/*
 * Sets chief 551 before the hero and looks at his first burst. Meet waits for the start of a pause
 * between waves and creates the chief there; Wound calls it, plays six seconds and returns the
 * share of health lost. Wound also clears the chief away and lets the hero go on, so a test can
 * call it twice and compare.
 */
namespace Game.Tests.Battle;

/// <summary>The bursts with which the chiefs after stage 200 shake the whole field.</summary>
public sealed class FieldBurstTests : BattleTest
{
    private const int Chief = 551;

    public FieldBurstTests() => EnterAs(SamplePlayer.Mid);

    [Fact]
    public void A_beaten_chief_takes_nobody_with_him()
    {
        var hits = 0;
        var chief = Meet();
        PlayUntil(() => Units.activeUnits(UnitGroup.FoeBullet).Any(static shot => shot is FieldBurstBullet));
        chief.healthIns.changeHealth(-chief.healthIns.currentHealth);
        chief.enterDeathState(force: true);
        // Counting starts only after the death, so hits from before do not matter, and the burst
        // already on the field must do no harm.
        Hero.hurtEvent += _ => hits++;
        Play(1);
        Assert.Equal(0, hits);
    }

    [Fact]
    public void The_first_burst_breaks_a_shield_and_takes_as_much_as_without_it()
    {
        var bare = Wound();
        const int shield = 29;
        Hub.unlockBook(shield);
        Hub.gainBook(Hub.bookDataRoot.getData(shield)!);
        Hub.bookDataRoot.getData(shield)!.upgradeLevel(9);
        Assert.InRange(Wound(), 0.9 * bare, 1.1 * bare);
    }

    [Fact]
    public void Of_a_hero_whose_weapon_costs_him_half_his_health_it_takes_half_as_much()
    {
        var bare = Wound();
        var weapon = Hub.addEquipmentInstance(3500, "test")!;
        Hub.setSuitSlot(Hub.heroData.suitData!, weapon.config.type, weapon);
        Assert.InRange(Wound(), 0.4 * bare, 0.6 * bare);
        Assert.Equal(0.5, Hero.HealthKept);
    }

    private static Foe Meet()
    {
        // A pause that is already running is waited out first, so the chief comes at the beginning
        // of one.
        PlayUntil(() => Fight.battleStatus != BattleStatus.WaveStay);
        PlayUntil(() => Fight.battleStatus == BattleStatus.WaveStay);
        Hero.stateMachine.paused = true;
        return (Foe)Units.createFoe(new FoeIns
        {
            foeConfig = FoeDataHandler.Instance.configRoot.getConfig(Chief)!, preparePos = Hero.footCenter + new Vector2(5, 0),
        });
    }

    /// <returns>The share of his health that the first burst takes.</returns>
    private static double Wound()
    {
        // Each measurement starts from the same random sequence, so that the two shares can be
        // compared.
        RandomSync._randomSharedInstance = new Random(1);
        var chief = Meet();
        Hero.healthIns.recover();
        // Brings him down to the share he may keep: with HealthKept at 0.5 and a maximum of 1000
        // he loses 500. The wound is measured from there, so the weapon's price is not counted as
        // damage.
        Hero.healthIns.changeCurrentHealth(-(1 - Hero.HealthKept) * Hero.healthIns.maxHealth);
        Play(6);
        var wound = Hero.HealthKept - Hero.healthIns.currentHealth / Hero.healthIns.maxHealth;
        chief.deleteDirty();
        Hero.stateMachine.paused = false;
        return wound;
    }
}
