namespace Server.Tests;

/// <summary>The player logs in on another machine while his game runs here.</summary>
public sealed class SecondLoginTests : GameTest
{
    [Theory]
    [InlineData("in battle")]
    [InlineData("behind a window")]
    [InlineData("while it saves power")]
    [InlineData("during the tutorial")]
    public void The_first_game_stops_within_seconds_and_loses_nothing(string when)
    {
        if (when == "during the tutorial")
        {
            FollowsGuides = true;
            Launch("new");
            FollowGuide(GuideId.Strikes, untilStep: 0);
        }
        else
        {
            LaunchAs(SamplePlayer.Mid);
            if (when == "behind a window")
                Open(new SettingWindow());
            else if (when == "while it saves power")
                Main.enterPowerSavingMode();
            Play(2);
        }

        Give("gem", 1_000_000);
        var gems = Hub.resourceCount(Resource.Gem);

        var other = World.NewPlayer(DeviceUtils.GetDeviceUniqueIdentifier());
        other.Id = Account.userId!;
        TestServer.Wait(() => other.Login(1));
        var begun = Time.SinceStart;
        var alert = Open<BattleAlertWindow>();
        Assert.InRange(Time.SinceStart - begun, 0, 7);
        Assert.Contains("其他裝置", alert.mainNode!.adapterNode.contentNode.contentLabel.Text);
        Assert.True(Main.paused);
        Assert.False(Main.powerSavingObject!.isShown);

        Press(Key.Escape);
        Play(60, framesPerSecond: 10);
        Assert.Same(alert, Top);
        Reloads(() => Tap(alert.ConfirmButton));
        Assert.Equal(gems, Hub.resourceCount(Resource.Gem));
    }

    [Fact]
    public void A_login_that_the_server_has_forgotten_is_renewed_each_time()
    {
        LaunchAs(SamplePlayer.Mid);
        for (var time = 0; time < 2; time++)
        {
            HttpConfig.userToken = "forgotten";
            Play(7);
            Assert.NotEqual("forgotten", HttpConfig.userToken);
        }
    }

    [Fact]
    public void A_refused_call_from_before_his_own_new_login_stops_nothing()
    {
        LaunchAs(SamplePlayer.Mid);
        var upload = HttpUtils.Instance.packUpdateRequest;
        using var line = LineFor(upload, Fault.Silence);
        Give("gem", 1_000_000);
        Hub.UploadNow();
        PlayUntil(() => line.LastFaultyCall != null);
        Reloads(Popups.ReloadLoadingScene);
        var gems = Hub.resourceCount(Resource.Gem);

        line.FaultyCall = null;
        PlayUntil(() => upload.status != HttpStatus.Send);
        Play(10);
        Assert.True(IsOnMainScreen);
        var arrived = false;
        Hub.UploadNow(well => arrived = well);
        PlayUntil(() => arrived);
        ComeBack();
        Assert.Equal(gems, Hub.resourceCount(Resource.Gem));
    }
}
