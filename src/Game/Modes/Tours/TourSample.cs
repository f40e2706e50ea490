namespace Game.Modes;

/// <summary>
/// Gives sample players some finished houses, a half-built one, and some silver for the next levels.
/// </summary>
public sealed class TourSample : SampleShare
{
    public override void Grow(SamplePlayer player, EducationData hub)
    {
        if (!hub.HasTour || hub.houseDataRoot.currentHouseData == null)
            return;

        // The houses' chests are left out, since their contents would change what other shares expect.
        var houses = hub.houseDataRoot;
        foreach (var done in houses.dataList.Take(player.Between(mid: 1, late: 4)))
        {
            Build(houses, done, static part => part.maxLevel);
            done.pass();
            houses.CountPassed(done);
            hub.unlockHouse(done.next!.id);
        }

        var house = houses.currentHouseData!;
        Build(houses, house, static part => part.id == 1 ? 3 : 1 + part.id % 2);
        hub.tourDataRoot.diceAuto.unlockByPartLevel(houses.currentPartLevel);
        hub.addResource(Resource.LGPoint, Math.Ceiling(house.getCost(house.partList[0]) * 1.5));
        hub.saveHouse();
        hub.saveTour();
    }

    private static void Build(HouseDataRoot houses, HouseData house, Func<HousePartData, int> level)
    {
        foreach (var part in house.partList)
            houses.upgradeLevel(house, part, level(part) - part.level);
        foreach (var stage in house.stageList.Where(stage => stage.config.level <= house.currentPartLevel))
            stage.claimed();
    }
}
