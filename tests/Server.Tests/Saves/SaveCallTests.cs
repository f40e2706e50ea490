/*
 * Checks that acts of the player arrive once in the server's saved game although the upload call
 * is disturbed. Each test names an act, a number that it changes and often a preparation, and
 * hands them to IsKept. That brings game and server to the same number, lets HappensOnce run the
 * act and upload under the fault, and compares both sides in units of the act's own change. An act
 * may run repeatedly, so each picks something not yet taken.
 */
namespace Server.Tests;

/// <summary>What a player does by himself reaches the server with the next upload. Here that has a bad line.</summary>
public sealed class SaveCallTests : GameTest
{
    [Theory, Call("pack/update")]
    public void A_mail(string call)
    {
        LaunchAs(SamplePlayer.Mid);
        MailInstance mail = null!;
        // The preparation sets the mail that the act claims, so it has to run first and makes a
        // new mail each time.
        IsKept(call, Resource.Gem, () => Hub.claimMail(mail), () => mail = Hub.addMailByReward([new(SimpleRewardType.Resource, Resource.Gem, 7)]));
    }

    [Theory, Call("pack/update")]
    public void A_day_of_the_calendar(string call)
    {
        LaunchAs(SamplePlayer.Mid);
        Skip(TimeSpan.FromDays(27)); // missed days can be signed later
        // Looks for the day at each run, since a day claimed before no longer matches. Only days
        // with gems count, because gems are what is measured.
        IsKept(call, Resource.Gem, static () => Hub.claimSignIn(Hub.signInDataRoot!.currData!.rewardList.First(
            static day => !day.claimed && day.config.reward.Any(IsGems))));
    }

    [Theory, Call("pack/update")]
    public void A_draw_of_an_event(string call)
    {
        SetWeek(1);
        LaunchAs(SamplePlayer.Late);
        // Moves on with each draw, so that a repeated act takes the next stop of the tree and not
        // one already drawn.
        var drawn = 0;
        IsKept(
            call, Hub.activeYlxxData!.resourceType,
            () => Hub.ClaimFlowerNode(Hub.activeYlxxData!, Hub.activeYlxxData!.lotteryData.treeData.Stops[drawn++]),
            static () => Hub.addResource(Hub.activeYlxxData!.resourceType, 1));
    }

    [Theory, Call("pack/update")]
    public void A_row_of_the_battle_pass(string call)
    {
        LaunchAs(SamplePlayer.Mid);
        Give("bpActivateObj", 1);
        // The row must hold gems on the paid track, or the measured number would not change. The
        // preparation adds the pass points first.
        IsKept(
            call, Resource.Gem, static () => Main.ClaimOnTrack(Hub.bpDataRoot, Hub.bpDataRoot.currData!.rewardList.First(
                static row => !row.paid && row.RewardOn(RewardTrack.Paid).Any(IsGems)), RewardTrack.Paid, Main.uiNode.bpBtn),
            static () => Hub.addBPCount(5000));
    }

    [Theory, Call("pack/update")]
    public void Goods_for_gems(string call)
    {
        LaunchAs(SamplePlayer.Mid);
        var bought = 0;
        IsKept(
            call, Resource.Gem, () =>
            {
                // The filter runs anew each time and bought++ steps to the next item: the first
                // run buys the first match, the second run the second.
                var item = Hub.storeDataRoot.datas.Values.Where(static item => item.cost.isGemCost && item.config.chestConfig == null).ElementAt(bought++);
                Hub.buyStoreItem(item, item.cost);
            },
            static () => Hub.addResource(Resource.Gem, 5000));
    }

    [Theory, Call("pack/update")]
    public void A_reset(string call)
    {
        LaunchAs(SamplePlayer.Mid);
        // A reset is measured by its own counter and not by a resource, so both readers are given
        // here: one for the hub, one for the path in the saved game.
        IsKept(
            call, static () => Hub.resetCount, static save => save.dictionaryValue("reset").doubleValue("count"), static () =>
            {
                Tap(Main.uiNode.trainingTabBtn);
                Tap(Main.uiNode.trainingNode.trainingNode.resetNode.btn);
                Tap(Open<ResetWindow>().viewNode.btn);
                Open<RewardWindow>().CloseBtnEvent();
                // The reset goes on after the reward window closes. Uploading before it ends could
                // miss part of it.
                PlayUntil(static () => !Fight.inReset && IsOnMainScreen);
            },
            static () =>
            {
                Skip(TimeSpan.FromHours(1));
                Hub.addEnergyCount(Energy.Reset, 1);
                GoTo(60);
            });
    }

