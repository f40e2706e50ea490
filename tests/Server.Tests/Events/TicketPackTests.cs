/*
 * The pack of the flower path event is bought through its window and the till, first given up and
 * then paid for, and once left at the till until the event is over. Each test opens the window
 * from the event list and goes to the pack tab, because the card exists on that page.
 */
using TicketUI;

namespace Server.Tests;

public sealed class TicketPackTests : GameTest
{
    private static FlowerPathData Orchids => Hub.activeYlxxData!;

    [Fact]
    public void A_pack_whose_purchase_is_given_up_can_be_bought_once_and_a_title_in_it_never_again()
    {
        SetWeek(1);
        LaunchAs(SamplePlayer.Late);
        var window = OpenFromList<FlowerPathWindow>(Orchids);
        TapTab(window, HDModule.Pack);
        var card = (TicketKeepsakePack)window.Page<TicketPackNode>()!.packList.GetItem(1)!; // under the heading
        // The points are a number noted before the purchase, while title is the live object and
        // shows its later state.
        var (title, points) = (Hub.playerData.titles[25], Hub.vipDataRoot.totalVipPoint);

        Tap(card.buyBtn);
        Tap(Open<TillWindow>().viewNode.cancelBtn);
        Play(1);
        (Top as SimpleAlertWindow)?.CloseBtnEvent();
        Play(1);
        Assert.Equal((0, false), (Orchids.hdPoint, title.unlocked));

        Tap(card.buyBtn);
        Tap(Open<TillWindow>().viewNode.takeBtn);
        PlayUntil(() => title.unlocked);
        Play(1);
        Assert.Equal(
            (20, points + 50, 1, "已購完"),
            (Orchids.hdPoint, Hub.vipDataRoot.totalVipPoint, card.isDone.SelectedIndex, card.doneLabel.Text));

        // The reset lifts the limit on purchases, so the label changes from sold out to owned: the
        // title is still his.
        Orchids.packData.reset();
        Assert.Equal("已擁有", card.doneLabel.Text);
    }

    [Fact]
    public void Once_its_event_has_ended_a_pack_at_the_till_is_no_longer_sold()
    {
        SetWeek(1);
        LaunchAs(SamplePlayer.Mid);
        var window = OpenFromList<FlowerPathWindow>(Orchids);
        TapTab(window, HDModule.Pack);
        Tap(((TicketKeepsakePack)window.Page<TicketPackNode>()!.packList.GetItem(1)!).buyBtn);
        var till = Open<TillWindow>();

        // The week ends with the till still open, and the till has to close along with the event's
        // window.
        Skip(TimeSpan.FromDays(7));

        PlayUntil(() => !window.IsShowing);
        Play(1);
        Assert.False(till.IsShowing);
    }
}
