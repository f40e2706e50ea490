namespace Game.Core;

/// <summary>
/// The base of objects that are read from configuration. They are created without arguments, which calls <see cref="init"/>, and then
/// filled from a dictionary by <see cref="initialize(Dictionary{string, object?}?)"/>.
/// </summary>
public class NSObject
{
    public NSObject() => init();

    /// <summary>
    /// Creates the lists and other objects that belong to this object alone. It runs before the constructors of derived classes, and again on
    /// every copy.
    /// </summary>
    public virtual void init() { }

    public virtual void initialize(Dictionary<string, object?>? parameters) => ReadAll(parameters);

    /// <summary>Reads an entry of a dictionary of entries, with its key.</summary>
    public virtual void initialize(string? key, Dictionary<string, object?>? parameters) => ReadAll(parameters);

    /// <summary>Reads what takes more than <see cref="ReadAttribute"/>. The properties marked with that already have their values.</summary>
    public virtual void initializeByParameters(Dictionary<string, object?>? parameters) { }

    /// <summary>A copy that shares lists and other objects with the original, except those that <see cref="init"/> creates.</summary>
    public virtual object shallowCopy()
    {
        var copy = (NSObject)MemberwiseClone();
        copy.init();
        return copy;
    }

    public virtual object copy() => shallowCopy();

    public object deepCopy() => ObjectConvert.deepCopy(this)!;

    /// <summary>Reads the properties marked with <see cref="ReadAttribute"/>. The overrides are generated.</summary>
    protected virtual void ReadProperties(Dictionary<string, object?>? parameters) { }

    private protected void ReadAll(Dictionary<string, object?>? parameters)
    {
        ReadProperties(parameters);
        initializeByParameters(parameters);
    }
}
