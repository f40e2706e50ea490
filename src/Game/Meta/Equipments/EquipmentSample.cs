namespace Game.Meta;

/// <summary>
/// Sample players own a piece of every kind up to their stars, except amulets and rings, which the game never gives.
/// They wear the best, fully raised: a sword in one set, a blade in the other.
/// </summary>
public sealed class EquipmentSample : SampleShare
{
    private static readonly int[] Schools = [WeaponCategory.Sword, WeaponCategory.Blade];

    public override void Grow(SamplePlayer player, EducationData hub)
    {
        var quality = player.Between(EquipmentQuality.Q4, EquipmentQuality.Max);
        var kinds = hub.equipmentDataRoot.dataList.Select(static data => data.config)
            .Where(kind => kind.quality.id <= quality && kind.type is not (Equipment.Amulet or Equipment.Ring)).ToList();
        foreach (var kind in kinds)
            hub.addEquipmentInstance(kind.id, Channel)!.view();

        foreach (var (suit, school) in hub.heroData.suitList.Zip(Schools))
        {
            foreach (var slot in EquipmentSlot.EquipSlotList)
            {
                var best = kinds.Where(kind => kind.type == slot).MaxBy(kind => (kind.weaponType == school, kind.quality.id))!;
                hub.setSuitSlot(suit, slot, Raised(hub, hub.addEquipmentInstance(best.id, Channel)!, quality));
            }
        }

        hub.setSuit(hub.heroData, hub.heroData.suitList[0]);
    }

    private static EquipmentInstance Raised(EducationData hub, EquipmentInstance piece, int quality)
    {
        if (piece.quality < quality)
            hub.upgradeEquipmentInstanceQuality(piece, quality - piece.quality);
        hub.upgradeEquipmentInstanceLevel(piece, piece.maxLevel);
        hub.viewEquipment(piece);
        return piece;
    }
}
