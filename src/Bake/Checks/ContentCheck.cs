using Engine;

namespace Bake.Checks;

/// <summary>Runs the <see cref="ContentRules"/> of every module over the content as it is written.</summary>
internal sealed class ContentCheck(ContentFolder content)
{
    public IReadOnlyList<ContentException> FindMistakes()
    {
        var tables = new WrittenTables(content);
        var all = typeof(ContentRules).Assembly.GetTypes().Where(type => type.IsSubclassOf(typeof(ContentRules)) && !type.IsAbstract);
        return all.SelectMany(type => ((ContentRules)Activator.CreateInstance(type)!).FindMistakes(tables))
            .DistinctBy(mistake => mistake.Message)
            .OrderBy(mistake => mistake.File, StringComparer.Ordinal).ThenBy(mistake => mistake.Line)
            .ToList();
    }
}
