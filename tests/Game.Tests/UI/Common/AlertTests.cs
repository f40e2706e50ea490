/*
 * Checks what alert windows do when their buttons or the back key are used, and how a maintenance
 * notice changes when its time is up. The alerts' callbacks write words into one shared list,
 * which Heard returns and empties. Each test plays a short time after showing a window, so that it
 * has opened before it is tapped.
 */
using CommonUI;
using static Game.UI.SimpleAlertWindowType;

namespace Game.Tests.UI;

public sealed class AlertTests : GameTest
{
    private readonly List<string> heard = [];

    public AlertTests() => EnterBareScreen();

    /// <summary>Which buttons there are, and what they and the back key do.</summary>
    [Theory]
    [InlineData(OnlyOkBtn, "ok closed", null, null, "")]
    [InlineData(ConfirmBtn, "ok closed", "cancel closed", null, "cancel closed")]
    [InlineData(NoBtn, null, null, "ok closed", "closed")]
    [InlineData(ThreeBtn, "ok closed", "cancel closed", "closed", "closed")]
    [InlineData(CloseBtn, "ok closed", null, "closed", "closed")]
    public void Buttons_do_what_they_say(SimpleAlertWindowType type, string? confirm, string? cancel, string? corner, string back)
    {
        Assert.Equal(confirm, Answer(body => body.confirmButton));
        Assert.Equal(cancel, Answer(body => body.cancelButton));
        Assert.Equal(corner, Answer(body => body.closeButton));

        var window = Open();
        var told = false;
        // The callback given here runs even when the back key is refused. For OnlyOkBtn nothing is
        // heard and the window stays, yet told is true.
        window.CloseWindowDoEvent(() => told = true);
        Play(0.3);
        Assert.Equal((back, back.Length > 0, true), (Heard(), window.IsDisposed, told));

        // Opens a new alert for each button, since an answer usually closes it. Tapping a button
        // that the type does not offer leaves the list empty, which becomes null. HideImmediately
        // then removes an alert that is still there, without adding a "closed" to the next answer.
        string? Answer(Func<AlertContentNode, Engine.UI.UIObject> choose)
        {
            var alert = Open();
            var button = choose(alert.mainNode!.adapterNode.contentNode);
            Tap(button);
            Play(0.3);
            var answer = Heard();
            alert.HideImmediately();
            return answer.Length == 0 ? null : answer;
        }

        SimpleAlertWindow Open()
        {
            var alert = new SimpleAlertWindow("提示", "內容", type, () => heard.Add("ok"), () => heard.Add("cancel"))
            {
                closeCallBack = () => heard.Add("closed"),
            };
            Popups.ShowWindow(alert);
            Play(0.4);
            return alert;
        }
    }

    [Fact]
    public void Some_alerts_stay_and_can_be_confirmed_again()
    {
        var alert = new SimpleAlertWindow("", "", () => heard.Add("ok")) { stayAfterConfirmEvent = true };
        Popups.ShowWindow(alert);
        Play(0.4);
        Tap(alert.ConfirmButton);
        Tap(alert.ConfirmButton);
        Assert.Equal(("ok ok", true), (Heard(), alert.IsShowing));
        alert.HideImmediately();

        var battleAlert = new BattleAlertWindow("", "", () => heard.Add("ok")) { stayAfterConfirmEvent = true };
        Popups.ShowWindow(battleAlert);
        Play(0.6);
        Tap(battleAlert.ConfirmButton);
        Tap(battleAlert.ConfirmButton);
        // Unlike the simple alert, this one takes two taps as a single confirmation, though it
        // stays open as well.
        Assert.Equal(("ok", true), (Heard(), battleAlert.IsShowing));
    }

    [Fact]
    public void Maintenance_counts_down_and_then_leads_back_in()
    {
        // The end lies 2 seconds ahead: after 0.6 the countdown still runs and the button offers
        // to leave the game, and 3 seconds later it offers to log in again under the plain text.
        var window = new MaintainWindow("維護", "請稍候", NTPManager.Instance.time + 2);
        Popups.ShowWindow(window);
        Play(0.6);
        Assert.Equal(("離開遊戲", false), (window.ConfirmButton.Text, window.CanQuit()));
        Assert.Contains("維護倒數", window.mainNode!.adapterNode.contentNode.contentLabel.Text);
        Play(3);
        Assert.Equal(("重新登入", "請稍候"), (window.ConfirmButton.Text, window.mainNode.adapterNode.contentNode.contentLabel.Text));
    }

    private string Heard()
    {
        // The order of the two differs between alerts; what counts is that both are heard once.
        var all = string.Join(' ', heard.OrderBy(word => word == "closed"));
        heard.Clear();
        return all;
    }
}
