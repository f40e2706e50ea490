namespace Game.Battle;

/// <summary>Exists for one play of its animation, and is harmless until it is armed.</summary>
public abstract class OneAnimationBullet : HeroSkillBullet
{
    protected virtual string? Anime => "skill1";

    protected override DamageType DamageType => DamageType.MultipleOnce;

    /// <summary>Called once, before the animation begins.</summary>
    protected virtual void Place() { }

    /// <summary>Called after <see cref="Place"/> and in every frame.</summary>
    protected virtual void Follow() { }

    protected virtual void OnPlayed() => deleteDirty();

    protected override void popExtraParts()
    {
        base.popExtraParts();
        Disarm();
        Place();
        Follow();
        Play(Anime);
    }

    protected override void enableUpdate(float dt)
    {
        base.enableUpdate(dt);
        Follow();
        if (Clock.Passed(dt))
            OnPlayed();
    }
}
