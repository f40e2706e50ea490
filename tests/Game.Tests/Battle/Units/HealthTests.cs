/*
 * Checks a unit's health, dodging and critical attacks without a battlefield around it. The
 * constructor starts one HealthUnitIns with 100 health and 10 attack, and xUnit builds the class
 * anew for each case, so no test sees another's damage or books. The dodge test feeds prepared
 * random numbers through Draws, while the critical attack test counts attacks on data objects of
 * its own.
 */
using Game.Tests.Core;

namespace Game.Tests.Battle;

public sealed class HealthTests
{
    private readonly HealthUnitIns health = new();

    public HealthTests() => health.start(new UnitInsParameters { maxHealth = 100, attack = 10 });

    [Fact]
    public void Health_stays_between_nothing_and_the_maximum()
    {
        var deaths = 0;
        var overflow = 0.0;
        health.unitDeadEvent += () => deaths++;
        health.cureSuccAction = (_, tooMuch) => overflow = tooMuch;

        // 100 - 10 = 90, and a cure of 50 would lead to 140: health stops at 100 and the callback
        // is told the 40 that were too much.
        health.changeCurrentHealth(-10);
        health.changeHealthByCure(50);
        Assert.Equal((100, 40), (health.currentHealth, overflow));
        // A value below zero is held at 0, which also marks the unit dead and raises the death
        // event once. Reviving later fills it to the new maximum of 200 without a second death.
        health.setCurrentHealth(-5);
        Assert.Equal((0, true, 1), (health.currentHealth, health.dead, deaths));
        health.changeMaxHealth(200);
        Assert.Equal((0, 200), (health.currentHealth, health.maxHealth)); // the dead gain nothing
        health.revive();
        Assert.Equal((200, 1), (health.currentHealth, deaths));
    }

    [Fact]
    public void Who_is_alive_gains_what_his_maximum_gains()
    {
        var bar = health.healthObj;
        // Leaves 20 of 100. Raising the base to 120 gives the 20 more to the current health as
        // well, hence 40.
        bar.change(-80);
        bar.changeBaseValue(120);
        Assert.Equal((40, 120), (bar.curr, bar.max));
        // Lowering the maximum takes nothing while the current health still fits: it stays 40, and
        // the ring's 50 lifts it to 90 of 150. The curse then halves the maximum to 75, which cuts
        // the 90 down to 75.
        bar.changeBaseValue(100);
        bar.changeMaxByBaseValue("ring", 50);
        Assert.Equal((90, 150), (bar.curr, bar.max));
        bar.changeMaxByIndependentRate("curse", 0.5);
        Assert.Equal((75, 75, 100), (bar.curr, bar.max, bar.progress));
    }

    [Theory]
    [InlineData(-1, 50)]
    [InlineData(30, 30)]
    [InlineData(0, 0)]
    public void A_copy_at_half_strength_begins_whole_unless_told_otherwise(double given, double begins)
    {
        // The rate halves maximum and attack, but not a given current health: 30 stays 30. -1
        // stands for not given and begins at the full 50, whereas 0 is a real value.
        var copy = new HealthUnitIns { propertyRate = 0.5 };
        copy.start(new UnitInsParameters { maxHealth = 100, currHealth = given, attack = 10 });
        Assert.Equal((begins, 50, 5), (copy.currentHealth, copy.maxHealth, copy.attack));
    }

    /// <summary>The unit's own chance is 0.3, those of two books 0.5: draws in percent.</summary>
    [Theory]
    [InlineData(0, 60, 0, null)] // only the best chance counts, and of equal ones the first
    [InlineData(99, 40, 99, "book")]
    public void The_best_chance_to_dodge_decides(int own, int firstBook, int secondBook, string? dodged)
    {
        var books = new[] { Book(1), Book(2) };
        health.addDodgeByUnit(0.9f);
        // Replaces the 0.9 instead of joining it; otherwise a draw of 0 would let the unit dodge
        // by itself in the first case. The count of 2 at the end is this entry and the second
        // book's.
        health.addDodgeByUnit(0.3f);
        foreach (var book in books)
            health.addDodgeByBook(book, 0.5f);

        // Draws are whole numbers out of 2^31, so 40 percent becomes 0.4 * 2^31. The long 1L keeps
        // the shift positive, and a percent must stay below 100 to fit into an int.
        using (var draws = new Draws([.. new[] { own, firstBook, secondBook }.Select(percent => (int)(percent / 100.0 * (1L << 31)))]))
        {
            Assert.Equal(dodged, health.triggerDodging()?.type);
            Assert.Equal(0, draws.Left);
        }

        health.removeDodgeByBook(books[0]);
        Assert.Equal(2, health.dodgeDatas.Count);
    }

    [Fact]
    public void Critical_attacks_come_from_what_is_saved_up_or_every_so_often()
    {
        // Two critical attacks are saved up, so the third falls back to the normal rate of 1.
        var saved = new CriticalAttackData { criticalType = CriticalType.Count, criticalCount = 2, attackRate = 1, maxAttackRate = 3, minAttackRate = 3 };
        Assert.Equal([3, 3, 1], Rates(saved));

        // With a probability of 1 the third attack is certain to be critical, and the two before
        // it are not.
        var drawn = new CriticalAttackData { criticalType = CriticalType.Probability, triggerCount = 3, probability = 1, attackRate = 1, maxAttackRate = 2, minAttackRate = 2 };
        Assert.Equal([1, 1, 2], Rates(drawn));

        // A rate switched on by updateAttack is not used up by attacking.
        var state = new CriticalAttackData { criticalType = CriticalType.Attack, attackRate = 1 };
        state.updateAttack(true, 4);
        Assert.Equal([4, 4, 4], Rates(state));

        // Counts the attack before reading its rate, as the rate belongs to the attack just
        // counted. ToList runs the three attacks once, here, and not again whenever the result is
        // enumerated.
        static IEnumerable<float> Rates(CriticalAttackData attacks) => Enumerable.Range(0, 3).Select(_ =>
        {
            attacks.addAttackCount();
            return attacks.currentAttackRate;
        }).ToList();
    }

    private static BookIns Book(int id)
    {
        var config = new BookConfig();
        config.initializeId(id);
        config.upgrade.initialize(null);
        var book = new BookData();
        book.reloadByConfig(config);
        return new BookIns { data = book };
    }
}
