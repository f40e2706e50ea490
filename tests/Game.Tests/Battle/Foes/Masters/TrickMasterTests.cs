/*
 * Plays out fights in which the hero's interference or the foe's own copies and shots change what
 * happens. Most tests let the foe choose its attacks and wait with StepUntil for the state they
 * need, then hit, stun, launch or otherwise disturb it and check the outcome. Several keep the
 * state object they waited for, because its status or progress must be read after the foe may have
 * moved on. Conditions passed to StepUntil often also gather what they see, since shots and dashes
 * may be gone when the wait ends.
 */
namespace Game.Tests.Battle;

/// <summary>Masters whose fight has a trick to it.</summary>
public sealed class TrickMasterTests : BoutTest
{
    [Theory]
    [InlineData(0, 0.56)]
    [InlineData(1, 0.53)]
    public void Each_living_copy_heals_the_scribe_and_a_killed_one_does_not(int killed, double share)
    {
        var scribe = Meet(750);
        Assert.True(
            StepUntil(() => scribe.avatarFoes.Count == 2 && scribe.avatarFoes.Array.All(copy => copy.currentState is Foe7Attack3), 20));
        // Health is set once both copies are out, so the share at the end shows what came after:
        // 0.5 and 0.03 for each living copy, which makes 0.56 with two and 0.53 with one.
        scribe.healthIns.setCurrentHealth(scribe.healthIns.maxHealth / 2);
        // The list is copied first, so that a death which changes the array can't disturb the
        // loop.
        foreach (var copy in scribe.avatarFoes.Array.Take(killed).ToList())
            copy.hurt(-copy.healthIns.maxHealth);

        Assert.True(StepUntil(() => scribe.currentState is Foe7Attack4, 30));
        Assert.True(StepUntil(() => scribe.currentState is not Foe7Attack4, 5));
        Assert.Equal(share, scribe.healthIns.currentHealth / scribe.healthIns.maxHealth, 3);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_drinker_throws_bowls_and_gets_drunk_unless_blows_spill_his_drink(bool disturbed)
    {
        var drinker = Meet(7050);
        Assert.True(StepUntil(() => drinker.currentState is Foe70Attack2, 20));
        var (drink, threw) = ((Foe70Attack2)drinker.currentState!, false);
        Assert.True(StepUntil(() =>
        {
            // The blows take a single point each, so what spoils the drink is being hit, not the
            // lost health.
            if (disturbed && Time.FrameCount % 30 == 0)
                new UnitHurtParameters { sourceUnit = Hero, targetUnit = drinker, change = -1 }.hurt();
            // Sticky, because the bowls may have vanished by the time the wait ends.
            threw |= Units.activeUnits(UnitGroup.FoeBullet).OfType<Foe70Bullet>().Any();
            return drink.status == FoeAttackStatus.Prepare;
        }, 5));
        Assert.Equal((true, !disturbed), (threw, drink.IsDrunk));
    }

    [Fact]
    public void The_drinker_goes_on_with_his_flask_after_an_interruption()
    {
        var drinker = Meet(7050);
        Assert.True(StepUntil(() => drinker.currentState is Foe70Attack2, 20));
        var drink = (Foe70Attack2)drinker.currentState!;
        // Never true, so this simply lets two seconds of drinking pass.
        StepUntil(() => false, 2);
        Assert.True(!drink.IsDrunk && drinker.enterStunState(0.2f));
        Assert.True(StepUntil(() => drinker.currentState != drink, 1));
        Assert.True(StepUntil(
            () => Doing(drinker) is Game.Battle.State.Move or Game.Battle.State.Dull && drinker.enterAttackState(FoeAttackType.Normal, "attack2"),
            10));
        // Two seconds were not enough before, so 1.5 suffice only if the earlier progress was
        // kept. The old state object is read, so the foe must enter that same object again.
        Assert.True(StepUntil(() => drink.IsDrunk, 1.5));
    }

    [Fact]
    public void The_drinker_looks_for_another_target_when_his_own_dies()
    {
        var drinker = Meet(7060);
        Assert.True(StepUntil(() => drinker.currentState is Foe70Move { canBeFind: false }, 20));
        var lurch = (Foe70Move)drinker.currentState!;
        // Called by hand in place of a real death; the foe must then leave this state within three
        // seconds.
        lurch.onUnitChanged();
        Assert.True(StepUntil(() => drinker.currentState != lurch, 3));
    }

    [Fact]
    public void The_sweepers_rows_are_mirrored_with_his_side()
    {
        var sweeper = Meet(6651);
        Bullet? heap = null;
        // The condition stores the first heap as it finds it, so its direction is read in the
        // frame where it appears.
        Assert.True(StepUntil(() => (heap = Units.activeUnits(UnitGroup.FoeBullet).OfType<Foe66Bullet2>().FirstOrDefault()) != null, 30));
        Assert.Equal((true, true), (sweeper.footCenter.X > Hero.footCenter.X, heap!.scaleX < 0));
    }

    [Fact]
    public void A_thief_who_gets_up_dashes_before_the_feints_that_he_still_owes()
    {
        var thief = Meet(7850);
        // One entry per launch, the number of dashes after getting up. The loop stops at the first
        // series of three, or after twelve tries, as the length varies between two and three.
        List<int> series = [];
        while (!series.Contains(3) && series.Count < 12)
        {
            Assert.True(StepUntil(
                () => thief.currentState is Foe78Attack { canAtkNow: false, status: FoeAttackStatus.None or FoeAttackStatus.Prepare } && Launch(thief),
                60));
            // He is in the same kind of state as before the launch; canAtkNow tells the attack
            // after getting up from the one that was broken off.
            Assert.True(StepUntil(() => thief.currentState is Foe78Attack { canAtkNow: true }, 5));
            var (dashes, before) = (0, FoeAttackStatus.None);
            Assert.True(StepUntil(() =>
            {
                var now = (thief.currentState as Foe78Attack)?.status;
                // Counts entries into Stay, not frames in it: Prepare, Stay, Stay, Prepare, Stay
                // makes two dashes.
                if (now == FoeAttackStatus.Stay && before != now)
                    dashes++;
                before = now ?? FoeAttackStatus.None;
                return now == null;
            }, 30));
            series.Add(dashes);
        }

        Assert.Contains(3, series);
        Assert.All(series, static dashes => Assert.InRange(dashes, 2, 3));
    }

    [Fact]
    public void The_jugglers_plates_hurt_as_their_row_says()
    {
        var juggler = Meet(3450);
        Bullet? plate = null;
        Assert.True(StepUntil(() => (plate = Units.activeUnits(UnitGroup.FoeBullet).OfType<Bullet>().FirstOrDefault()) != null, 20));
        // The ratio to her own attack is checked, so the test doesn't depend on how strong she is.
        Assert.Equal(0.4, plate!.attack / juggler.ins.attack, 3);
    }

    [Fact]
    public void The_juggler_throws_no_new_plates_when_she_catches_hers()
    {
        var juggler = Meet(3451);
        HashSet<Bullet> plates = [];
        Assert.True(StepUntil(() => juggler.currentState is Foe34Attack4, 20));
        Assert.True(StepUntil(() =>
        {
            // A set gathered over the whole attack counts a plate once however long it flies; a
            // newly thrown one would make the total exceed two.
            plates.UnionWith(Units.activeUnits(UnitGroup.FoeBullet).OfType<Foe34CircleBullet>());
            return juggler.currentState is not Foe34Attack4;
        }, 30));
        Assert.Equal(2, plates.Count);
    }

    [Fact]
    public void A_plate_that_comes_back_ends_the_jugglers_volleys_at_once()
    {
        var juggler = Meet(3451);
        Assert.True(StepUntil(() => juggler.currentState is Foe34Attack5, 30));
        var throws = (Foe34Attack5)juggler.currentState!;
        Assert.True(StepUntil(() => Plates().Count == 3, 5));
        // Removing one plate stands for its return; the volleys must stop within 0.1 seconds.
        Plates()[0].deleteDirty();
        Assert.True(StepUntil(() => throws.status != FoeAttackStatus.Stay, 0.1));
        // Here the wait has to run out: for 1.5 seconds the two remaining plates may not become
        // three.
        Assert.False(StepUntil(() => Plates().Count > 2, 1.5));

        static List<Foe34ReboundBullet> Plates() => [.. Units.activeUnits(UnitGroup.FoeBullet).OfType<Foe34ReboundBullet>()];
    }

    [Fact]
    public void The_thiefs_copies_dash_in_turn_and_become_one_again()
    {
        var thief = Meet(7851);
        List<int> turns = [];
        Assert.True(StepUntil(() =>
        {
            // Except leaves out foes already noted, so a long dash counts once. ToList finishes
            // the query before AddRange changes the list that it reads.
            turns.AddRange(Foes.Where(foe => foe.currentState is Foe78Attack2 { status: FoeAttackStatus.Stay })
                .Select(foe => foe.ins.foeIndex).Except(turns).ToList());
            return turns.Count == 3;
        }, 30), string.Join(", ", Foes.Select(foe => $"{foe.foeConfig.id} {foe.currentState?.stateType}")));
        // The order of the entries is the order of the first dashes, so this checks the sequence
        // as well as the number.
        Assert.Equal([0, 1, 2], turns);
        Assert.True(StepUntil(() => thief is { currentState: Foe78Attack, visible: true } && Foes.Count == 1, 10));
    }

    [Fact]
    public void Each_child_of_the_mud_lady_has_a_place_of_its_own()
    {
        var lady = Meet(9052);
        Assert.True(StepUntil(() => lady.avatarFoes.Count == 2, 20));
        var children = lady.avatarFoes.Array;
        // Sorted, because either child may come first in the array; what matters is that they
        // don't share an index.
        Assert.Equal([0, 1], children.Select(static child => child.ins.atkIndex).Order());
        Assert.True(MathF.Abs(children[0].avatarOffset.Y - children[1].avatarOffset.Y) > 2);
    }
}
