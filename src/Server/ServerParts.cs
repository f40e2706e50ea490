namespace Server;

/// <summary>
/// Creates the objects of one server, one of each class. A class of this project is created when it is first needed, with the
/// parts that its constructor names.
/// </summary>
internal sealed class ServerParts
{
    private readonly Dictionary<Type, object?> made = [];

    /// <summary>Adds a part from outside, such as the clock.</summary>
    public ServerParts With<T>(T part) where T : class
    {
        made.Add(typeof(T), part);
        return this;
    }

    public T Get<T>() => (T)Get(typeof(T));

    /// <summary>One object of every class that is a <typeparamref name="T"/>, by name.</summary>
    public List<T> All<T>() =>
    [
        .. typeof(ServerParts).Assembly.GetTypes()
            .Where(type => type is { IsClass: true, IsAbstract: false } && type.IsAssignableTo(typeof(T)))
            .OrderBy(type => type.Name, StringComparer.Ordinal)
            .Select(type => (T)Get(type)),
    ];

    private object Get(Type type)
    {
        if (made.TryGetValue(type, out var known))
            return known ?? throw new InvalidOperationException($"{type.Name} needs a part that needs {type.Name}");

        if (type.Assembly != typeof(ServerParts).Assembly || type.GetConstructors() is not [var constructor])
            throw new InvalidOperationException($"{type.Name} is no part of the server, or has more than one constructor");

        made[type] = null;
        return made[type] = constructor.Invoke([.. constructor.GetParameters().Select(parameter => Get(parameter.ParameterType))]);
    }
}
