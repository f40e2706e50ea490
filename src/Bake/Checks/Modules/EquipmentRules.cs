using Game.Battle;

namespace Bake.Checks;

/// <summary>Weapons and gear.</summary>
internal sealed class EquipmentRules : ContentRules
{
    protected override void Check()
    {
        Link("equipment.config.*.upgrade", "equipment.upgrade");
        CheckTrait<EquipmentAbility>("ability");
        CheckTrait<EquipmentAtk>("atk");
    }

    /// <summary>Items list its rows under the key, and each row's class is the base's name and the row's id.</summary>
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
}
