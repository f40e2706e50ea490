using Engine;
using Game.Core;

namespace Bake.Checks;

/// <summary>
/// What must hold in one module's configuration, beyond that the game can read it. Each module has a class of its own in
/// <c>Modules/</c>; the check finds them by itself. Paths are those of <see cref="WrittenTables"/>.
/// </summary>
internal abstract class ContentRules
{
    private readonly List<ContentException> mistakes = [];

    protected WrittenTables Tables { get; private set; } = null!;

    public IReadOnlyList<ContentException> FindMistakes(WrittenTables tables)
    {
        Tables = tables;
        Check();
        return mistakes;
    }

    protected abstract void Check();

    protected void Refuse(PlacedJson at, string why) => mistakes.Add(at.Mistake(why));

    /// <summary>What stands at one path names an entry of a table or, where the other path has a "*", one of the values there.</summary>
    protected void Link(string from, string to)
    {
        var known = Tables.Named(to.Contains('*') ? to : to + ".?").Select(entry => entry.Name).ToHashSet();
        foreach (var (name, at) in Tables.Named(from).Where(found => !known.Contains(found.Name)))
            Refuse(at, $"there is no '{name}' in {to}");
    }

    /// <summary>For values whose absence means 0 and breaks something without a word.</summary>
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

    /// <summary>The texts at the path name classes that can be made and are a <typeparamref name="T"/>.</summary>
    protected void Classes<T>(string path)
    {
        foreach (var (name, at) in Tables.Named(path))
            Class<T>(name, at);
    }

    /// <summary>For a class whose name the game puts together from the row.</summary>
    protected void Class<T>(string name, PlacedJson at)
    {
        var type = ClassNames.Find(name);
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
