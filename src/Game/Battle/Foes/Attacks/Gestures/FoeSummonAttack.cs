/*
 * Summons as soon as the stay action runs, before the animation starts, whose call supplies the
 * returned time.
 */
namespace Game.Battle;

/// <summary>The foe summons others.</summary>
public class FoeSummonAttack : FoeBaseGestureAttack
{
    public override bool IsHarmful => false;

    public virtual void triggerSummon() => Summon(config.summon);

    protected override float runStayAction()
    {
        triggerSummon();
        return enemy.playAttackAnime(config);
    }
}
