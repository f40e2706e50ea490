/*
 * Tests the services around the game: links from outside, statistics, shared pictures, the console
 * key, reminders and crash reports. The tests are independent of each other, and those that need a
 * running game enter as the mid player first. Most then act and play a few frames, because results
 * come through queues or callbacks. BrokenBackEnd and Desk take the place of real services, one to
 * fail and one to record.
 */
namespace Game.Tests.Sdk;

public sealed class ServiceTests : GameTest
{
    /// <summary>
    /// The unknown parameter "cheat" is dropped and the rest is kept. A value that decodes to
    /// "../", an unknown target and a foreign scheme each refuse the whole link, which gives null.
    /// </summary>
    [Theory]
    [InlineData("tallowmere://open?module=hd&name=spring&cheat=1", "tallowmere://open?module=hd&name=spring")]
    [InlineData("tallowmere://invite?deep_link_value=inviteFriend&deep_link_sub1=..%2F", null)]
    [InlineData("tallowmere://console", null)]
    [InlineData("https://open?module=hd", null)]
    public void A_link_keeps_only_what_the_game_knows(string text, string? kept) => Assert.Equal(kept, GameLink.Read(text)?.ToString());

    [Fact]
    public void A_running_game_takes_one_link_after_another()
    {
        using var links = new System.Collections.Concurrent.BlockingCollection<string>();
        using var pipe = new LinkPipe(Folders.PersistentPath, links.Add);
        // The first link has 23 + 3000 = 3023 characters. The pipe must deliver it whole and still
        // listen for the second; refusing what is too long is left to GameLink.Read.
        foreach (var link in new[] { "tallowmere://open?name=" + new string('x', 3000), "tallowmere://open" })
        {
            Assert.True(SpinWait.SpinUntil(() => LinkPipe.HandOver(Folders.PersistentPath, link), 60_000)); // a busy machine opens the pipe late
            Assert.True(links.TryTake(out var taken, 60_000));
            Assert.Equal(link.Length < GameLink.Longest, GameLink.Read(taken) != null);
        }
    }

    [Fact]
    public void An_invitation_made_here_asks_for_a_friendship()
    {
        EnterAs(SamplePlayer.Mid);
        // Receive is itself the callback, so what is made here goes straight back in, and the same
        // 17 has to come out as the friend to add.
        Global.Instance.getDeepLink("17", DeepLinkSDKManager.Receive);
        Frames(4);
        Assert.Equal("17", Assert.Single(Global.Instance.friendAddObjs).userId);
    }

    [Fact]
    public void A_broken_back_end_reaches_neither_the_others_nor_the_caller()
    {
        EnterAs(SamplePlayer.Mid);
        // The call below must return normally although this back end throws. The error is expected
        // in the log, and the event must still reach the file.
        StatManager.Instance.Add(StatName.Attribution, new BrokenBackEnd());
        StatManager.gt_pass_house(7);
        Frames(2);
        ExpectError("back end");
        // Only the last line is looked at, since entering the game may have written events before
        // it.
        Assert.Contains("\"house_id\":7", File.ReadLines(Path.Join(Folders.PersistentPath, "statistics/events.jsonl")).Last());
    }

    [Fact]
    public void Each_picture_has_a_file_of_its_own_and_one_that_cannot_be_written_is_not_shared()
    {
        EnterAs(SamplePlayer.Mid);
        List<bool> results = [];
        string[] files = [Share(), Share()];
        // Distinct comes first, so two shares that used the same path would count as one and fail.
        Assert.Equal(2, files.Distinct().Count(File.Exists));

        var folder = Path.GetDirectoryName(files[0])!;
        Directory.Delete(folder, recursive: true);
        // A plain file now bears the folder's name, so the folder cannot be made again and the
        // third picture cannot be written.
        File.WriteAllText(folder, "");
        Share();
        Assert.Equal([true, true, false], results);

        // The path is taken from the clipboard, which is filled only after some frames. The
        // outcome goes to results, one entry for each share.
        string Share()
        {
            ShareUtil.ShareImage(Texture.White, results.Add);
            Frames(2);
            return Device.Clipboard;
        }
    }

    [Fact]
    public void Only_the_option_binds_the_console_key()
    {
        EnterAs(SamplePlayer.Mid);
        // The key must do nothing before Enable; the same press afterwards opens the console.
        Press(Key.F12);
        Play(1);
        Assert.Null(UIRoot.Instance.TopWindow);
        DebugConsole.Enable();
        Frames(2);
        Press(Key.F12);
        Play(1);
        Assert.Equal("ConsoleWindow", UIRoot.Instance.TopWindow?.GetType().Name);
    }

    [Fact]
    public void A_reminder_rings_once_and_only_the_latest_of_its_kind()
    {
        var (desk, reminders) = (new Desk(), NotificationManager.Instance);
        Device.Services = desk;
        reminders.Initialize();
        // The second reminder has the same id as the first and replaces it, and the third is
        // cancelled. Five seconds outlast the delays, so a replaced, cancelled or repeated one
        // would show up in the list.
        reminders.CreateScheduledNotifications(1, "", "replaced", UTNotificationId.Reset);
        reminders.CreateScheduledNotifications(2, "", "full", UTNotificationId.Reset);
        reminders.CreateScheduledNotifications(2, "", "cancelled", UTNotificationId.Login);
        reminders.CancelNotification(UTNotificationId.Login);
        Play(5);
        Assert.Equal(["full"], desk.Notices);
    }

    [Fact]
    public void Ten_crash_reports_are_kept()
    {
        var (reports, path) = (new CrashReports(), "");
        // Noted once, before the first crash, and looked for in the twelfth report: writing a
        // report must not use up the notes.
        reports.Note(LogLevel.Info, "last words");
        for (var crash = 0; crash < 12; crash++)
        {
            Frames(1);
            path = reports.Write(new InvalidOperationException())!;
        }

        // Of 12 reports 10 remain. The newest must be among them, or reading it below would throw.
        Assert.Equal(10, Directory.GetFiles(Path.GetDirectoryName(path)!).Length);
        Assert.Contains("last words", File.ReadAllText(path));
    }

    private sealed class BrokenBackEnd() : StatObject("broken")
    {
        public override void gt_pass_house(int houseId) => throw new InvalidOperationException();
    }

    /// <summary>
    /// Records the text of each notice in order and drops the title. Requests to open an address or
    /// keep the screen on have no effect.
    /// </summary>
    private sealed class Desk : IDeviceServices
    {
        public List<string> Notices { get; } = [];

        public string Clipboard { get; set; } = "";

        public bool KeepsScreenOn { set { } }

        public bool IsInFront => false;

        public void OpenAddress(string address) { }

        public void Notify(string title, string text) => Notices.Add(text);
    }
}
