/*
 * Checks offers and codes that depend on what a player has already had: the doubled first
 * purchase, the daily limit, the first gift's offer after defeats, and gift codes. Most tests play
 * through the game's windows, while the last calls the server directly as two players to reach
 * limits that the screen would hide. Returning after no time or after a day separates what is kept
 * from what starts anew.
 */
namespace Server.Tests;

public sealed class StoreOfferTests : GameTest
{
    private const int DailyGems = 3001;

    private static StoreItemData Gems => Hub.storeDataRoot.datas[DailyGems];

    [Fact]
    public void The_months_first_gems_are_doubled_and_the_days_count_begins_anew_tomorrow()
    {
        LaunchAs(SamplePlayer.Mid);
        Play(1.5);
        var gems = Hub.totalGem;
        Hub.buyStoreItem(Gems, Gems.cost);
        Tap(Open<TillWindow>().viewNode.takeBtn);
        PlayUntil(() => !Gems.isPurchasing);
        Assert.Equal(gems + 120, Hub.totalGem); // the month's first purchases give double
        Assert.Equal(FirstPayStatus.Unlocked, Hub.storeDataRoot.firstPayStatus);

        ComeBack();
        Play(2);
        // The purchase uses up the day's limit, and a restart on the same day must not give it
        // back.
        Assert.Equal((true, 1), (Gems.cost.limit.inCooldown, Gems.moduleData!.currentBuyCountByDayAds));

        ComeBack(TimeSpan.FromDays(1));
        Play(2);
        Assert.Equal((false, 0), (Gems.cost.limit.inCooldown, Gems.moduleData!.currentBuyCountByDayAds));
        // The count of double rewards outlives the day, unlike the daily count: 1 against 0.
        Assert.Equal((1, 1), (Gems.curDoubleRewardCount, Hub.storeDataRoot.MerchantShelf!.offlineRefreshCount));
    }

    [Fact]
    public void The_third_defeat_of_a_day_brings_the_offer_of_the_first_gift_once()
    {
        LaunchAs(SamplePlayer.Mid);
        // The offer shows on the third round alone. Windows are closed after each round, so one
        // left open cannot pass for a new offer in the fourth.
        for (var defeat = 1; defeat <= 4; defeat++)
        {
            PlayUntil(static () => Fight.battleStatus == BattleStatus.WaveStay);
            Fight.triggerBattleFailAnime();
            PlayUntil(static () => Fight.battleStatus == BattleStatus.WaveStayGuide);
            Play(1);
            Assert.Equal(defeat == 3, Top is FirstPayWindow);
            Popups.HideAllWindow();
        }

        Assert.Equal(4, Hub.storeDataRoot.firstPayGuide.mainFailCount);
    }

    [Fact]
    public void A_gift_code_pays_once_however_it_is_written()
    {
        Launch("player");
        Open(new SettingWindow());
        Tells("請輸入正確的兌換碼！", () => Redeem("small-fry"));
        Tells("兌換碼已失效", () => Redeem("BIGFISH"));
        // Spaces around the code and small letters are accepted, whereas the hyphen above is not.
        // After the restart the same code in capitals counts as used, so the keys stay at 2.
        Redeem(" smallfry ");
        Open<RewardWindow>();
        Assert.Equal(2, Hub.resourceCount(Resource.Key2));

        ComeBack();
        Open(new SettingWindow());
        Tells("兌換碼已領取", () => Redeem("SMALLFRY"));
        Assert.Equal(2, Hub.resourceCount(Resource.Key2));

        static void Redeem(string code)
        {
            Fill("redeemLabel", code);
            Tap("redeemBtn");
        }
    }

    [Fact]
    public async Task A_code_is_used_up_by_others_and_guessing_is_stopped()
    {
        var (first, second) = (World.NewPlayer(), World.NewPlayer("device-2"));
        await first.Login(0);
        await second.Login(0);

        // The same player asking again gets status 0 too, so a repeated call is not an error for
        // him.
        Assert.Equal((0, 0), (await Use(first, "FIRSTCOME"), await Use(first, "FIRSTCOME")));
        for (var i = 0; i < 5; i++)
            Assert.NotEqual(0, await Use(second, "FIRSTCOME"));
        // The code itself is good, as its success 61 seconds later shows; it is the five failures
        // before it that cause the refusal.
        Assert.NotEqual(0, await Use(second, "TALLOWMERE"));
        Time.MoveClock(TimeSpan.FromSeconds(61));
        Assert.Equal(0, await Use(second, "TALLOWMERE"));

        // Returns the status from the answer's base info, where 0 means accepted.
        static async Task<int> Use(Player who, string code) => (await who.Call(
            "logic/api/v1/redeem/use", new Messages.RedeemUseReq { Baseinfo = who.Header, Data = new() { Code = code } },
            Messages.RedeemUseResp.Parser)).Baseinfo.Status;
    }
}
