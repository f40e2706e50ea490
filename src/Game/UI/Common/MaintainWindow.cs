namespace Game.UI;

/// <summary>Tells the player that the server is down for maintenance, and how long. He can only quit, or wait and log in again.</summary>
/// <param name="endTime">Whole seconds of the server's time.</param>
public sealed class MaintainWindow(string? title, string? content, int endTime) : BattleAlertWindow(title, content)
{
    private readonly DateTimeFormatter formatter =
        DateTimeFormatter.CreateFormatter(DateTimeFormatMaxUnit.Auto, DateTimeFormatType.Normal, 3);

    private int shownTime = int.MinValue;

    public override bool CanAppQuit => false;

    private int TimeLeft => endTime - NTPManager.Instance.time;

    public override void Dispose()
    {
        UITimers.Remove(updateTime);
        base.Dispose();
    }

    protected override void OnInit()
    {
        base.OnInit();
        UITimers.AddFrame(updateTime);
        updateTime();
    }

    protected override void displayContent()
    {
        var countdown = TimeLeft >= 0 ? "\n" + LocalizedUtils.Format("（维护倒计时：{0}）", formatter.GetFormatString(TimeLeft)) : "";
        Body.ShowContent(content + countdown);
    }

    protected override void OkEvent()
    {
        base.OkEvent();
        if (TimeLeft < 0)
            PopupManager.Instance.ReloadLoadingScene();
        else
            Global.Instance.quitApplication();
    }

    private void updateTime()
    {
        if (TimeLeft == shownTime)
            return;

        shownTime = TimeLeft;
        displayContent();
        ConfirmButton.Text = LocalizedUtils.StringForKey(TimeLeft < 0 ? "重新登录" : "离开赛场");
    }
}
