/*
 * Performs one sequence: hold, wait for the scribe's call, vanish, reappear at his feet, heal him
 * and leave.
 */
namespace Game.Battle;

/// <summary>A copy stands still until the scribe calls it back. Then it returns to him, and heals him.</summary>
public sealed class Foe7Attack3 : FoeAttack
{
    public new Foe7Attack3Config config => (Foe7Attack3Config)base.config;

    public override bool IsHarmful => false;

    protected override bool KeepsFacing => false;

    public override bool StaysHidden(State? next) => !enemy.visible;

    public override void prepare() => Perform(Return());

    private IEnumerable<AttackStep> Return()
    {
        enemy.playHoldAnime();
        // The wait has no practical time limit, and it also ends when the scribe is gone or
        // inactive; the copy then leaves without healing.
        yield return AttackStep.Until(
            () => enemy.mainFoe is not { active: true, summonBackStatus: FoeSummonBackStatus.None }, float.MaxValue);
        if (enemy.mainFoe is { active: true } scribe)
        {
            var seconds = Blink.Vanish(anime: "disappear");
            enemy.visible = false;
            yield return seconds;
            enemy.footCenter = scribe.footCenter;
            yield return Blink.Smoke();
            // He may have become inactive during the smoke.
            if (scribe.active)
                scribe.cure(scribe.healthIns.maxHealth * config.rate);
        }

        enemy.enterLeaveState();
    }
}
