namespace MailUI;

/// <summary>Title, priority, pin and validity of a new mail.</summary>
public partial class MailSetTitleNode
{
    /// <summary>Lower numbers are listed first.</summary>
    public int priority { get; private set; }

    public bool top => isTop.SelectedIndex == 1;

    public bool forever => isForever.SelectedIndex == 1;

    protected override void OnCreated()
    {
        increasePriorityBtn.Clicked.Add(() => Move(-1));
        decreasePriorityBtn.Clicked.Add(() => Move(1));
    }

    private void Move(int by)
    {
        priority += by;
        topCheckBox.Text = priority == 0 ? LocalizedUtils.Format("置顶邮件") : LocalizedUtils.Format("置顶邮件({0})", priority);
    }
}
