/*
 * Replaces the wind-up with a ceremony given a single time, and heals at the strike event.
 */
namespace Game.Battle;

/// <summary>The sweeper drinks tea. Each sip heals him.</summary>
public sealed class Foe66Attack3 : Foe66Attack
{
    public new Foe66Attack3Config config => (Foe66Attack3Config)base.config;

    public override bool IsHarmful => false;

    public override void runPrepareAction() => Perform(Ceremony("atk4", [config.atkTime]));

    /// <summary>
    /// A rate of 0.1 heals 50 of 500.
    /// </summary>
    public override void eventAtkTrigger() => enemy.cure(enemy.healthIns.maxHealth * config.healthRate);
}
