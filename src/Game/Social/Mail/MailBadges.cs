namespace Game.Social;

/// <summary>Badges of mails that are unopened or still hold something, on their tab and on the mail button.</summary>
public sealed class MailBadges : BadgeWatcher
{
    protected override void Watch()
    {
        foreach (var tab in educationData.mailDataRoot.tabDataList)
            Badge(RedPointKey.MailTab + tab.id, under: RedPointKey.Mail).LockedUntil(tab.unlockSystemData);

        Group(WatchMails).On(educationData, (it, group) => it.addMailEvent += group.Check);
    }

    /// <summary>Includes the box: ids start at 1 in both boxes, so two mails could share a badge.</summary>
    private static string KeyOf(MailInstance mail) =>
        $"{RedPointKey.MailInstance}{(mail.config.id == MailConfig.Local ? "Local" : "")}{mail.id}";

    private void WatchMails()
    {
        foreach (var mail in educationData.mailDataRoot.Mails.Where(static mail => mail.status == MailStatus.Lock || mail.IsWaiting))
        {
            Badge(KeyOf(mail), under: RedPointKey.MailTab + mail.tabIndex)
                .Dot(() => educationData.IsCalling(mail) && mail.checkCanDisplay())
                .On(mail, (it, rule) => it.statusChangeEvent += rule.Check)
                .On(educationData.chapterData, (it, rule) => it.maxStageChangeEvent += rule.Check)
                .On(educationData.accountData, (it, rule) => it.bindSuccAction += rule.Check);
        }
    }
}
