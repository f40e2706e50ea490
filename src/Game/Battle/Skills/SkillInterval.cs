namespace Game.Battle;

/// <summary>A skill that lasts for a time.</summary>
public class SkillInterval : Skill
{
    /// <summary>In seconds, as <see cref="elapsed"/>.</summary>
    public float duration { get; set; }

    public float elapsed { get; set; }

    public override bool isDone() => duration <= elapsed;

    public override void update(float dt) => elapsed += dt;

    public virtual void resetElapsed() => elapsed = 0;

    /// <summary>Begins its time anew, as if it had been made from these parameters.</summary>
    public virtual void resetElapsed(Dictionary<string, object?>? parameters)
    {
        elapsed = 0;
        recycleConfig();
        ReadConfig(parameters);
    }
}
