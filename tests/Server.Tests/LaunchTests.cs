/*
 * Launches the game again and again, mostly against a server whose answers can be spoilt one call
 * at a time. A test names a call in way.FaultyCall and a kind of failure in way.Fault, starts the
 * loading, and plays frames until the launch reaches the state it waits for. It then clears
 * FaultyCall, or moves it to a later call, and the launch must end in the main scene. Tests about
 * the saved game begin with SaveSomething, which makes a launch of its own and uploads a flag, and
 * end with AssertSaved, which looks for the same player and that flag.
 */
using EducationUI;
using LoadingUI;

namespace Server.Tests;

/// <summary>From the loading screen to the main scene, with the real server behind one that can go wrong.</summary>
[BeginsFirst]
public sealed class LaunchTests : LaunchTest
{
    /// <summary>What a launch with an update asks for, in this order.</summary>
    private static readonly string[] Calls =
    [
        "cloud/sysconfig/get", "cloud/notice/notice", "logic/account/login", "cdn/3/PatchManifest.bytes", $"cdn/3/{PathTool.GetBundleRelationName()}",
        $"cdn/3/{HeroFile}", "logic/user/get", "cloud/user/get", "logic/sysLogicConfig/get", "logic/account/block", "logic/rewardChannel/get",
    ];

    /// <summary>
    /// SaveSomething ends inside a running game, so the second StartLoading is the restart, and
    /// what AssertSaved reads has to come from the server or from what the launch keeps.
    /// </summary>
    [Fact]
    public void The_saved_game_comes_back_after_a_restart()
    {
        var user = SaveSomething();

        StartLoading();
        PlayUntil(() => IsThere);
        AssertSaved(user);
    }

    /// <summary>
    /// One failed call must stop the launch at an alert, short of the main scene, and a single
    /// click on its button must then be enough.
    /// </summary>
    [Theory]
    [InlineData("cloud/sysconfig/get", Fault.Refuse)]
    [InlineData("cloud/sysconfig/get", Fault.Break)]
    [InlineData("cloud/notice/notice", Fault.Refuse)]
    [InlineData("logic/account/login", Fault.Refuse)]
    [InlineData("logic/account/login", Fault.Break)]
    [InlineData("logic/user/get", Fault.Refuse)]
    [InlineData("logic/user/get", Fault.Break)]
    [InlineData("cloud/user/get", Fault.Refuse)]
    [InlineData("logic/account/block", Fault.Refuse)]
    [InlineData("logic/rewardChannel/get", Fault.Break)]
    public void Whatever_goes_wrong_the_player_hears_of_it_and_tries_again(string call, Fault fault)
    {
        (way.FaultyCall, way.Fault) = (call, fault);
        StartLoading();
        // OnShowWindow is awaited too, so the button is not clicked while the alert is only being
        // opened.
        PlayUntil(() => PopupManager.Instance.GetTopWindow() is SimpleAlertWindow { OnShowWindow: true });
        Assert.False(IsThere);

        // The call works again before the click, so the try that the click starts can succeed.
        way.FaultyCall = null;
        ((SimpleAlertWindow)PopupManager.Instance.GetTopWindow()!).ConfirmButton.Clicked.Raise();
        PlayUntil(() => IsThere);
    }

    /// <summary>
    /// The token is swapped for one the server does not know while the launch waits at an alert.
    /// Trying again can then only succeed through a new login, which has to lead to the same
    /// player.
    /// </summary>
    [Theory]
    [InlineData("cloud/user/get", LoadingStep.StepCloudGetByServer)]
    [InlineData("logic/user/get", LoadingStep.StepUserGetByServer)]
    public void A_login_that_ends_during_the_loading_is_made_again(string call, LoadingStep step)
    {
        var user = SaveSomething();
        (way.FaultyCall, way.Fault) = (call, Fault.Break);
        StartLoading();
        // Both calls come after the login in the order of Calls, so by this step there is a token
        // to replace.
        PlayUntil(() => Alert != null && Loading?.loadingStep == step);

        (HttpConfig.userToken, way.FaultyCall) = ("no longer known", null);
        TryAgainUntil(() => IsThere);
        AssertSaved(user);
    }

