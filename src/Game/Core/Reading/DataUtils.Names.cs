using System.Reflection;

namespace Game.Core;

/// <summary>Look-up of classes and methods by name.</summary>
public sealed partial class DataUtils
{
    public const string beginContactWith = "beginContactWith";
    public const string presolveContactWith = "presolveContactWith";
    public const string endContactWith = "endContactWith";

    private readonly Dictionary<string, string> _beginContacts = [];
    private readonly Dictionary<string, string> _presolveContacts = [];
    private readonly Dictionary<string, string> _endContacts = [];
    private readonly Dictionary<(Type Class, string Method, string Parameters), MethodInfo?> _methods = [];
    private readonly Dictionary<string, Type> _types = [];

    /// <summary>The method without parameters, or with <paramref name="simple"/> the only one of that name.</summary>
    public static MethodInfo? getMethod(object obj, string? methodString, bool simple = false) =>
        Instance.getMethodByParameter(obj, methodString, null, simple);

    /// <summary>The method that takes these arguments.</summary>
    public static MethodInfo? getMethod(object obj, string? methodString, IReadOnlyList<object>? os) =>
        Instance.getMethodByParameter(obj, methodString, os?.Select(argument => argument.GetType()).ToArray(), false);

    public Type? getTypeByName(string name)
    {
        if (!_types.TryGetValue(name, out var type) && ClassNames.Find(name) is { } found)
            _types[name] = type = found;
        return type;
    }

    /// <summary>A new object of the named class. Null if it is no T.</summary>
    public T? getObject<T>(string name) where T : class =>
        (getActivator<NSObject>(name) ?? throw new ArgumentException($"'{name}' is no {nameof(NSObject)}", nameof(name))) as T;

    public T? getActivator<T>(string key) where T : class =>
        getActivator<T>(getTypeByName(key) ?? throw new ArgumentException($"there is no class '{key}'", nameof(key)));

    public T? getActivator<T>(Type t) where T : class => Activator.CreateInstance(t) as T;

    /// <summary>The name of the method that is called when a contact with a unit of that type begins.</summary>
    public string getBeginContact(string unitType) => getContact(unitType, _beginContacts, beginContactWith);

    public string getPresolveContact(string unitType) => getContact(unitType, _presolveContacts, presolveContactWith);

    public string getEndContact(string unitType) => getContact(unitType, _endContacts, endContactWith);

    private static string getContact(string unitType, Dictionary<string, string> contacts, string prefix)
    {
        if (!contacts.TryGetValue(unitType, out var name))
            contacts[unitType] = name = prefix + unitType;
        return name;
    }

    private MethodInfo? getMethodByParameter(object obj, string? methodString, Type[]? ts, bool simple)
    {
        if (methodString == null)
            return null;

        var parameters = simple ? "any" : ts == null ? "" : string.Join(' ', ts.Select(type => type.FullName));
        var key = (obj.GetType(), methodString, parameters);
        if (!_methods.TryGetValue(key, out var method))
            _methods[key] = method = ObjectConvert.getMethodInfo(obj, methodString, ts, simple); // also null
        return method;
    }
}
