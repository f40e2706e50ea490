namespace Game.Battle;

/// <summary>A skill that runs on the hero because of something he wears. It gets that item in its parameters.</summary>
public abstract class WornSkill : HeroBaseSkill
{
    public override void initialize(Dictionary<string, object?>? parameters)
    {
        base.initialize(parameters);
        reloadParam(parameters);
    }

    public override void resetElapsed(Dictionary<string, object?>? parameters)
    {
        base.resetElapsed(parameters);
        reloadParam(parameters);
    }

    public abstract void reloadParam(Dictionary<string, object?>? parameters);

    /// <summary>
    /// Reads a parameter. Null if it is missing or of another type, which never happens: the hero passes what a skill needs.
    /// </summary>
    protected static T Given<T>(Dictionary<string, object?>? parameters, string key) where T : class =>
        (parameters?.GetValueOrDefault(key) as T)!;
}