    [Fact]
    public void A_silent_server_is_named_while_the_player_waits()
    {
        (way.FaultyCall, way.Fault) = ("logic/user/get", Fault.Silence);
        StartLoading();
        // The label is looked up only now, because the cast below needs the loading window to be
        // on top.
        PlayUntil(() => Where == nameof(LoadingStep.StepUserGetByServer));
        var label = ((LoadingNode)UIRoot.Instance.TopWindow!.Content!).adapterNode.loadingProgressLabel;
        PlayUntil(() => label.Text.StartsWith("正在載入存檔", StringComparison.Ordinal));
        // No button is clicked here: the launch has to go on by itself once the server answers.
        way.FaultyCall = null;
        PlayUntil(() => IsThere);
    }

    /// <summary>
    /// The first request is due after 60 seconds and is refused, which must leave the closed
    /// channels alone. The next is due after only 5 seconds, and its answer empties the list.
    /// </summary>
    [Fact]
    public void Closed_channels_are_asked_for_again_and_stay_closed_until_the_server_answers()
    {
        StartLoading();
        PlayUntil(() => IsThere);
        var closed = RewardChannelDataHandler.Instance.dataRoot.forbiddenChannel;
        // Closed by hand, so that an empty list at the end proves that the answer was taken over.
        closed.Add(RewardChannel.Mail);
        var asker = new RewardChannelRequestObj();
        asker.start();
        (way.FaultyCall, way.Fault) = ("logic/rewardChannel/get", Fault.Refuse);
        AsksAfter(60);
        Assert.NotEmpty(closed);
        way.FaultyCall = null;
        AsksAfter(5);
        Assert.Empty(closed);

        // Checks the exact second: for 60, the request object is still idle after 59 and asks at
        // the next one. It returns when the request is over, so the following wait starts from
        // zero.
        void AsksAfter(float seconds)
        {
            asker.update(seconds - 1);
            Assert.Equal(RewardChannelRequestStatus.Idle, asker.status);
            asker.update(1);
            Assert.Equal(RewardChannelRequestStatus.Request, asker.status);
            PlayUntil(() => asker.status == RewardChannelRequestStatus.Idle);
        }
    }

    /// <summary>
    /// Breaks every call of a launch one after the other. In each round the current call fails, the
    /// fault moves to the next call, and the repeated try gets one step further, until the last
    /// call hands over null and nothing fails any more.
    /// </summary>
    [Theory]
    [InlineData(Fault.Refuse)]
    [InlineData(Fault.Break)]
    [InlineData(Fault.Gone)]
    [InlineData(Fault.Lost)]
    public void Each_step_may_fail_in_turn_and_the_saved_game_is_still_there(Fault fault)
    {
        var user = SaveSomething();
        Publish(2, StrongerHero);
        way.Fault = fault;

        // The time is asked for beside the other steps, so it gets a launch of its own.
        foreach (var calls in new[] { ["cloud/ntp/time"], Calls })
        {
            // This compares references, so it is true just for the second pass. Version 3 has to
            // be out by then, because the download paths in Calls contain cdn/3.
            if (calls == Calls)
                Publish(3, new Change(HeroFile, "\"health\":400", "\"health\":700"));
            way.FaultyCall = calls[0];
            BePatient(fault != Fault.Lost);
            StartLoading();
            // Pairs each call with its follower and the last with null. The list with the time
            // alone gives one pair, the time and null.
            foreach (var (call, next) in calls.Zip([.. calls[1..], null]))
            {
                if (call == "logic/sysLogicConfig/get") // the game can do without
                {
                    // This failure raises no alert to wait for, so arriving at the next step is
                    // the sign that it was passed over.
                    TryAgainUntil(() => Loading?.loadingStep == LoadingStep.StepAccountBlock);
                    way.FaultyCall = next;
                    continue;
                }

                // An alert alone could still be the one for the call before; LastFaultyCall ties
                // it to this one.
                TryAgainUntil(() => Alert != null && way.LastFaultyCall == call);
                Assert.False(IsThere);
                // Moved before the retry, so that the repeated call succeeds and the one after it
                // fails.
                way.FaultyCall = next;
                BePatient(true);
                TryAgain();
                // Patience is withheld only while a lost call is awaited. After the last call
                // nothing is left to fail, so it stays on.
                BePatient(fault != Fault.Lost || next == null);
            }

            TryAgainUntil(() => IsThere);
        }

        AssertSaved(user);
        // 700 comes from version 3, so the update was installed although each of its downloads had
        // failed once.
        Assert.Equal(700, HeroHealth);
        ExpectUpdateErrors();
    }

