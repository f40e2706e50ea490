/*
 * Finds slots by id, null if unknown, and shares one id-sorted array that callers mustn't change.
 */
namespace Game.Meta;

partial record EquipmentSlot
{
    public static EquipmentSlot? GetSlot(int slot) => Slots.GetValueOrDefault(slot);

    public static EquipmentSlot[] GetSlotArray() => SlotArray;

    private static readonly EquipmentSlot[] SlotArray = [.. Slots.Values.OrderBy(static slot => slot.id)];
}
