/*
 * Checks names across configuration modules by following dotted paths through their JSON.
 * FindMistakes makes three passes: the names at one end of a link must exist at the other, needed
 * keys must be present, and a walk through the config files looks for pictures and figures without
 * a source file. At and Entries resolve the paths, and Module loads the modules on demand. All
 * passes add to one list, which is not emptied between calls, so each check needs its own
 * instance.
 */
using Engine;

namespace Bake.Configs;

/// <summary>
/// Looks up everything that configuration names: entries of other tables, pictures, figures. And finds what is left out where leaving it out
/// means 0 and breaks something without a word.
/// </summary>
internal sealed class LinkCheck(ContentFolder content)
{
    // "*" stands for every entry, "?" for the names of the entries themselves.
    private static readonly (string From, string To)[] links =
    [
        ("chapter.config.*.stage.*.id", "chapter.wave"),
        ("chapter.wave.*.group.*", "chapter.group"),
        ("chapter.group.*.timeline.*.*", "chapter.timeline"),
        ("chapter.timeline.*.foe.*", "foe.config"),
        ("chapter.timeline.*.shape", "chapter.shape"),
        ("chapter.timeline.*.team", "chapter.team"),
        ("chapter.shape.*.point.*.*", "chapter.point"),
        ("foe.config.*.basic.property", "foeProperty.config"),
        ("foe.config.*.*.bullet", "bullet.config"),
        ("foe.config.*.*.bullet.*", "bullet.config"),
        ("foe.config.*.*.summon.foe.*.id", "foe.config"),
        ("foeProperty.config.*.category", "foeCategory.config"),
        ("foeProperty.basic.?", "foeProperty.config"),
        ("foeProperty.config.?", "foeProperty.basic"),
        ("skin.config.*.attack.melee", "bullet.melee"),
        ("skin.config.*.attack.bullet", "bullet.config"),
        ("hero.config.*.basic.skin", "skin.config"),
        ("weapon.config.*.skill.*", "weapon.skill"),
        ("weapon.skill.*.upgradeId", "weapon.skillUpgrade"),
        ("weapon.skill.*.bulletId", "bullet.config"),
        ("bullet.config.*.locusId", "bullet.locus"),
        ("bullet.config.*.dropoutId", "bullet.config"),
        ("equipment.config.*.upgrade", "equipment.upgrade"),
        ("stageReward.config.*.reward.?", "object.config.*.key"),
        ("offline.config.*.rewardRate.?", "object.config.*.key"),
        ("breakthrough.energy", "energy.config"),
    ];

    /// <summary>
    /// Only the last key of a path is demanded, from each place that the rest of the path reaches.
    /// Where that rest leads nowhere nothing is reported: bullet.melee.5 is checked only if
    /// bullet.melee exists. A number can be a key or a position in a list.
    /// </summary>
    private static readonly string[] needed =
    [
        "battleProperty.config.*.calculate",
        "bullet.config.0",
        "bullet.config.*.scale",
        "bullet.config.*.attackRate",
        "bullet.melee.5",
        "hero.config.1.suit.2",
        "training.levelForBook.0",
        "unitAnime.hero.1",
        "unitOther.hero.1.height",
        "weapon.config.*.attackRate",
        "weapon.config.*.maxLevel",
    ];

    private readonly BakeJob job = new(content);
    /// <summary>
    /// Modules already read, by name, since many links lead into the same one. Those without files
    /// are not stored.
    /// </summary>
    private readonly Dictionary<string, PlacedJson> modules = [];
    private readonly List<ContentException> mistakes = [];

