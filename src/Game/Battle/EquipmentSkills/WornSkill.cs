namespace Game.Battle;

/// <summary>A skill that runs on the hero because of something he wears. It gets that item in its parameters.</summary>
public abstract class WornSkill : HeroBaseSkill
{
    public abstract override void reloadParam(Dictionary<string, object?>? parameters);

    /// <summary>
    /// Reads a parameter. Null if it is missing or of another type, which never happens: the hero passes what a skill needs.
    /// </summary>
    protected static T Given<T>(Dictionary<string, object?>? parameters, string key) where T : class =>
        (parameters?.GetValueOrDefault(key) as T)!;
}
