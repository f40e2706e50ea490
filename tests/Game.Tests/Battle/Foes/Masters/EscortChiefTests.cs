/*
 * Drives a foe through single attacks and checks where he ends up, with which shot a broken-off
 * attack resumes, and what remains once he is removed. Begin starts an attack, and Burst tells the
 * config id of the first active Foe26Bullet.
 */
namespace Game.Tests.Battle;

/// <summary>The escort chief's movement during his attacks, and the values that they keep.</summary>
public sealed class EscortChiefTests : BoutTest
{
    [Fact]
    public void His_somersault_ends_behind_the_hero()
    {
        var foe = Begin(Meet(2650), "attack");
        Assert.True(StepUntil(() => foe.currentState is FoeAttack { status: FoeAttackStatus.Prepare }, 2));

        Assert.True(foe.footCenter.X < Hero.footCenter.X && foe.isFaceRight);
    }

    [Fact]
    public void Bursts_that_were_broken_off_go_on_where_they_stopped()
    {
        var foe = Begin(Meet(2650), "attack2");
        Assert.True(StepUntil(() => Burst() == 5002602, 3));
        Assert.True(foe.enterStunState(0.2f));
        // The old shot has to be gone first, or the last check would find it instead of the new
        // one.
        Assert.True(StepUntil(() => Burst() == null && Doing(foe) != Game.Battle.State.Stun, 2));

        Begin(foe, "attack2");

        Assert.Equal(5002602, Burst());
    }

    [Fact]
    public void Wind_blades_come_singly_and_in_pairs()
    {
        var config = new Foe26Attack9Config();
        config.initialize(JsonParse.DeserializeObject("""{"angle":[-20,0,20]}"""));

        // Three single angles come first, then the three pairs; all three together are not a set.
        Assert.Equal([[-20], [0], [20], [-20, 0], [-20, 20], [0, 20]], config.AngleSets());
    }

    [Fact]
    public void A_wind_blade_that_outlasts_him_takes_its_mark_along()
    {
        var foe = Begin(Meet(2660), "attack9");
        // He may be removed only once a blade is out, or nothing would outlast him.
        Assert.True(StepUntil(() => Units.activeUnits(UnitGroup.FoeBullet).Any(), 2));

        foe.deleteDirty();

        Assert.True(StepUntil(() => Fight.warningAreaObjs.Count == 0 && !Units.checkActiveEnemyBullet, 3));
    }

    private static int? Burst() => Units.activeUnits(UnitGroup.FoeBullet).OfType<Foe26Bullet>().FirstOrDefault()?.bulletConfig.id;

    private Foe Begin(Foe foe, string attack)
    {
        // The condition itself tries to start the attack, again each frame until he accepts it.
        Assert.True(StepUntil(() => foe.enterAttackState(FoeAttackType.Normal, attack), 3));
        Step();
        return foe;
    }
}