    [Fact]
    public void Each_slow_step_is_named_and_goes_on_by_itself()
    {
        Publish(3, StrongerHero);
        string[] calls = [.. Calls.Where(call => call != $"cdn/3/{HeroFile}")]; // a download shows its megabytes instead
        (way.FaultyCall, way.Fault) = (calls[0], Fault.Silence);
        StartLoading();
        foreach (var (call, next) in calls.Zip([.. calls[1..], null]))
        {
            // Needs both signs, since the label alone could belong to another call.
            PlayUntil(() => way.LastFaultyCall == call && Label.StartsWith("正在", StringComparison.Ordinal));
            way.FaultyCall = next;
            // The notice has to go before the next round, or it would pass for that of the next
            // call. At StepHotFix this is not waited for.
            PlayUntil(() => !Label.StartsWith("正在", StringComparison.Ordinal) || Loading!.loadingStep == LoadingStep.StepHotFix);
        }

        PlayUntil(() => IsThere);
    }

    [Theory]
    [InlineData(Fault.Refuse)]
    [InlineData(Fault.Break)]
    public void Without_the_time_the_player_is_asked_once_and_no_more_when_it_comes(Fault fault)
    {
        (way.FaultyCall, way.Fault) = ("cloud/ntp/time", fault);
        StartLoading();
        // Four requests show that the game keeps asking in the background, while the player still
        // sees a single alert.
        PlayUntil(() => way.Asked.Count(asked => asked.EndsWith("ntp/time", StringComparison.Ordinal)) >= 4);
        Assert.Single(UIRoot.Instance.Children.OfType<SimpleAlertWindow>());

        way.FaultyCall = null;
        // The alert has to vanish without a click once the time is known.
        PlayUntil(() => IsThere && !UIRoot.Instance.Children.OfType<SimpleAlertWindow>().Any());
    }

    [Fact]
    public async Task A_server_that_was_away_is_found_again()
    {
        var user = SaveSomething();
        StartLoading(World.Running.Address);
        // By this step the login is done, so the server goes away in the middle of a launch.
        PlayUntil(() => Loading?.loadingStep == LoadingStep.StepUserGetByServer);

        await World.Restart(meanwhile: () => PlayUntil(() => Alert != null));
        TryAgainUntil(() => IsThere);

        AssertSaved(user);
    }

    [Fact]
    public void A_transition_covers_the_screen_until_a_new_main_screen_is_there()
    {
        StartLoading(withMainScreen: true);
        PlayUntil(() => IsThere && Loading == null);
        var before = EducationNode.Instance;

        PopupManager.Instance.ReloadTransitionScene(SceneName.Education, TransitionType.Scene);
        // No frame is played between the call and this check, so the cover must be there at once.
        var cover = Assert.Single(UIRoot.Instance.Children.OfType<TransitionWindow>());
        PlayUntil(() => !cover.IsShowing);

        Assert.True(EducationNode.Instance is { hadStartBattleOver: true } after && after != before);
    }

    [Fact]
    public void No_window_of_the_last_visit_outlives_a_new_login()
    {
        StartLoading(withMainScreen: true);
        PlayUntil(() => IsThere && Loading == null);
        // Forty entries are more than one page holds, so closing this window would open another,
        // which must not reach the loading screen either.
        var rewards = Enumerable.Range(1, 40).Select(count => new SimpleRewardConfig(SimpleRewardType.Resource, Resource.Gem, count));
        PopupManager.Instance.ShowWindow(new RewardWindow([.. rewards])); // a second page follows when it closes

        PopupManager.Instance.ReloadLoadingScene();
        PlayUntil(() => Loading != null);
        Assert.IsType<LoadingWindow>(Assert.Single(UIRoot.Instance.Children.OfType<Window>()));
    }

    private static void AssertSaved(string? user) =>
        Assert.Equal((user, true), (AccountDataHandler.Instance.dataRoot.userId, ChapterDataHandler.Instance.dataRoot.needAutoAttack));

    /// <returns>The id of the player whose game is saved.</returns>
    private string? SaveSomething()
    {
        // Leaves the game running in the main scene, so the caller has to start a new launch to
        // test the saved state.
        StartLoading();
        PlayUntil(() => IsThere);
        var table = DatabaseManager.Instance.getEncryptValue("""{"needAutoAttack":true}""", "");
        var upload = HttpUtils.Instance.packUpdateRequest;
        upload.request(new Dictionary<string, string> { ["chapter"] = table }, 50);
        // Without this wait the caller could restart before the server has the upload.
        PlayUntil(() => upload.status == HttpStatus.Succ);
        return AccountDataHandler.Instance.dataRoot.userId;
    }
}