    [Theory, Call("pack/update")]
    public void A_breakthrough(string call)
    {
        LaunchAs(SamplePlayer.Mid);
        // Measured by the energy that the breakthrough uses, so the change is negative. IsKept
        // divides by the change, and the result is 1 all the same.
        IsKept(
            call, static () => Hub.breakthroughData.energyData.basic.currentCount,
            static save => save.dictionaryValue("energy").dictionaryValue("data").dictionaryValue($"{Energy.Normal}").dictionaryValue("basic")
                .doubleValue("currentCount"),
            static () =>
            {
                Tap(Open(new BreakthroughPrepareWindow()).viewNode.btn);
                Open<BreakthroughWindow>();
                var prize = Open<RewardWindow>();
                Play(1);
                prize.CloseBtnEvent();
                PlayUntil(static () => IsOnMainScreen);
            },
            static () =>
            {
                Hub.addEnergyCount(Energy.Normal, 1);
                GoTo(1);
            });
    }

    private static bool IsGems(SimpleRewardConfig reward) => reward is { rewardType: SimpleRewardType.Resource, rewardId: Resource.Gem };

    /// <summary>
    /// Closes windows until the main screen is free, then waits until the fight rests at the wanted
    /// stage, so that the next taps meet a settled screen.
    /// </summary>
    private static void GoTo(int stage)
    {
        PlayUntil(static () =>
        {
            Popups.HideAllWindow();
            return IsOnMainScreen;
        });
        DevSteps.GoToStage(stage);
        PlayUntil(() => Fight.battleStatus == BattleStatus.WaveStay && Fight.displayStage == stage);
    }

    /// <summary>
    /// For acts that change a resource: reads its count from the hub and from the same entry of the
    /// saved game.
    /// </summary>
    private void IsKept(string call, int resource, Action act, Action? prepare = null) => IsKept(
        call, () => Hub.resourceCount(resource),
        save => save.dictionaryValue("resource").dictionaryValue("data").dictionaryValue($"{resource}").doubleValue("count"), act, prepare);

    /// <param name="owned">A number that changes with the player's act.</param>
    /// <param name="saved">The same number in the server's saved game.</param>
    private void IsKept(string call, Func<double> owned, Func<Dictionary<string, object?>, double> saved, Action act, Action? prepare)
    {
        // The change starts at 1, so that the pair below can be read before the act has run
        // without a division by zero.
        var (before, change) = (0.0, 1.0);
        HappensOnce(
            call, () =>
            {
                act();
                // Taken from the act itself, so tests need not know amounts. With 7 gems won, 107
                // - 100 gives 7, and both sides read 1 when it counted once, 0 when it was lost
                // and 2 when it counted twice.
                change = owned() - before;
                Assert.NotEqual(0, change);
                Hub.UploadNow();
            },
            () => ((owned() - before) / change, (saved(SavedGame()) - before) / change),
            prepare: () =>
            {
                prepare?.Invoke();
                // An upload already under way has to end first. Then everything is uploaded and
                // the server must show the same number, or the old difference would be taken for
                // an effect of the act.
                PlayUntil(() => Hub.packStatus != PackStatus.Stay);
                Hub.UploadNow();
                PlayUntil(() => saved(SavedGame()) == owned());
                before = owned();
            });
    }

    /// <summary>
    /// Asks the server directly with the game's own id and token, so the result does not depend on
    /// what the game believes it has uploaded.
    /// </summary>
    private Dictionary<string, object?> SavedGame() => JsonParse.DeserializeObject(TestServer.Wait(
        () => new Player(World.Running.Address, "") { Id = Account.userId!, Token = HttpConfig.userToken! }.Load()))!;
}
