using System.Runtime.CompilerServices;
using Engine;
using Game.Core;

namespace Bake.Checks;

/// <summary>
/// Rules for the configuration of one module, beyond being readable by the game. Each module has a class of its own in
/// <c>Modules/</c>, in the folder of its area. The check finds it by itself. Paths are those of <see cref="WrittenTables"/>.
/// </summary>
internal abstract class ContentRules
{
    private readonly List<ContentException> mistakes = [];
    private readonly HashSet<Type> namedClasses = [];

    protected WrittenTables Tables { get; private set; } = null!;

    public IReadOnlyList<ContentException> FindMistakes(WrittenTables tables)
    {
        Tables = tables;
        Check();
        return mistakes;
    }

    protected abstract void Check();

    protected void Refuse(PlacedJson at, string why) => mistakes.Add(at.Mistake(why));

    /// <summary>For what only shows once the game has read the rows of a table.</summary>
    /// <param name="faultOf">What is wrong with an entry; null if nothing is.</param>
    protected void Judge<T>(string table, IEnumerable<KeyValuePair<int, T>>? entries, Func<T, string?> faultOf)
    {
        var rows = Tables.Rows(table).ToDictionary(static row => row.Name, static row => row.At);
        foreach (var (id, entry) in entries ?? [])
        {
            if (rows.TryGetValue($"{id}", out var row) && faultOf(entry) is { } fault)
                Refuse(row, fault);
        }
    }

    /// <summary>Each value at one path must be the key of a table or, where the other path has a "*", one of the values there.</summary>
    protected void Link(string from, string to)
    {
        var known = Tables.Named(to.Contains('*') ? to : to + ".?").Select(entry => entry.Name).ToHashSet();
        foreach (var (name, at) in Tables.Named(from).Where(found => !known.Contains(found.Name)))
            Refuse(at, $"there is no '{name}' in {to}");
    }

    /// <summary>For a word that the game looks up: any other would silently count as the usual one.</summary>
    protected void OneOf(IEnumerable<string> words, PlacedJson at)
    {
        if (at.IsText && !words.Contains(at.AsText()))
            Refuse(at, $"'{at.AsText()}' is none of {string.Join(", ", words)}");
    }

    /// <summary>For pictures whose address is composed: the prefix, followed by the value at the path.</summary>
    protected void NeedPictures(string path, string prefix = "")
    {
        foreach (var (name, at) in Tables.Named(path).Where(found => !Tables.HasPicture(prefix + found.Name)))
            Refuse(at, $"nobody has drawn {prefix}{name}");
    }

    /// <summary>These values must be present: a missing one would silently count as 0.</summary>
    protected void Need(params ReadOnlySpan<string> paths)
    {
        foreach (var path in paths)
        {
            var end = path.LastIndexOf('.');
            foreach (var owner in Tables.At(path[..end]))
            {
                if (!WrittenTables.Entries(owner).Any(entry => entry.Name == path[(end + 1)..]))
                    Refuse(owner, $"{path} must be there");
            }
        }
    }

    /// <summary>Each text at the path must be the name of a <typeparamref name="T"/> that can be created.</summary>
    protected void Classes<T>(string path)
    {
        foreach (var (name, at) in Tables.Named(path))
            Class<T>(name, at);
    }

    /// <summary>Each row of the table must be referred to at one of the paths, so that the player can get it.</summary>
    protected void Listed(string table, params string[] paths)
    {
        var listed = paths.SelectMany(Tables.Named).Select(entry => entry.Name).ToHashSet();
        foreach (var (id, at) in Tables.Rows(table).Where(row => Tables.AreWhole && !listed.Contains(row.Name)))
            Refuse(at, $"'{id}' is not listed in {string.Join(" or ", paths)}");
    }

    /// <summary>
    /// Each <typeparamref name="T"/> that can be created must be used by the game: a row names it, code starts it, or it is a
    /// base or a type argument of such a class. The rows are those that these rules have passed to <see cref="Class{T}"/> or
    /// <see cref="Classes{T}"/> before.
    /// </summary>
    /// <param name="except">Classes that nothing uses. The list only shrinks: one that is used is refused here.</param>
    /// <param name="among">Limits the rule to some of the classes.</param>
    protected void AllReached<T>(Type[]? startedByCode = null, Type[]? except = null, Func<Type, bool>? among = null,
        [CallerFilePath] string rules = "", [CallerLineNumber] int line = 0)
    {
        if (!Tables.AreWhole)
            return;

        var reached = namedClasses.Concat(startedByCode ?? []).SelectMany(BroughtAlong).ToHashSet();
        var classes = typeof(T).Assembly.GetTypes()
            .Where(type => !type.IsAbstract && type.IsSubclassOf(typeof(T)) && among?.Invoke(type) != false);
        foreach (var type in classes.Where(type => reached.Contains(type) == (except ?? []).Contains(type)))
        {
            mistakes.Add(new ContentException(rules, line, reached.Contains(type)
                ? $"'{type.Name}' is reached now: take it out of the exceptions"
                : $"no row that a player can get or meet names the class '{type.Name}': list one, or remove the class"));
        }

        static IEnumerable<Type> BroughtAlong(Type? type) =>
            type == null ? [] : [type, .. BroughtAlong(type.BaseType), .. type.GenericTypeArguments.SelectMany(BroughtAlong)];
    }

    /// <summary>For a class whose name the game composes from the row.</summary>
    protected void Class<T>(string name, PlacedJson at)
    {
        var type = ClassNames.Find(name);
        if (type != null)
            namedClasses.Add(type);

        if (OwedClasses.Names.Contains(name))
        {
            if (type != null)
                Refuse(at, $"'{name}' exists now: take it out of {nameof(OwedClasses)}");
        }
        else if (type == null)
        {
            Refuse(at, $"there is no class '{name}'");
        }
        else if (type.IsAbstract || !type.IsAssignableTo(typeof(T)))
        {
            Refuse(at, $"'{name}' is no {typeof(T).Name} that can be made");
        }
    }
}
