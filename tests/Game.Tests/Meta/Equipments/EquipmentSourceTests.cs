/*
 * Groups the kinds that are not material by the chest they belong to, draws 300 times from each
 * chest and expects every kind of the group among the finds. A quality 3 piece of type 2 belongs
 * to chest 301 + 20 + 3 = 324.
 */
namespace Game.Tests.Meta;

public sealed class EquipmentSourceTests : GameTest
{
    [Fact]
    public void Every_piece_comes_out_of_a_chest_that_chips_open()
    {
        var hub = SamplePlayer.Late.LoadHub();
        var missing = hub.equipmentDataRoot.dataList.Select(static data => data.config).Where(static kind => !kind.isMaterial)
            .GroupBy(static kind =>
                (kind.type == Equipment.Weapon ? 201 + 10 * kind.weaponType : 301 + 10 * kind.type) + kind.quality.id)
            .SelectMany(alike => alike.Select(static kind => kind.id).Except(Draws(alike.Key)));

        Assert.Empty(missing);

        // An unknown chest yields nothing, so its whole group is reported as missing.
        IEnumerable<int> Draws(int id) => hub.chestConfigRoot.getConfig(id) is { } chest
            ? Enumerable.Range(0, 300).SelectMany(_ => hub.getRewardByChest(chest)).Select(static found => found.rewardId)
            : [];
    }
}
