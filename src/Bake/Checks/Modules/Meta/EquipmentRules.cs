using System.Text.RegularExpressions;
using Game.Battle;

namespace Bake.Checks;

/// <summary>Weapons and gear.</summary>
internal sealed partial class EquipmentRules : ContentRules
{
    protected override void Check()
    {
        Link("equipment.config.*.upgrade", "equipment.upgrade");
        // The school's skill lets the weapon in the hero's hand fall from the sky.
        Link("skin.config.*.maleSpine.spine.hand.slot.Rweapon", "unitEffect.config.*.spine.?");
        var groups = Tables.Folder.Files("skeletons/heroes", "*.svg", deep: true)
            .SelectMany(file => Group().Matches(File.ReadAllText(Path.Join(Tables.Folder.Root, file))))
            .Select(static group => group.Groups[1].Value).ToHashSet();
        foreach (var (name, at) in Tables.Named("skin.config.*.maleSpine.spine.*.slot.*").Where(slot => !groups.Contains(slot.Name)))
            Refuse(at, $"no drawing in skeletons/heroes has the group {name}");

        CheckTrait<EquipmentAbility>("ability");
        CheckTrait<EquipmentAtk>("atk");
        CheckNames("ability", "cap");
        NeedPictures("equipment.ability.*.iconId", "ui://EquipmentSkillUI1/equipmentAbility");

        var skins = Tables.Rows("skin.config").Select(skin => skin.Name).ToHashSet();
        var shown = Tables.Rows("equipment.config").Where(row => row.At["weaponType"] != null).Concat(Tables.Rows("vanity.config"));
        foreach (var (id, thing) in shown.Where(row => !skins.Contains(row.Name)))
            Refuse(thing, $"config/skin has no row {id}, which says how the hero looks with it");
    }

    /// <summary>The player sees an item's traits in one row, each as an icon with a name, so no two may have the same name.</summary>
    private void CheckNames(params string[] tables)
    {
        var names = tables.ToDictionary(table => table, table => Tables.Rows($"equipment.{table}").ToDictionary(
            row => row.Name, row => WrittenTables.Entries(row.At).FirstOrDefault(entry => entry.Name == "name").At?.AsText()));
        foreach (var (_, item) in Tables.Rows("equipment.config"))
        {
            var taken = new HashSet<string>();
            foreach (var (table, ids) in WrittenTables.Entries(item).Where(entry => names.ContainsKey(entry.Name)))
            {
                foreach (var (_, id) in WrittenTables.Entries(ids))
                {
                    if (names[table].GetValueOrDefault($"{id.AsDouble()}") is { } name && !taken.Add(name))
                        Refuse(id, $"another trait of the same item is called '{name}'");
                }
            }
        }
    }

    /// <summary>Items list the trait's rows under the key; the class of a row is the base's name followed by the row's id.</summary>
    private void CheckTrait<T>(string key)
    {
        Link($"equipment.config.*.{key}.*", $"equipment.{key}");
        Listed($"equipment.{key}", $"equipment.config.*.{key}.*");
        foreach (var (id, row) in Tables.Rows($"equipment.{key}"))
            Class<T>($"{typeof(T).Name}{id}", row);
        AllReached<T>();
        Link("equipment.merge.*.resultId", "equipment.config");
        Link("equipment.merge.*.material.*.equipId.*", "equipment.config");
    }

    [GeneratedRegex("\\bid=\"([^\"]+)\"")]
    private static partial Regex Group();
}
