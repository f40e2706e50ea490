namespace Game.Battle;

/// <summary>Runs on the hero because of something that he wears, which it finds in its parameters.</summary>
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

    /// <summary>Null when it is missing or of another type. The hero always passes what a skill needs.</summary>
    protected static T Given<T>(Dictionary<string, object?>? parameters, string key) where T : class =>
        (parameters?.GetValueOrDefault(key) as T)!;
}
