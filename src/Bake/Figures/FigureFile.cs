/*
 * Builds a figure's complete description by laying its own file over the already complete one that
 * it extends. Complete is the entry: Merge joins bones, animations and aliases by name, while
 * MergeSlots works on a list, because slots have an order. The results are new objects, and values
 * that nobody changes are shared with the parent. A mistake within a slot goes to the report and
 * the next slot follows; a mistake in the other sections is thrown and ends the merge.
 */
using System.Text.Json;
using Engine;
using Engine.Figures;

namespace Bake.Figures;

/// <summary>Merges the file of a figure with those that it extends, so that the game reads one complete file.</summary>
internal static class FigureFile
{
    /// <param name="parent">The complete file that this one extends, or null.</param>
    public static PlacedJson Complete(PlacedJson file, PlacedJson? parent, Action<ContentException> report)
    {
        file.AllowOnly("extends", "bones", "slots", "animations", "aliases", "detail", "recolor", "without");
        var whole = PlacedJson.New(JsonValueKind.Object, file);
        // Bones are merged field by field, so a file can change a single value of an inherited
        // bone. An animation or alias replaces the older one of its name as a whole, unless it
        // says "keep".
        foreach (var section in new[] { "bones", "animations", "aliases" })
            whole.Set(section, Merge(parent?[section], file[section], file, replace: section != "bones"));
        whole.Set("slots", MergeSlots(parent?["slots"], file["slots"], file, report));
        if ((file["detail"] ?? parent?["detail"]) is { } detail)
            whole.Set("detail", detail);

        // The latest definition of a name counts, whether it is an animation or an alias.
        foreach (var (name, _) in file["aliases"]?.Fields ?? [])
        {
            // An inherited animation 'walk' goes when this file has an alias 'walk'. If this file
            // defines both, the animation stays and the loop below removes the alias.
            if (file["animations"]?[name] == null)
                whole["animations"]!.Fields.RemoveAll(field => field.Key == name);
        }

        foreach (var (name, _) in file["animations"]?.Fields ?? [])
            whole["aliases"]!.Fields.RemoveAll(field => field.Key == name);
        return whole;
    }

    /// <summary>
    /// Copies the older fields first and then lets the newer ones take their names, so a missing
    /// side counts as empty and the result is an object even if both are null. Without replace, two
    /// objects of one name are merged one level deeper, and there each field is taken whole.
    /// </summary>
    private static PlacedJson Merge(PlacedJson? older, PlacedJson? newer, PlacedJson place, bool replace)
    {
        var merged = PlacedJson.New(JsonValueKind.Object, newer ?? older ?? place);
        foreach (var (name, value) in older?.Fields ?? [])
            merged.Fields.Add(new(name, value));
        if (newer is { IsObject: false })
            throw newer.Mistake("{ } is wanted here");

        foreach (var (name, value) in newer?.Fields ?? [])
        {
            // With "keep", an animation only replaces those bones and slots of the inherited one that it names.
            var keeps = value.IsObject && value.Fields.RemoveAll(field => field.Key == "keep") > 0;
            if (keeps && merged[name] == null)
                throw value.Mistake($"there is no older '{name}' to keep");
            // An older bone with x 1 and y 2 and a newer one with only y 5 give x 1 and y 5. An
            // animation without "keep" would hold the newer fields alone.
            merged.Set(name, (replace && !keeps) || merged[name] is not { IsObject: true } old || !value.IsObject
                ? value : Merge(old, value, value, replace: true));
        }

        return merged;
    }

    private static PlacedJson MergeSlots(PlacedJson? older, PlacedJson? newer, PlacedJson place, Action<ContentException> report)
    {
        var slots = (older?.Items ?? []).Select(slot => (Name: NameOf(slot), Slot: slot)).ToList();
        // This runs before the file's own slots are read, so a slot can lose its inherited
        // pictures here and get new ones below.
        foreach (var bare in place["without"]?.Items ?? [])
            Empty(slots, bare, report);
        foreach (var slot in newer?.Items ?? [])
        {
            try
            {
                var name = NameOf(slot);
                var at = slots.FindIndex(one => one.Name == name);
                // Without a parent, a repeated name is a mistake. With one, naming a slot again
                // means changing it.
                if (at >= 0 && older == null)
                    throw slot.Mistake($"there are two slots '{name}'");
                if (at >= 0)
                    slots[at] = (name, Change(slots[at].Slot, slot));
                else
                    slots.Add((name, Change(null, slot)));
                // Placing comes last, as the slot must be in the list before it can be moved.
                if (slot["place"] is { } wanted)
                    Place(slots, name, wanted);
            }
            catch (ContentException mistake)
            {
                report(mistake);
            }
        }

        var merged = PlacedJson.New(JsonValueKind.Array, newer ?? place);
        merged.Items.AddRange(slots.Select(slot => slot.Slot));
        return merged;
    }

    /// <summary>The slot keeps its place, but none of its pictures is baked.</summary>
    private static void Empty(List<(string Name, PlacedJson Slot)> slots, PlacedJson bare, Action<ContentException> report)
    {
        var at = slots.FindIndex(one => one.Name == bare.AsText());
        if (at < 0)
        {
            report(bare.Mistake($"there is no slot '{bare.AsText()}' to leave empty"));
            return;
        }

        // Change builds a new object here, so the parent's slot keeps its pictures. A slot written
        // as a bare name becomes an object with that name.
        var slot = Change(slots[at].Slot, PlacedJson.New(JsonValueKind.Object, bare));
        slot.Fields.RemoveAll(field => field.Key is "pictures" or "show");
        slot.Set("pictures", PlacedJson.New(JsonValueKind.Object, bare));
        slots[at] = (slots[at].Name, slot);
    }

    /// <summary>
    /// Lays the changes over a slot, or makes a new one if there is none. A bare name changes
    /// nothing. "place" is left out, because it is an order to MergeSlots and no part of the slot.
    /// Pictures are merged by name, so those that aren't mentioned stay.
    /// </summary>
    private static PlacedJson Change(PlacedJson? slot, PlacedJson changes)
    {
        if (changes.IsText)
            return slot ?? changes;

        var changed = PlacedJson.New(JsonValueKind.Object, changes);
        if (slot is { IsText: true })
            changed.Set("name", slot);
        foreach (var (name, value) in slot?.Fields ?? [])
            changed.Set(name, value);
        foreach (var (name, value) in changes.Fields.Where(field => field.Key != "place"))
            changed.Set(
                name, name == "pictures" && changed["pictures"] is { } pictures ? Merge(pictures, value, value, replace: true) : value);
        return changed;
    }

    /// <summary>
    /// Moves only the names and then fetches the slots in the new order. Move works on a separate
    /// list of names, so a mistake thrown there leaves the slots as they were. Names must be
    /// unique, or Find would return the first slot twice.
    /// </summary>
    private static void Place(List<(string Name, PlacedJson Slot)> slots, string name, PlacedJson wanted)
    {
        var names = slots.ConvertAll(slot => slot.Name);
        DrawOrder.Move(names, $"{name} {wanted.AsText()}", wanted);
        var sorted = names.ConvertAll(one => slots.Find(slot => slot.Name == one));
        slots.Clear();
        slots.AddRange(sorted);
    }

    private static string NameOf(PlacedJson slot) =>
        slot.IsText ? slot.AsText() : slot["name"]?.AsText() ?? throw slot.Mistake("a slot needs a name");
}
