namespace Game.Store;

/// <summary>Sample players have opened some gold chests, so their guarantees are under way.</summary>
public sealed class StoreSample : SampleShare
{
    private const int GoldGearChest = 3, GoldWeaponChest = 4;

    public override void Grow(SamplePlayer player, EducationData hub)
    {
        Book(GoldGearChest, player.Between(mid: 6, late: 24));
        Book(GoldWeaponChest, player.Between(mid: 14, late: 52));
        hub.saveStore();

        // Only the count: what was in them is part of the equipment's share.
        void Book(int id, int chests) => hub.storeDataRoot.datas[id].purchase(hub.storeDataRoot.datas[id].cost, chests);
    }
}
