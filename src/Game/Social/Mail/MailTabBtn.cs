namespace MailUI;

/// <summary>A tab of the mailbox, with lock and badge.</summary>
public partial class MailTabBtn
{
    public MailTabData tabData { get; private set; } = null!;

    public void reload(MailTabData tabData)
    {
        Scope.Clear();
        this.tabData = tabData;
        Text = tabData.name;
        Scope.BindBadge(RedPointKey.MailTab + tabData.id, redPointStatus);
        Scope.Listen(tabData, it => it.unlockEvent += _ => onUnlock());
        onUnlock();
    }

    private void onUnlock() => isLocked.SelectedIndex = tabData.isUnlock ? 0 : 1;
}
