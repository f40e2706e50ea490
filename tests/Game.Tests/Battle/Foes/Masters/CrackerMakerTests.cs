/*
 * Checks where a foe's shells are aimed by reading the target points of active shells instead of
 * waiting for them to land. One test moves the hero just before the shot, the other strikes the
 * foe in his pause.
 */
namespace Game.Tests.Battle;

public sealed class CrackerMakerTests : BoutTest
{
    private static IEnumerable<Foe99Bullet> Shells => Units.activeUnits(UnitGroup.FoeBullet).OfType<Foe99Bullet>();

    [Fact]
    public void The_shell_flies_to_the_mark_that_a_fast_hero_has_left_behind()
    {
        var foe = Meet(9900);
        Assert.True(StepUntil(() => foe.currentState is Foe99Attack { status: FoeAttackStatus.Stay }, 20));
        var stood = Hero.footCenter;
        // The target must end up 0.05 to 1.5 from the old place towards the new one, so the mark
        // follows, but lags behind a leap of 5.
        Hero.footCenter -= new Vector2(5, 0);
        Assert.True(StepUntil(() => Shells.Any(), 1));
        Assert.InRange(stood.X - Shells.Single().instanceData.locus!.targetVec.X, 0.05f, 1.5f);
    }

    [Fact]
    public void Hit_three_times_in_his_pause_he_mines_his_retreat()
    {
        var foe = Meet(9900);
        Assert.True(StepUntil(() => foe.currentState is Foe99Dull1 { baseStatus: FoeDullStatus.Stay }, 20));
        // Shells is queried anew at each use; this list keeps the earlier shells, so that Except
        // leaves those that the blows caused.
        var (shot, stood) = (Shells.ToList(), foe.footCenter.X);
        for (var blow = 0; blow < 3; blow++)
            new UnitHurtParameters { sourceUnit = Hero, targetUnit = foe, change = -1 }.hurt();

        Assert.True(StepUntil(() => Shells.Except(shot).Count() == 2, 1));
        Assert.Equal(stood + 2.5f, Shells.Except(shot).Max(shell => shell.instanceData.locus!.targetVec.X), 1.1f);
    }
}
