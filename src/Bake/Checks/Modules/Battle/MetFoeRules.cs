using Game.Battle;
using Game.Core;

namespace Bake.Checks;

/// <summary>
/// Each state and each bullet of a foe occurs in the game: it belongs to a foe that a stage or a trial sends, or that such a foe summons or spawns.
/// </summary>
internal sealed class MetFoeRules : ContentRules
{
    private readonly HashSet<(string Table, string Id)> met = [];

    protected override void Check()
    {
        var stages = Tables.Modules.Where(module => module.StartsWith("trial")).Append("chapter").ToList();
        foreach (var (id, _) in stages.SelectMany(module => Tables.Named($"{module}.timeline.*.foe.*")))
            Meet("foe", id);
        foreach (var (id, _) in Tables.Named("chapter.wave.*.sign.bullet"))
            Meet("bullet", id);
        foreach (var (id, _) in Tables.Rows("npc.config"))
            Meet("npc", id);

        // Foe26BaseAttack does nothing, and the foes of 56 dash in ways of their own.
        AllReached<FoeBaseState>(
            startedByCode: [typeof(FoeHold), .. FoeConfig.StateTypes.Select(ClassNames.Find).OfType<Type>()],
            except: [typeof(Foe26BaseAttack), typeof(Foe56Attack)]);

        AllReached<Bullet>(among: type => type.IsAssignableTo(typeof(FoeBaseBullet)) || type.Name.StartsWith("Foe"));
    }

    /// <summary>The table to which the ids under a key refer.</summary>
    private static string? TableOf(string key, string table) => key switch
    {
        "bullet" or "bullet1" or "bullets" or "dropoutId" => "bullet",
        "foe" or "enemyId" => "foe",
        "id" when table == "foe" => "foe",
        "property" => $"{table}Property",
        "category" => table.Replace("Property", "Category"),
        _ => null,
    };

    private void Meet(string table, string id)
    {
        if (!met.Add((table, id)) || Tables.At($"{table}.config.{id}") is not [var row])
            return;

        foreach (var (name, at) in Tables.Named($"{table}.config.{id}.state.*"))
            Class<State>(name, at);
        if (table == "bullet" && row["className"] is { } className)
            Class<Bullet>(className.AsText(), className);

        foreach (var (key, at) in WrittenTables.Below(row))
        {
            if (TableOf(key, table) is not { } other)
                continue;

            foreach (var number in WrittenTables.Below(at).Select(entry => entry.At).Prepend(at).Where(value => value.IsNumber))
                Meet(other, $"{number.AsDouble()}");
        }
    }
}
