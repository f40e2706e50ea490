/*
 * Plays each attack of a kind once undisturbed to measure its length, then twelve more times, for
 * three moments and four ways to interrupt it. Begin brings the foe to the right stage and starts
 * the attack; Break interrupts it and checks what state the foe is left in. ClearField kills the
 * rest and demands that shots and marks vanish too.
 */
using Role = Game.Battle.State;

namespace Game.Tests.Battle;

/// <summary>Interrupts every attack of every master in each way: early, halfway and late. See <see cref="Bouts"/>.</summary>
public sealed class MasterBoutInterruptionTests : BoutTest
{
    /// <summary>
    /// The limit in seconds for each wait, after which a foe counts as stuck.
    /// </summary>
    private const double Patience = 30;

    /// <summary>
    /// Shares of the measured length: an attack of 4 seconds is broken off after 0.6, 2 and 3.4
    /// seconds.
    /// </summary>
    private static readonly double[] Moments = [0.15, 0.5, 0.85];

    [Theory]
    [MemberData(nameof(Bouts.Chosen), MemberType = typeof(Bouts))]
    public void A_launch_a_stun_a_rage_and_death_leave_nothing_behind(int kind)
    {
        foreach (var (stage, key) in AttacksOf(FoeDataHandler.Instance.configRoot.getConfig(kind)!))
        {
            var name = $"{kind} {key}";
            var foe = Begin(Meet(kind), stage, key);
            var (began, attacks) = (Time.FrameCount, foe.ins.attackCount);
            // A rising attackCount tells that the attack is over; a foe who leaves the field ends
            // it as well.
            Assert.True(StepUntil(() => !foe.active || foe.ins.attackCount > attacks, Patience), $"{name} hangs");
            var length = (Time.FrameCount - began) * FrameTime;
            foreach (var moment in Moments)
            {
                foreach (var (way, interrupt) in new (string, Func<Foe, bool>)[] { ("launch", Launch), ("stun", Stun), ("rage", Rage), ("death", Kill) })
                {
                    // A living foe is used again, unless a rage has already set his next stage
                    // beyond the one under test.
                    foe = Begin(foe.active && foe.ins.nextStage <= stage ? foe : MeetAnew(kind, name), stage, key);
                    StepUntil(() => false, length * moment);
                    Break(foe, interrupt, $"{name}, {way} at {moment:P0}");
                }
            }

            ClearField(name);
        }
    }

    private static bool Stun(Foe foe) => foe.enterStunState(0.2f);

    /// <summary>
    /// Applies only to foes who transform at once and are still in the first stage. For others it
    /// returns false, and Break then leaves them out of its checks.
    /// </summary>
    private static bool Rage(Foe foe)
    {
        if (foe.foeConfig.convert is not { atOnce: true } || foe.ins.stage > 1)
            return false;

        foe.ins.updateNextStage(2);
        return foe.tryEnterTransformState();
    }

    private static bool Kill(Foe foe)
    {
        foe.hurt(-foe.healthIns.maxHealth);
        if (!foe.active)
            return true;

        // Even a foe who is out of reach or shielded can die, by a share of its master's death or by a wound.
        foe.healthIns.changeHealth(-foe.healthIns.currentHealth);
        return foe.enterDeathState(force: true);
    }

    /// <summary>
    /// Clears first, so that old copies, shots and marks do not reach into the next fight.
    /// </summary>
    private Foe MeetAnew(int kind, string name)
    {
        ClearField(name);
        return Meet(kind);
    }

    private Foe Begin(Foe foe, int stage, string key)
    {
        // Climbs one stage at a time: from 1 to 3 he passes through 2. A foe already there skips
        // the loop.
        for (var next = foe.ins.stage + 1; next <= stage; next++)
        {
            foe.ins.updateNextStage(next);
            foe.increaseStage();
        }

        // The attack is tried only in Move or Dull, so it does not cut short another state.
        Assert.True(
            StepUntil(() => Doing(foe) is Role.Move or Role.Dull && foe.enterAttackState(FoeAttackType.Normal, key), Patience),
            $"{foe.foeConfig.id} never gets ready for {key}: he is in {foe.currentState?.stateType}");
        Step();
        return foe;
    }

    /// <summary>Interrupts the attacks of the master and of his copies, if they can be interrupted.</summary>
    private void Break(Foe master, Func<Foe, bool> interrupt, string what)
    {
        // Attack and ground height are noted before the interruption, which replaces the current
        // state and may throw him up.
        var struck = Foes.Where(foe => foe == master || foe.currentState is FoeBaseAttack)
            .Select(foe => (Foe: foe, Attack: foe.currentState as FoeBaseAttack, Ground: foe.groundCenter.Y)).ToList();
        // The interruption happens inside this filter; those who refuse it are dropped and not
        // checked.
        struck.RemoveAll(each => !each.Foe.active || !interrupt(each.Foe));
        Step();
        foreach (var (foe, attack, ground) in struck.Where(each => each.Foe.enable && each.Attack != null))
        {
            Assert.True(foe.currentState != attack, $"{what}: the attack goes on");
            // Being unseen is accepted if the attack says so for the new state, or if he has
            // already gone on to a state other than these four.
            var hides = attack!.StaysHidden(foe.currentState) || Doing(foe) is not (Role.Stun or Role.HitFly or Role.Transform or Role.Death);
            Assert.True(hides || foe is { isHidden: false, visible: true, opacity: > 0 }, $"{what}: he can't be seen");
            // A launched foe is in the air, so he must get up before the ground check below; the
            // others must be back at normal speed at once.
            if (Doing(foe) == Role.HitFly)
                Assert.True(StepUntil(() => !foe.active || Doing(foe) != Role.HitFly, Patience), $"{what}: he never gets up");
            else
                Assert.True(foe.timeScaleRate == 1, $"{what}: he goes on at {foe.timeScaleRate} times his speed");
            // A new attack or his leaving may lift him again, so these states are exempt.
            if (Doing(foe) is not (Role.Attack or Role.Leave) && foe.enable)
                Assert.True(foe.xyType == UnitXYType.Ground && foe.footCenter.Y < ground + 1, $"{what}: he hangs in the air");
        }
    }

    /// <summary>A stage ends when its foes are gone; their shots and marks must be gone too.</summary>
    private void ClearField(string what)
    {
        // The killing is repeated each frame, so foes who appear meanwhile fall too.
        var clear = StepUntil(() =>
        {
            Foes.FindAll(foe => foe.active).ForEach(foe => Kill(foe));
            return !Units.activeUnits(UnitGroup.Foe).Any() && !Units.checkActiveEnemyBullet && Fight.warningAreaObjs.Count == 0;
        }, Patience);
        var left = Units.activeUnits(UnitGroup.Foe).Concat(Units.activeUnits(UnitGroup.FoeBullet)).Select(unit => unit.GetType().Name);
        Assert.True(clear, $"{what}: {Fight.warningAreaObjs.Count} marks and [{string.Join(", ", left)}] stay on the field");
    }
}
