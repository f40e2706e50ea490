/*
 * Runs two timers side by side: the stun, which lasts until hero.stunTime is used up, and the
 * immunity, counted here from the start of the stun. stunPrepare starts both, and enableUpdate
 * advances both. stunPrepare does not test ingoreStun itself, so that is left to its caller.
 */
namespace Game.Battle;

/// <summary>Shows stars over the stunned hero, and prevents another stun for a second afterwards.</summary>
public class HeroStunSkill : HeroBaseSkill
{
    private const float Respite = 1;

    private StunStars stars = null!;
    private float ignoreStunDelay;
    private float currentIngoreStunDelay;

    /// <summary>Whether the hero was stunned a moment ago and cannot be stunned again.</summary>
    public bool ingoreStun { get; private set; }

    public HeroStunSkillStatus status { get; private set; }

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        stars = new StunStars(hero);
        status = HeroStunSkillStatus.None;
        ingoreStun = false;
    }

    public void stunPrepare(float effectTime)
    {
        status = HeroStunSkillStatus.Anime;
        stars.Show();
        hero.beginStun();
        ingoreStun = true;
        currentIngoreStunDelay = 0;
        // Counted from the start of the stun: an effectTime of 2 keeps ingoreStun set for 3
        // seconds.
        ignoreStunDelay = effectTime + Respite;
    }

    public override void enableUpdate(float dt)
    {
        if (status == HeroStunSkillStatus.Anime)
        {
            hero.updateStun(dt);
            stars.Follow();
            // Follows the hero's own stunTime after updateStun, not the effectTime given at the
            // start.
            if (hero.stunTime <= 0)
                EndStun();
        }

        if (ingoreStun && (currentIngoreStunDelay += dt) >= ignoreStunDelay)
            ingoreStun = false;
    }

    public override void stop(bool dispose)
    {
        stars.Remove();
        base.stop(dispose);
    }

    private void EndStun()
    {
        // Leaving Anime keeps enableUpdate from updating the stun and ending it again in the next
        // frame.
        status = HeroStunSkillStatus.Over;
        stars.Remove();
        hero.endStun();
    }
}

public enum HeroStunSkillStatus
{
    None,
    Prepare,
    Anime,
    Over,
}
