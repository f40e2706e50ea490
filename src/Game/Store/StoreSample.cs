namespace Game.Store;

/// <summary>Gives sample players some opened gold chests, so that their guarantees have made progress.</summary>
public sealed class StoreSample : SampleShare
{
    private const int GoldGearChest = 3, GoldWeaponChest = 4;

    public override void Grow(SamplePlayer player, EducationData hub)
    {
        Book(GoldGearChest, player.Between(mid: 6, late: 24));
        Book(GoldWeaponChest, player.Between(mid: 14, late: 52));
        hub.saveStore();

        // Only counts the chests: their contents are added with the equipment.
        void Book(int id, int chests) => hub.storeDataRoot.datas[id].purchase(hub.storeDataRoot.datas[id].cost, chests);
    }
}
