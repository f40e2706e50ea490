/*
 * Plays the start scene against a server whose answer the test holds in its hands.
 * StartController.Register takes the function that asks for the server, and must be called before
 * the scene is loaded. The tests then drive frames and watch the order of events: first the
 * picture, then the question to the server, then the Loading scene, or a window when the server
 * can't start.
 */
using Engine.Sound;
using Game.App;
using StartUI;

namespace Game.Tests.App;

public sealed class StartTests : GameTest
{
    [Fact]
    public void The_first_picture_does_not_wait_for_the_server()
    {
        var isAsked = false;
        StartController.Register(() =>
        {
            isAsked = true;
            return new PendingResult<ServerStart>();
        });
        SceneLoader.Load(nameof(SceneName.Start));
        Frames(1);
        Assert.False(isAsked);
        Frames(1);
        Assert.True(isAsked);
    }

    [Fact]
    public void The_loading_begins_behind_the_name_which_stands_for_its_second()
    {
        var server = new PendingResult<ServerStart>();
        server.Finish(new ServerStart(true));
        StartController.Register(() => server);
        // An empty scene is enough, as only the moment of its beginning matters.
        SceneLoader.Register((int)SceneName.Loading, nameof(SceneName.Loading), static () => { });
        SceneLoader.Load(nameof(SceneName.Start));

        PlayUntil(static () => SceneLoader.Active?.Index == (int)SceneName.Loading);
        // The two ranges don't overlap: Loading is active before 0.9 seconds, while the StartNode
        // stays on the screen until at least 1.
        Assert.InRange(Time.SinceStart, 0.4, 0.9);
        Assert.DoesNotContain(ModuleManager.Instance.moduleConfigs, static module => !module.Value.configLoaded);
        PlayUntil(static () => !UIRoot.Instance.Children.OfType<StartNode>().Any());
        Assert.InRange(Time.SinceStart, 1, 1.2);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void While_another_thread_reads_the_configuration_the_game_asks_no_module_whatever_the_player_does(bool closes)
    {
        // Holds the reading thread until the player has done everything below.
        using var goOn = new ManualResetEventSlim();
        FoeDataHandler? read = null;
        StartController.Register(() =>
        {
            _ = ReadingThread.Run(() =>
            {
                goOn.Wait();
                return read = FoeDataHandler.Instance;
            });
            return new PendingResult<ServerStart>();
        });
        // Reports one thread as held up for as long as the gate is shut. The property is static,
        // so AtEnd clears it for the tests that follow.
        MainThread.CountHeldUp = () => goOn.IsSet ? 0 : 1;
        AtEnd(static () => MainThread.CountHeldUp = null);
        SceneLoader.Load(nameof(SceneName.Start));
        Frames(2);
        // While the reading thread is at work, asking for a module on this thread throws instead
        // of making a second one.
        Assert.Throws<InvalidOperationException>(static () => FoeDataHandler.Instance);

        // Touch, back key, leaving, returning and a second of play follow while the gate is still
        // shut. Any of them that asked for a module would meet the same exception.
        Touch(InputKind.TouchBegan, UIRoot.Instance.Size / 2);
        Press(Key.Escape);
        AppLife.Leave();
        AppLife.Return();
        Play(1);
        if (closes)
            AppLife.Close();
        goOn.Set();
        // The gate must be open before this wait, and the wait must be over before "read" is
        // compared, since the other thread assigns it.
        MainThread.WaitForWork();
        Assert.Same(read, FoeDataHandler.Instance);
    }

    [Fact]
    public void The_message_that_the_server_cannot_start_is_heard()
    {
        var server = new PendingResult<ServerStart>();
        server.Finish(new ServerStart(false, ServerStart.UnknownTrouble, "/srv"));
        StartController.Register(() => server);
        SceneLoader.Load(nameof(SceneName.Start));

        PlayUntil(static () => PopupManager.Instance.GetTopWindow() is SimpleAlertWindow);
        // The window's sounds have to be there already, though the Loading scene was never
        // reached.
        Assert.NotNull(AudioPlayer.ClipOf(CommonDefine.PopupWindowSFX));
        Assert.Equal(CommonDefine.ButtonClickSFX, UIDefaults.ButtonSound);
    }

    [Fact]
    public void Who_finds_his_friends_server_switched_off_can_play_on_his_own()
    {
        var (theirs, own) = (new PendingResult<ServerStart>(), new PendingResult<ServerStart>());
        // The first function answers for the friend's server, the second for the player's own. The
        // cancel button leads to the second, whose good answer lets the loading begin.
        theirs.Finish(new ServerStart(false, ServerStart.UnknownTrouble, "https://play.example"));
        own.Finish(new ServerStart(true));
        StartController.Register(() => theirs, () => own);
        var isLoading = false;
        SceneLoader.Register((int)SceneName.Loading, nameof(SceneName.Loading), () => isLoading = true);
        SceneLoader.Load(nameof(SceneName.Start));

        var question = Open<SimpleAlertWindow>();
        Assert.Equal("先在本機玩", question.CancelButton.Text);
        Tap(question.CancelButton);
        PlayUntil(() => isLoading);
    }
}
