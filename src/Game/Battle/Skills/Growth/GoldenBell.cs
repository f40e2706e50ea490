namespace Game.Battle;

/// <summary>A bell that fades in over the hero and out again. While it is there, he is invincible.</summary>
/// <param name="skill">The skill that provides the figure and calls <see cref="Update"/>.</param>
public sealed class GoldenBell(GrowthSkill skill)
{
    private const float FadeTime = 1 / 3f;

    private readonly PhaseClock clock = new();

    public bool Stands => skill.invincible;

    /// <summary>Seconds since the bell disappeared.</summary>
    public float Rested => Stands ? 0 : clock.Elapsed;

    /// <param name="seconds">Duration including both fades, without the hero's own bonus.</param>
    public void Lower(float seconds)
    {
        (clock.Elapsed, clock.Length) = (0, Math.Max(2 * FadeTime, seconds + skill.heroData.invinciblePowerupTime));
        skill.AddSa("eft_skill_45");
        skill.visible = skill.invincible = true;
        Fade();
        GameSoundManager.playSFX(CommonDefine.JinzhongzhaochuxianSFX);
    }

    public void Lift()
    {
        skill.visible = skill.invincible = false;
        clock.Elapsed = 0;
    }

    public void Update(float dt)
    {
        if (clock.Passed(dt) && Stands)
            Lift();
        else if (Stands)
            Fade();
    }

    private void Fade()
    {
        skill.sa?.xy = skill.hero.getXYBySkinOffset();
        skill.sa?.alpha = Math.Clamp(Math.Min(clock.Elapsed, clock.Length - clock.Elapsed) / FadeTime, 0, 1);
    }
}
