/*
 * Runs the sword rain that its subclasses share, while they move the foe in their own Update. The
 * animation loops, so the attack's length comes from Rain, which sets the status to Over after the
 * last sword.
 */
namespace Game.Battle;

/// <summary>The washerman keeps moving while his swords come down on the hero, one after the other.</summary>
public abstract class Foe95BaseRainAttack : FoeAttack
{
    private const int SwordLooks = 6;

    public new Foe95Attack1Config config => (Foe95Attack1Config)base.config;

    public override void prepare()
    {
        enemy.disableHitFlyByState = true;
        enemy.playAnime(config.atkName ?? "", true);
        Perform(Rain());
    }

    private IEnumerable<AttackStep> Rain()
    {
        yield return config.prepareTime;
        yield return AttackStep.Series(config.bulletCount, config.interval, DropSword);
        atkMoveStop();
        status = FoeAttackStatus.Over;
    }

    /// <summary>
    /// The looks repeat after six swords: index 5 gives ammo6, index 6 gives ammo1 again.
    /// </summary>
    private void DropSword(int index) => Shots.Put(
        config.bulletConfig!, Shots.TargetFoot + new Vector2(0, Foe95Bullet1.FlyHeight),
        sword => (sword.targetUnit, sword.ani) = (attackTarget, $"ammo{index % SwordLooks + 1}"));
}
