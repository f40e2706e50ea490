/*
 * Draws one box and kills the game while the light is still moving. The draw is booked with the
 * tap, so points, drawn boxes and prize must be the same after the restart. Six weeks later the
 * board must be empty.
 */
using TicketUI;

namespace Server.Tests;

public sealed class DrawBoardRunTests : GameTest
{
    private static SummerHDData Boxes => Hub.summerHDData!;

    [Fact]
    public void Killed_while_the_light_hops_he_has_the_prize_once_and_six_weeks_later_the_boxes_are_closed()
    {
        SetWeek(3);
        LaunchAs(SamplePlayer.Late);
        Hub.addResource(Boxes.resourceType, 3);
        Play(1);
        var page = OpenFromList<SummerHDWindow>(Boxes).Page<DrawBoardPage>()!;
        Tap(page.GetChild<DrawFootNode>("footNode")!.drawBtn);
        // Single throws unless exactly one box is drawn, and so proves that one tap draws one.
        var slot = Boxes.Board.Drawn.Index().Single(static slot => slot.Item).Index;
        var prize = Boxes.Board.PrizeOf(slot)[0];
        // Taken before the light stops: the animation may not change what he has.
        var after = State();
        Play(0.5);

        KillAndComeBack();
        PlayUntil(() => Boxes.openData!.model != null);
        Assert.Equal(after, State());
        Assert.True(Boxes.Board.Drawn[slot]);

        ComeBack(TimeSpan.FromDays(42));
        PlayUntil(() => Boxes.openData!.model != null);
        Assert.Equal((0, 0), (Boxes.hdPoint, Boxes.Board.Drawn.Count(static isDrawn => isDrawn)));

        (int, int, double) State() =>
            (Boxes.hdPoint, Boxes.Board.Drawn.Count(static isDrawn => isDrawn), Hub.resourceCount(prize.rewardId));
    }
}
