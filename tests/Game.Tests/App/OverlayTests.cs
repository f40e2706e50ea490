/*
 * Checks what Global lays over the main screen: notices, the server's banner, the loading node
 * that holds back the back key, and the guide layer. Each test enters as a new player, then calls
 * Global directly or posts a notification, and looks at the nodes after some frames.
 */
namespace Game.Tests.App;

/// <summary>Toasts and other overlays above the main screen.</summary>
public sealed class OverlayTests : GameTest
{
    public OverlayTests() => EnterAs(SamplePlayer.New);

    private static Global App => Global.Instance;

    [Fact]
    public void Notices_of_one_moment_come_together_and_a_long_one_wraps_and_stays_longer()
    {
        foreach (var text in (string[])["one", "two"])
            App.showNoticeInformationNodeByString(text, Vector2.Zero, merge: true);
        // Code 0 has nothing to say and must not add an empty line to the merged text.
        App.showNoticeInformationNodeByErrorCode(0, merge: true);
        Play(0.2);
        Assert.Null(Told); // they wait while the opening story stops the game

        // Notices move with the game's time, so they appear only once it runs again.
        Time.Scale = 1;
        Play(0.2);
        Assert.Equal("one\ntwo", Told);
        var label = App.noticeInfoNode!.infoNode.titleLabel;
        Assert.InRange(label.Width, 1, 400);

        App.showNoticeInformationNodeByString(new string('长', 60), Vector2.Zero);
        // Sixty wide characters fill the greatest width and wrap, where the short lines above left
        // the label narrower.
        Assert.Equal(Global.NotificationInfoW, label.Width);
        // The long notice still stands after 2.5 seconds, while the short one is gone after 2.
        Play(2.5);
        Assert.True(App.noticeInfoNode.Visible);
        App.showNoticeInformationNodeByString("short", Vector2.Zero);
        Play(2);
        Assert.False(App.noticeInfoNode.Visible);
    }

    /// <summary>
    /// The clock stands about 2 seconds after the epoch when the banner is asked for. An end of 1
    /// is therefore past, an end of 0 sets no limit, and a maintenance that begins at 600 is
    /// announced beforehand.
    /// </summary>
    [Theory]
    [InlineData("notice", "", 0, 0, ServerStatus.None)]
    [InlineData("notice", "hello", 0, 0, ServerStatus.Notice)]
    [InlineData("notice", "hello", 0, 1, ServerStatus.None)]
    [InlineData("maintain", "", 600, 900, ServerStatus.WillNotice)]
    public void A_banner_stands_while_the_server_has_something_to_say(string type, string content, int begin, int end, ServerStatus status)
    {
        SetDate(DateTimeOffset.UnixEpoch); // the times count from there
        NTPManager.Instance.UseOwnClock();
        Play(2);
        App.reloadNotice(type, null, null, content, begin, end);
        Assert.Equal((status, status != ServerStatus.None), (App.serverStatus, App.maintainNode != null));
    }

    [Fact]
    public void The_back_key_waits_for_the_last_answer_of_the_server()
    {
        SettingManager.Instance.AddCommonPackage();
        App.CreateNetworkLoadingNode();
        var presses = 0;
        App.onClickQuitButtonEvent += () => presses++;
        // Waits are counted: two begin, then two end. After the first "false" one is still open,
        // so only the fourth press gets through. The check stands before each press, and the last
        // one is checked after the loop.
        foreach (var waits in (bool[])[true, true, false, false])
        {
            Assert.Equal(0, presses);
            NotificationCenter.Default.Post(NetworkNotification.NetworkLoading, null, waits);
            Press(Key.Escape);
        }

        Assert.Equal(1, presses);
    }

    [Fact]
    public void The_one_guide_layer_is_ready_over_the_windows_and_out_of_sight()
    {
        var layer = App.GuideLayer!;
        // Made visible first, so that the call below has to hide it again. It must also keep this
        // layer and not make a second one.
        layer.Visible = true;
        App.CreateGuideLayerNode();
        var window = new SimpleAlertWindow("", "");
        PopupManager.Instance.ShowWindow(window);
        Assert.Equal((layer, false, UIRoot.Instance.Size), (App.GuideLayer, layer.Visible, layer.Size));
        var order = UIRoot.Instance.Children.ToList();
        // The lower bound catches a window that is not among the children, whose index would be
        // -1. A later child lies above an earlier one.
        Assert.InRange(order.IndexOf(window), 0, order.IndexOf(layer));

        App.RemoveGuideLayerNode();
        Assert.Equal((false, true), (App.HadGuideLayer(), layer.IsDisposed));
    }
}
