/*
 * Follows two dots from where they are lit to where the player answers them. The trials hand their
 * dot over from the tab to the tickets for the first visit, and the house dot depends on whether
 * the points cover a repair.
 */
namespace Game.Tests.UI;

/// <summary>Where a dot leads, the player finds what has called him.</summary>
public sealed class CallingDotTests : GameTest
{
    [Fact]
    public void The_dot_of_the_trials_moves_to_their_tickets_for_one_visit()
    {
        EnterAs(SamplePlayer.Mid);
        Assert.True(IsLit(RedPointKey.TrialEduTab));
        Assert.Equal((1, false), VisitTrials());
        Assert.Equal((0, false), VisitTrials());

        static (int OnTickets, bool OnTab) VisitTrials()
        {
            Main.uiNode.eduTab = EduTab.Trial;
            Play(1);
            var group = Main.uiNode.trialNode.NormalModules.Single(static one => one.moduleObject.id == TrialModuleObject.Normal);
            // Read while the tab is still open, as the call on the tickets lasts for this visit.
            var seen = (group.ticketsCall.SelectedIndex, IsLit(RedPointKey.TrialEduTab));
            Main.uiNode.eduTab = EduTab.None;
            return seen;
        }
    }

    [Fact]
    public void The_dot_of_the_houses_follows_the_price_of_a_repair()
    {
        EnterAs(SamplePlayer.Mid);
        var house = Hub.houseDataRoot.currentHouseData!;
        // The other parts are brought to their top level and the points spent, so that the ruined
        // first part is the one thing left that could light the dot.
        foreach (var other in house.partList.Skip(1))
            Hub.upgradeHousePart(house, other, other.maxLevel - other.level);
        var part = house.partList[0];
        Hub.costResource(Resource.LGPoint, Hub.totalLGPoint);
        Hub.upgradeHousePart(house, part, 2 - part.level);
        Hub.addHousePartRuinLevel(house, part, 1);
        Assert.False(IsLit(RedPointKey.House));

        Give("lgpoint", house.PriceOf(part));
        Assert.True(IsLit(RedPointKey.House));
        Tap(((TourUI.HousePartCellNode)Open(new HouseWindow()).viewNode.list.GetItem(0)!).node.btn);
        // The repair uses up the exact price given above and restores the part without raising its
        // level.
        Assert.Equal((false, 2, false), (part.needRecover, part.level, IsLit(RedPointKey.House)));
    }

    private static bool IsLit(string key) => Main.redPointManager.getRedPointObj(key).isRedPoint;
}
