namespace Bake.Checks;

/// <summary>Weapons and gear.</summary>
internal sealed class EquipmentRules : ContentRules
{
    protected override void Check()
    {
        Link("equipment.config.*.upgrade", "equipment.upgrade");
        Link("equipment.merge.*.resultId", "equipment.config");
        Link("equipment.merge.*.material.*.equipId.*", "equipment.config");
    }
}
