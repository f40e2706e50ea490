/*
 * Winds up the lunge only after the blink, and marks its ground with the same LungeTime as
 * Foe95Attack3.
 */
namespace Game.Battle;

/// <summary>The washerman vanishes, appears beside the hero, and only then winds up his lunge.</summary>
public sealed class Foe95Attack4 : FoeBlinkAttack
{
    public override void runBlinkPrepareAction() => Clock.Start(Blink.Vanish(config.disappearTime));

    public override void runPrepareAction()
    {
        BeginFirmWindUp();
        if (HasPrepareAnime)
        {
            WindUp(PrepareTime, config.waitingTime);
            triggerCounterPrepare();
        }
        else
        {
            // With no animation to wind up, the attack goes straight on to Stay.
            status = FoeAttackStatus.Stay;
        }

        // The mark covers the lunge too: range 2 and speed 10 give 2 + 10 * 0.2 = 4 units.
        if (config.warningTime > 0)
            WarnAhead(Capped(config.warningTime), config.range + config.speed * Battle.Foe95Attack3.LungeTime);
        Blink.Show();
        Battle.Foe95Attack2.LeaveAfterimage(enemy);
    }
}