    public IReadOnlyList<ContentException> FindMistakes()
    {
        foreach (var (from, to) in links)
        {
            // A target without "*" is a table whose entry names count: foe.config becomes
            // foe.config.?. With "*", the values at the end of the path count, as in
            // object.config.*.key. If the target does not exist the set is empty, and each name
            // that points there is reported.
            var known = Named(to.Contains('*') ? to : to + ".?").Select(entry => entry.Name).ToHashSet();
            foreach (var (name, at) in Named(from).Where(found => !known.Contains(found.Name)))
                mistakes.Add(at.Mistake($"there is no '{name}' in {to}"));
        }

        foreach (var path in needed)
        {
            var end = path.LastIndexOf('.');
            // For weapon.config.*.maxLevel the owners are the entries of weapon.config, and each
            // one without a maxLevel is reported at its own position.
            foreach (var owner in At(path[..end]).Where(owner => !Entries(owner).Any(entry => entry.Name == path[(end + 1)..])))
                mistakes.Add(owner.Mistake($"{path} must be there"));
        }

        FindMissingArt();
        // The sort is stable, so mistakes on the same line stay in the order in which they were
        // found.
        return mistakes.OrderBy(mistake => mistake.File, StringComparer.Ordinal).ThenBy(mistake => mistake.Line).ToList();
    }

    private void FindMissingArt()
    {
        var drawn = content.Files("art", "*.svg", deep: true).Select(file => "ui://" + file["art/".Length..^".svg".Length]).ToHashSet();
        var figures = content.Files("skeletons", "*.skeleton.json").Select(file => Path.GetFileName(file)[..^".skeleton.json".Length]).ToHashSet();
        foreach (var file in content.Files("config", "*.json", deep: true))
            Look("", job.Json(file));

        // The name is the key under which the value stands. In a list it is the item's index, so
        // only a text directly under sa or prepareSa is looked up as a figure.
        void Look(string name, PlacedJson at)
        {
            if (at.IsText && at.AsText().StartsWith("ui://") && !drawn.Contains(at.AsText()))
                mistakes.Add(at.Mistake($"nobody has drawn {at.AsText()}"));
            else if (at.IsText && name is "sa" or "prepareSa" && !figures.Contains(at.AsText()))
                mistakes.Add(at.Mistake($"there is no figure '{at.AsText()}'"));
            foreach (var (inner, value) in Entries(at))
                Look(inner, value);
        }
    }

    /// <summary>The names that stand at a path. 0 and -1 name nothing.</summary>
    private IEnumerable<(string Name, PlacedJson At)> Named(string path) => path.EndsWith(".?")
        ? At(path[..^2]).SelectMany(Entries)
        : At(path).Where(at => at.IsText || at.IsNumber).Select(at => (at.IsText ? at.AsText() : $"{at.AsDouble()}", at))
            .Where(named => named.Item1 is not ("0" or "-1"));

    /// <summary>
    /// Starts with the module that the first key names, then replaces the whole set with the
    /// matching entries for each further key. So chapter.wave.*.group.* goes from the module to
    /// wave, to all waves, to their groups and to the entries of these. A key that is found nowhere
    /// leaves an empty list, not an error.
    /// </summary>
    private List<PlacedJson> At(string path)
    {
        var keys = path.Split('.');
        var found = new List<PlacedJson>();
        if (Module(keys[0]) is { } module)
            found.Add(module);
        foreach (var key in keys.Skip(1))
            found = found.SelectMany(Entries).Where(entry => key == "*" || entry.Name == key).Select(entry => entry.At).ToList();
        return found;
    }

    private PlacedJson? Module(string name)
    {
        var thing = $"config/{name}";
        // A module is either one file or a folder with JSON files; with neither, the result is
        // null.
        if (!modules.TryGetValue(name, out var module) && (job.Has($"{thing}.json") || job.Files(thing, "*.json").Count > 0))
            modules[name] = module = ConfigKind.Read(thing, job);
        return module;
    }

    /// <summary>
    /// Lets paths treat objects and lists alike: the items of a list are named by their position
    /// from 0, so [a, b] gives "0" and "1".
    /// </summary>
    private static IEnumerable<(string Name, PlacedJson At)> Entries(PlacedJson json) =>
        json.Fields.Select(field => (field.Key, field.Value)).Concat(json.Items.Select((item, index) => ($"{index}", item)));
}
