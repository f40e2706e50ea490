/*
 * Buys goods for money through the till and checks that each payment is delivered once, whether it
 * is confirmed, cancelled, declined, late or unknown to the server. Take sets the failures to be
 * simulated, starts the order and accepts it at the till; the tests then play on until the order
 * has settled. Deliveries derives the number of cards received from the VIP points, and IsIdle
 * tells that no purchase is running and the loading cover is gone, so the next one may start.
 */
namespace Server.Tests;

public sealed class PurchaseTests : GameTest
{
    private static ShopProductConfig Card => Hub.shopProductConfigRoot.getConfig(1300)!;

    /// <summary>Each delivery of the card brings its points.</summary>
    private static int Deliveries => Hub.vipDataRoot.totalVipPoint / Card.VipPoint;

    private static bool IsIdle => !Hub.iapPurchasing && !Global.Instance.loadingNode!.show;

    [Fact]
    public void A_card_is_delivered_once_confirmed_and_pays_once_a_day()
    {
        Launch("player");
        Hub.buyIAP(Card);
        // The second call comes while the first order is still open and must not lead to a second
        // delivery.
        Hub.buyIAP(Card);
        var sheet = Open<TillWindow>().viewNode;
        Assert.StartsWith("戲銀 ", sheet.priceLabel.Text);
        Play(40); // he may think as long as he likes
        Tap(sheet.takeBtn);
        // The pattern demands exactly one order in the list, so a doubled order would keep this
        // from coming true.
        PlayUntil(() => Hub.iapDataRoot.instanceDatas is [{ status: IAPInstStatus.Ack }]);
        Assert.Equal((1, true, true), (Deliveries, IsIdle, Hub.isPurchasedUser()));
        // The day's gems must be in before they are counted, or the comparison after the restart
        // would see them as a second payment.
        PlayUntil(() => Hub.PatronCards[0].claimedToday);
        var gems = Hub.resourceCount(Resource.Gem);

        ComeBack();
        Play(4);
        Assert.Equal((1, gems), (Deliveries, Hub.resourceCount(Resource.Gem)));
        ComeBack(TimeSpan.FromDays(1));
        Play(4);
        Assert.Equal(gems + 50, Hub.resourceCount(Resource.Gem));
    }

    [Fact]
    public void Cancelled_declined_or_unanswered_grants_nothing_and_the_next_purchase_works()
    {
        Launch("player");
        Hub.buyIAP(Card);
        Open<TillWindow>();
        Press(Key.Escape);
        PlayUntil(() => IsIdle && IsOnMainScreen);

        Take("pay-declined");
        Tap(Open<SimpleAlertWindow>().CancelButton);
        ExpectError("purchase error, code: 5");
        PlayUntil(() => IsIdle && IsOnMainScreen);

        Take("pay-silent");
        // The wait for an answer ends between these two steps: after 28 the purchase is still
        // running, after 31 in all the alert is up.
        Play(28);
        Assert.False(IsIdle);
        Play(3);
        Confirm("遲遲沒有回音");
        PlayUntil(() => IsIdle && IsOnMainScreen);
        Assert.Equal(0, Deliveries);

        Take();
        PlayUntil(() => Deliveries == 1 && IsIdle);
    }

    [Fact]
    public void A_late_payment_is_delivered_once_at_the_next_start_or_the_next_try()
    {
        Launch("player");
        TakeUnanswered();
        ComeBack();
        PlayUntil(() => Deliveries == 1);
        Play(4);
        Popups.HideAllWindow(null);

        TakeUnanswered();
        // This call settles the late order instead of selling anew, hence a total of 2 and not 3,
        // even after the next restart.
        Hub.buyIAP(Card); // no second sheet
        PlayUntil(() => Deliveries == 2 && IsIdle);
        ComeBack();
        Play(2);
        Assert.Equal(2, Deliveries);

        static void TakeUnanswered()
        {
            Take("pay-late");
            Play(31);
            Confirm("遲遲沒有回音");
        }
    }

