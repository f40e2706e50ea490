/*
 * Builds sample screens by driving the hub through ruin, unlock, upgrade and pass calls. The work
 * sits in lambdas given to Open, and House is looked up anew at each use, so after unlockHouse it
 * means the hub's current house at that moment.
 */
namespace Game.Modes;

/// <summary>A house half built, ruined and finished, and the plans of all later ones.</summary>
public sealed class HousePreview : PlayerPreview
{
    private const int LastHouse = 10;

    public HousePreview() : base(SamplePlayer.Mid)
    {
        Open("half built", () => new HouseWindow());
        Step("what a chest holds", () => Tap(((HouseWindow)UIRoot.Instance.TopWindow!).viewNode.houseBar.stageChestList[2]));
        Open("ruined", () =>
        {
            foreach (var (part, name) in new[] { (1, "阿九"), (4, "路人甲") })
            {
                Hub.addHousePartRuinLevel(House, House.part[part], 1);
                (House.part[part].ruinUserInfo["nm"], House.part[part].ruinUserInfo["aid"]) = (name, part + 1);
            }

            return new HouseWindow();
        });
        // Arguments are evaluated from left to right, so House is read before passHouse can move
        // on to the next one.
        Open("finished", () => new HouseUpgradeWindow(House, Hub.passHouse(House)));
        for (var id = 3; id <= LastHouse; id++)
        {
            // A copy for each lambda; capturing id itself would let them all see its final value,
            // 11.
            var shown = id;
            Open($"house {id}", () =>
            {
                Hub.unlockHouse(shown);
                foreach (var part in House.partList)
                {
                    // Spreads the levels unevenly: for house 6, odd part ids aim at (3 + 1) / 2 =
                    // 2 and even ones at 3 / 2 = 1.
                    while (part.level < Math.Min(part.maxLevel, (shown - 3 + part.id % 2) / 2))
                        Hub.upgradeHousePart(House, part, 1);
                }

                return new HouseWindow();
            });
        }

        Open("the last one finished", () =>
        {
            House.partList.ForEach(part => Hub.upgradeHousePart(House, part, part.maxLevel - part.level));
            return new HouseUpgradeWindow(House, Hub.passHouse(House));
        });
    }

    private HouseData House => Hub.houseDataRoot.currentHouseData!;
}
