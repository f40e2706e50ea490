namespace Game.Battle;

/// <summary>Fires a burst: one shot in the next frame, then one after each "interval".</summary>
public abstract class BookSkillByMore : BookSkill
{
    private float currentInterval;

    public BookSkillByMoreStatus skillStatus { get; private set; }

    /// <summary>The number of shots in this burst; <see cref="currentTriggerCount"/> of them are already fired.</summary>
    public int count { get; private set; }

    public int currentTriggerCount { get; private set; }

    public override void update(float dt)
    {
        base.update(dt);
        if (skillStatus != BookSkillByMoreStatus.Effect || (currentInterval += dt) < BookConfig.interval)
            return;

        triggerEffect();
        currentInterval = 0;
        if (++currentTriggerCount >= count)
            triggerEffectStop();
    }

    public override void stop(bool dispose)
    {
        textObject.removeText(tag);
        base.stop(dispose);
    }

    public virtual void triggerEffectStart()
    {
        TapticEngine.Haptic(HapticTypes.LightImpact);
        (currentTriggerCount, currentInterval) = (0, BookConfig.interval);
    }

    /// <summary>Fires one shot.</summary>
    public virtual void triggerEffect() { }

    public virtual void triggerEffectStop() => skillStatus = BookSkillByMoreStatus.Over;

    /// <summary>Starts a burst. If one is already running, only its number of shots changes.</summary>
    protected void StartBurst(int shots)
    {
        if (shots <= 0)
            return;

        count = shots;
        if (skillStatus == BookSkillByMoreStatus.Effect)
            return;

        skillStatus = BookSkillByMoreStatus.Effect;
        triggerEffectStart();
    }
}

public enum BookSkillByMoreStatus
{
    None = 0,
    Effect = 2,
    Over = 4,
}
