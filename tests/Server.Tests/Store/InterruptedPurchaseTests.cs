/*
 * Kills the game at chosen moments of a real-money purchase and checks that the goods arrive
 * exactly once. VIP points are the measure, as each card adds a fixed number of them.
 * KillAndLaunch ends the game, restarts the server and plays until the main screen is free, so
 * recovery has had its chance before the totals are compared. The last test breaks the upload
 * instead and lets the same account go on from another client.
 */
namespace Server.Tests;

public sealed class InterruptedPurchaseTests : GameTest
{
    private static ShopProductConfig Card => Hub.shopProductConfigRoot.getConfig(1300)!;

    [Fact]
    public void Killed_in_any_frame_of_a_purchase_the_player_has_what_he_took_exactly_once()
    {
        Launch("player");
        // The till is opened but nothing is taken, so no points may appear whatever the number of
        // frames before the kill.
        for (var frames = 0; frames < 3; frames++)
        {
            Hub.buyIAP(Card);
            Frames(frames);
            KillAndLaunch();
            Assert.Equal(0, Hub.vipDataRoot.totalVipPoint);
        }

        // At the tap, while the sheet closes, and in each frame from the till's report to the server's confirmation.
        var taken = 0;
        int?[] moments = [null, 0, 1, 2, 3, 4, 70];
        // KILL_ROUNDS replaces the default of one round per moment; further rounds go through the
        // moments again.
        var rounds = int.TryParse(Environment.GetEnvironmentVariable("KILL_ROUNDS"), out var asked) ? asked : moments.Length;
        while (taken < rounds)
        {
            var framesAfterSheet = moments[taken % moments.Length];
            Hub.buyIAP(Card);
            var sheet = Open<TillWindow>();
            Tap(sheet.viewNode.takeBtn);
            // Counts as bought from the tap on, even if the game dies in the same frame. Comparing
            // the running total shows a lost purchase as well as a doubled one.
            taken++;
            // With null the loop is skipped and the kill follows the tap directly. With 2, it
            // waits until the sheet is gone and then plays two more frames.
            while (framesAfterSheet != null && !sheet.IsDisposed)
                Frames(1);
            Frames(framesAfterSheet ?? 0);
            KillAndLaunch();
            Assert.Equal(taken * Card.VipPoint, Hub.vipDataRoot.totalVipPoint);
            // The store may hold no purchase that still waits for delivery, or it would be paid
            // again.
            Assert.Empty(StoreManager.Instance.GetPurchasedData());
        }
    }

    [Fact]
    public void Killed_at_the_delivery_of_his_first_purchase_he_still_gets_the_gift_for_it()
    {
        Launch("player");
        Hub.buyIAP(Card);
        Tap(Open<TillWindow>().viewNode.takeBtn);
        // Stops as soon as the points are there, when the rest of the delivery may not be saved
        // yet.
        PlayUntil(static () => Hub.vipDataRoot.totalVipPoint > 0);
        KillAndLaunch();
        Assert.Equal((Card.VipPoint, FirstPayStatus.Unlocked), (Hub.vipDataRoot.totalVipPoint, Hub.storeDataRoot.firstPayStatus));
    }

    [Theory]
    [InlineData("after a crash")]
    [InlineData("while his game runs on")]
    public void What_was_delivered_but_not_uploaded_comes_again_if_the_player_went_on_elsewhere(string when)
    {
        Launch("player");
        var elsewhere = World.NewPlayer(DeviceUtils.GetDeviceUniqueIdentifier());
        // Same device id and same user id, so the server takes this client for the player himself.
        elsewhere.Id = Account.userId!;
        var arrived = false;
        Hub.UploadNow(well => arrived = well);
        // The server must have a complete save before the line is cut, so that only the purchase
        // is missing from it.
        PlayUntil(() => arrived);
        // Only the request that uploads saves fails. The purchase is delivered in the game, but
        // the server's copy does not learn of it.
        using (LineFor(HttpUtils.Instance!.packUpdateRequest, Fault.Gone))
        {
            Hub.buyIAP(Card);
            Tap(Open<TillWindow>().viewNode.takeBtn);
            Play(20);
            Assert.Equal(Card.VipPoint, Hub.vipDataRoot.totalVipPoint);
            if (when == "after a crash")
                Kill();
            TestServer.Wait(() => elsewhere.Login(1));
            // Dated one minute ahead, so this save is newer than what the first game holds and
            // wins over it.
            var saved = TestServer.Wait(() => elsewhere.Save("player", "{}", Now.AddMinutes(1).ToUnixTimeSeconds()));
            Assert.Equal(0, saved.Baseinfo?.Status ?? 0);
            if (when == "while his game runs on")
            {
                // The game still running is told of the conflict by an alert.
                Open<BattleAlertWindow>();
                Play(20);
            }
        }

        BeginLaunch("player");
        PlayUntil(() => SamplePlayer.IsOnMainScreen);
        // The first pass shows that the card's points came back once, the second that another
        // start does not add them again.
        for (var start = 0; start < 2; start++)
        {
            Play(20);
            Assert.Equal(Card.VipPoint, Hub.vipDataRoot.totalVipPoint);
            KillAndLaunch();
        }
    }

    /// <summary>The server starts anew too.</summary>
    private void KillAndLaunch()
    {
        Kill();
        World.RestartAndWait();
        BeginLaunch("player");
        PlayUntil(() => SamplePlayer.IsOnMainScreen);
        Play(3);
        // Closes at most five layers of windows; if the main screen is still covered after that,
        // the assertion fails instead of looping on.
        for (var windows = 0; windows < 5 && !IsOnMainScreen; windows++) // one may wait behind another
        {
            Popups.HideAllWindow(null);
            Play(1);
        }

        Assert.True(IsOnMainScreen);
    }
}
