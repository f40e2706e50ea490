namespace Game.Core;

/// <summary>
/// What is made from configuration: first without arguments, which runs <see cref="init"/>, then filled from a dictionary
/// by <see cref="initialize(Dictionary{string, object?}?)"/>.
/// </summary>
public class NSObject
{
    public NSObject() => init();

    /// <summary>
    /// Sets up what each object has for itself. It runs before the constructors of derived classes, and again on every copy.
    /// </summary>
    public virtual void init() { }

    public virtual void initialize(Dictionary<string, object?>? parameters) => initializeByParameters(parameters);

    /// <summary>For an entry of a dictionary of entries, filed under <paramref name="key"/>.</summary>
    public virtual void initialize(string? key, Dictionary<string, object?>? parameters) => initializeByParameters(parameters);

    /// <summary>Reads the class's own fields.</summary>
    public virtual void initializeByParameters(Dictionary<string, object?>? parameters) { }

    /// <summary>Shares lists and other objects with the original, except those that <see cref="init"/> makes anew.</summary>
    public virtual object shallowCopy()
    {
        var copy = (NSObject)MemberwiseClone();
        copy.init();
        return copy;
    }

    public virtual object copy() => shallowCopy();

    public object deepCopy() => ObjectConvert.deepCopy(this)!;
}
