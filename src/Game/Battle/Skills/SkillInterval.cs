namespace Game.Battle;

/// <summary>A skill with a duration.</summary>
public class SkillInterval : Skill
{
    /// <summary>Duration in seconds.</summary>
    public float duration { get; set; }

    public float elapsed { get; set; }

    public override bool isDone() => duration <= elapsed;

    public override void update(float dt) => elapsed += dt;

    public virtual void resetElapsed() => elapsed = 0;

    /// <summary>Restarts the time, as if the skill had been created with these parameters.</summary>
    public virtual void resetElapsed(Dictionary<string, object?>? parameters) => (elapsed, currentConfig) = (0, parameters);
}
