/*
 * Draws one mail and follows it while the row shows it. reload draws the fixed parts once and
 * listens to the mail, whose time and status events lead to ShowTimeLeft and onStatusChange. The
 * forever controller also serves as memory: it keeps hasEnd for the later time updates.
 */
namespace MailUI;

/// <summary>A mail in the list: its envelope, title, first reward and remaining time.</summary>
public partial class MailCellNode
{
    public MailInstance mailInstance { get; private set; } = null!;

    /// <param name="hasEnd">Whether it expires. One with gems doesn't while he needs an account for them.</param>
    public void reload(MailInstance mailInstance, bool hasEnd)
    {
        // Comes before the new listeners, so that a mail shown here earlier no longer redraws this
        // row.
        Scope.Clear();
        this.mailInstance = mailInstance;
        Scope.Listen(mailInstance, it =>
        {
            it.updateRemainTimeAction += _ => ShowTimeLeft();
            it.statusChangeEvent += _ => onStatusChange();
        });
        top.SelectedIndex = mailInstance.top ? 1 : 0;
        forever.SelectedIndex = hasEnd ? 0 : 1;
        hasReward.SelectedIndex = mailInstance.rewardList.count > 0 ? 1 : 0;
        if (mailInstance.rewardList.count > 0)
            rewardNode.reload(mailInstance.rewardList[0]);
        nameLabel.Text = LocalizedUtils.StringForKey(mailInstance.name);
        timeLabel.Text = DataTimeConvert.timestampDefaultForamt(mailInstance.time, "yyyy-MM-dd");
        // Reads the forever controller, so it has to follow its assignment above.
        ShowTimeLeft();
        onStatusChange();
    }

    private void ShowTimeLeft() => remainTimeLabel.Text =
        forever.SelectedIndex == 1 ? LocalizedUtils.Format("永久") : DateTimeFormatter.Default.GetFormatString(mailInstance.remainTime);

    private void onStatusChange()
    {
        // A mail deleted while it is listed only hides its row here; the row itself stays.
        Visible = mailInstance.status != MailStatus.Delete;
        status.SelectedPage = mailInstance.status switch
        {
            MailStatus.Lock => "lock",
            MailStatus.Unlock => "unlocked",
            _ => mailInstance.top ? "claimedTop" : "claimed",
        };
    }
}
