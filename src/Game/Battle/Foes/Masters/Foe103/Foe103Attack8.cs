/*
 * Runs the whole attack as one sequence, Stamp, which sets status to Over at its end. The foe
 * vanishes, reappears at a distance from the hero and gathers, then repeats a round of strike,
 * seal and pause. With disappear set, each round begins with another blink. _currentCount counts
 * the rounds and also picks the seal.
 */
namespace Game.Battle;

/// <summary>The hermit withdraws to one side of the hero and lets his great seal come down from above, again and again.</summary>
public sealed class Foe103Attack8 : FoeBombAttack
{
    private const float GatherTime = 0.5f;
    private const float SealHeight = 7;

    public new Foe103Attack8Config config => (Foe103Attack8Config)base.config;

    public override void prepare() => Perform(Stamp());

    private IEnumerable<AttackStep> Stamp()
    {
        enemy.disableHitFlyByState = true;
        yield return Blink.Vanish();
        // Reappear moves the foe at once and only returns the time to wait, so the effect below is
        // put at the new place.
        var appearing = Reappear();
        enemy.parentNode.PutFigure("eft_ammo_15", enemy.footCenter, SortingLayer.UnitEffect)
            ?.runRemoveActionByAnimationAsINode("atkpre1");
        yield return appearing;
        enemy.playHoldAnime();
        yield return GatherTime;
        do
        {
            var untilSeal = config.disappearTime;
            if (config.disappear)
            {
                var vanishing = Blink.Vanish();
                yield return vanishing;
                appearing = Reappear();
                yield return appearing;
                // The blink counts towards the time until the seal: with a disappearTime of 2,
                // vanishing for 0.4 and appearing for 0.6 leave 1 second.
                untilSeal -= vanishing + appearing;
            }

            enemy.resetDirection();
            enemy.playAttackAnime(config);
            yield return untilSeal;
            createBullet();
            yield return config.atkTime;
        }
        while (++_currentCount < _atkCount);

        status = FoeAttackStatus.Over;
    }

    private float Reappear()
    {
        Blink.MoveTo(AwayFromHero(config.range));
        Blink.Show();
        return enemy.playAppearAnime();
    }

    private void createBullet()
    {
        // The seal falls one unit left or right of the foe's own body; only its height is taken
        // from the target.
        var x = enemy.bodyCenter.X + (FloatConvert.toCCRandomMINUS11(1) > 0 ? 1 : -1);
        var place = new Vector2(x, Shots.TargetFoot.Y + SealHeight);
        Shots.Put(config.bulletConfig.Cycled(_currentCount)!, place, data => data.targetUnit = attackTarget);
    }
}
