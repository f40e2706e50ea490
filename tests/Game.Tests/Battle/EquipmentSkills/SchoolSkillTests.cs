/*
 * Fires weapon skills in a real battle and checks what they add, using the fresh fight that the
 * base bench starts for each item. Most tests call Begin, act through Fire or plain frames, and
 * then watch the hero's events or bullets. The school skills go through Prove, which runs the same
 * fight with and without the row. Begin reseeds the shared random source, so two fights with the
 * same steps can be compared exactly.
 */
namespace Game.Tests.Battle;

public sealed class SchoolSkillTests : SkillBench
{
    [Theory]
    [InlineData(1200, 101, 1)]
    [InlineData(1200, 102, 2)]
    [InlineData(1200, 103, 3)]
    [InlineData(2200, 204, 1)]
    [InlineData(2200, 205, 2)]
    [InlineData(2200, 206, 3)]
    [InlineData(3200, 307, 1)]
    [InlineData(3200, 308, 2)]
    [InlineData(3200, 309, 3)]
    [InlineData(4200, 410, 1)]
    [InlineData(4200, 411, 2)]
    [InlineData(4200, 412, 3)]
    public void A_school_skill_adds_damage_and_goes_with_its_weapon(int item, int row, int slot) =>
        Prove(item, $"EquipmentSkill{row}", seconds: 3, provoke: () =>
        {
            Hero.addSignToUnit(Hero.findNearestTarget(), 3);
            Fire(slot);
        });

    [Theory]
    [InlineData(2200, 2, "sword2200")]
    [InlineData(3200, 2, "blade3200")]
    [InlineData(4200, 3, "stick4200")]
    public void The_great_weapon_that_falls_from_the_sky_is_his_own(int item, int slot, string picture)
    {
        Begin(item);
        Fire(slot);
        PlayUntil(() => Hero.unitMgr.heroBullets.Any(shot => ((Bullet)shot).sa?.state.FindSlot("thing")?.Attachment == picture));
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void Fists_reach_further_with_the_book_that_enlarges_all_skills(int slot)
    {
        Begin(1200);
        Fight.autoAttacking = false;
        // The first call must fail: it shows that the distance is out of reach without the book,
        // so the later success is the book's doing.
        Assert.False(Reaches());
        Hub.unlockBook(242);
        Hub.gainBook(Hub.bookDataRoot.getData(242)!);
        Assert.True(Reaches());

        bool Reaches()
        {
            var (foe, isHit) = (Hero.findNearestTarget()!, false);
            using var scope = new Scope();
            scope.Listen(Hero, it => it.hurtUnitEvent += hit => isHit |= hit.targetUnit == foe);
            for (var frame = 0; frame < 60; frame++)
            {
                // The foe is put back in every frame, so neither his walking nor a push can bring
                // him into reach during the 60 frames.
                foe.footCenter = Hero.footCenter + new Vector2(5.3f * Hero.scaleX, 0);
                // Fires only once, after the foe has been placed.
                if (frame == 0)
                    Fire(slot);
                Frames(1);
            }

            return isHit;
        }
    }

    [Fact]
    public void The_last_strike_of_a_combo_is_the_hardest()
    {
        Begin(2200);
        var rates = new Dictionary<int, double>();
        PlayUntil(() =>
        {
            // A later strike with the same index overwrites its rate, and the wait ends when four
            // different indexes have been seen.
            if (Hero.stateMachine.currentState is HeroAttack strike)
                rates[Hero.atkAniIndex] = strike.attackRate;
            return rates.Count == 4;
        });
        Assert.True(rates[4] > rates[1]);
        Assert.Equal((rates[1], rates[1]), (rates[2], rates[3]));
    }

    [Fact]
    public void The_bench_fights_the_same_fight_twice()
    {
        Begin(2200);
        var first = Measure(null, 2);
        Begin(2200);
        Assert.Equal(first, Measure(null, 2));
    }

    [Fact]
    public void Attacks_charge_a_skill_until_it_fires_and_then_it_counts_anew()
    {
        Begin(2200);
        EquipmentSkill? fired = null;
        // A trigger by others yields null and leaves the variable unset, so the first skill that
        // fired by its own charge is kept.
        Hero.eSkillTriggerOverAction += (skill, byOther) => fired ??= byOther ? null : skill;
        PlayUntil(() => fired != null);
        Assert.Equal(1, fired!.skillOrder);
        Assert.False(fired.skillIns.canTrigger);
    }
}
