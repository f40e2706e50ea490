using System.Text.Json;
using Engine;

namespace Bake.Configs;

/// <summary>
/// Adds a row to the object table for each piece of equipment, book and costume, with the thing's own name and picture. Only things that
/// need more than that are written there.
/// </summary>
internal static class OwnObjects
{
    public static void AddTo(PlacedJson objects, BakeJob job)
    {
        if (objects["config"] is not { IsList: true } rows)
            return;

        var written = rows.Items.Select(row => row["key"]?.AsText()).ToHashSet();
        AddAll("equipment", "ui://EquipmentSkillUI/EquipIcon");
        AddAll("book", "ui://BookUI/Emblem");
        AddAll("vanity", "ui://EducationUI/VanityIcon", withText: true);

        void AddAll(string type, string picture, bool withText = false)
        {
            // Its own module reports what is wrong with the file.
            foreach (var (id, thing) in ConfigKind.ReadIfThere($"config/{type}", job, static _ => { })?["config"]?.Fields ?? [])
            {
                if (thing["name"] is not { } name || written.Contains(type + id))
                    continue;

                var row = PlacedJson.New(JsonValueKind.Object, thing);
                row.Set("key", Text(type + id));
                row.Set("type", Text(type));
                row.Set("fid", PlacedJson.New(JsonValueKind.Number, thing, id));
                row.Set("title", name);
                if (withText && thing["desc"] is { } text)
                    row.Set("desc", text);
                row.Set("url", Text(picture + id));
                rows.Items.Add(row);

                PlacedJson Text(string text) => PlacedJson.New(JsonValueKind.String, thing, text);
            }
        }
    }
}