    [Fact]
    public void A_delivered_order_that_a_new_server_does_not_know_is_asked_about_once()
    {
        Launch("player");
        Hub.buyIAP(Card);
        var sheet = Open<TillWindow>();
        // The order is wiped while the till is open, so the game goes on to deliver and report
        // something the server has no record of. The long Play that follows would reveal repeated
        // questions.
        AtServer("DELETE FROM purchases; SELECT 0");
        var asked = 0;
        HttpUtils.Instance!.iapInstCompleteRequest.requestFailEvent += _ => asked++;
        Tap(sheet.viewNode.takeBtn);
        Play(60);
        Assert.Equal((1, 1), (Deliveries, asked));
    }

    [Fact]
    public void The_same_thing_is_sold_again_only_when_the_last_one_has_reached_the_server()
    {
        Launch("player");
        // While this request fails, the first card is delivered in the game but the server has not
        // heard of it, and a second sale is refused until the line works again.
        using var line = LineFor(HttpUtils.Instance!.packUpdateRequest, Fault.Gone);
        Take();
        PlayUntil(() => Deliveries == 1 && IsIdle);
        Popups.HideAllWindow(null);
        Hub.buyIAP(Card);
        Confirm("遲遲沒有回音");
        PlayUntil(() => IsIdle);

        line.FaultyCall = null;
        Take();
        PlayUntil(() => Deliveries == 2 && IsIdle);
    }

    [Fact]
    public void The_feature_with_the_longest_prefix_sells_and_what_it_cannot_deliver_stays_owed()
    {
        Launch("player");
        var (hasPack, given, failures) = (false, 0, 0);
        // Both prefixes match the card's type. The shorter one throws, so choosing it would not go
        // unnoticed.
        Hub.SellByPrefix(Card.Type[..1], (_, _) => throw new InvalidOperationException("the wrong seller"));
        // While hasPack is false, the count is not touched and the seller reports failure;
        // afterwards the same expression counts the delivery and yields true.
        Hub.SellByPrefix(Card.Type[..2], (_, _) => hasPack && ++given > 0, _ => failures++);
        Take();
        PlayUntil(() => failures == 1 && IsIdle);
        Assert.Equal($"onBuyIAPSucc.notfound:{Card.ProductIdentifier}", Assert.Single(TakeErrors().Distinct()));
        Assert.Equal(IAPInstStatus.VerifySucc, Hub.iapDataRoot.instanceDatas[0].status);

        hasPack = true;
        // Long enough for the owed order to be tried again without a new purchase.
        Play(32);
        Assert.Equal((1, IAPInstStatus.Ack), (given, Hub.iapDataRoot.instanceDatas[0].status));
    }

    [Fact]
    public void What_exceeds_the_days_ration_is_refused_until_tomorrow_but_smaller_things_are_sold()
    {
        // The bag leaves 850 - 600 = 250, too little for the handful's 360 but enough for the
        // pinch's 120. Had the cancelled handful counted, 360 + 600 would already have kept the
        // bag from being sold.
        const int Bag = 4002, Handful = 4001, Pinch = 3001; // worth 600, 360 and 120 of 850
        TillRation.IsSwitchedOff = false;
        Launch("player");
        Ask(Handful);
        Open<TillWindow>();
        Press(Key.Escape); // a cancelled order takes nothing from it
        PlayUntil(() => IsIdle && IsOnMainScreen);
        Buy(Bag);

        ComeBack();
        Ask(Handful);
        Confirm("明天再來");
        PlayUntil(() => IsIdle);
        Buy(Pinch);

        ComeBack(TimeSpan.FromDays(1));
        Buy(Handful);

        static void Ask(int product) => Hub.buyIAP(Hub.shopProductConfigRoot.getConfig(product)!);

        static void Buy(int product)
        {
            Ask(product);
            Tap(Open<TillWindow>().viewNode.takeBtn);
            // The count of 1 suffices because no product is bought twice in this test.
            PlayUntil(() => Hub.storeDataRoot.datas[product].totalPurchaseCount == 1 && IsIdle);
        }
    }

    private static void Take(params string[] failures)
    {
        // Set before the order starts, so that it applies to the whole purchase; without arguments
        // the list is empty and the purchase goes through.
        Failures.Set(failures);
        Hub.buyIAP(Card);
        Tap(Open<TillWindow>().viewNode.takeBtn);
    }
}
