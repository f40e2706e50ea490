namespace Game.Battle;

/// <summary>Some foes end themselves when they have attacked for long enough, all attacks together.</summary>
public sealed class FoeSuicideObject(FoeAttackSuicideConfig config, Action suicideAction)
{
    /// <summary>Seconds of attacks so far.</summary>
    public float currentDelay { get; private set; }

    public bool isSuicide { get; private set; }

    /// <param name="delay">Seconds of the attacks before.</param>
    public void start(float delay)
    {
        isSuicide = false;
        currentDelay = delay;
    }

    public void update(float dt)
    {
        if (isSuicide)
            return;

        currentDelay += dt;
        if (currentDelay < config.duration)
            return;

        isSuicide = true;
        suicideAction();
    }
}
