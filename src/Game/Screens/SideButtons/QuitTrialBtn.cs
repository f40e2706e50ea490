namespace Game.Screens;

/// <summary>Leaves a trial with the second tap within three seconds; the first one only asks.</summary>
public class QuitTrialBtn : Button
{
    private const float AsksFor = 3;

    public QuitTrialBtn()
    {
        Clicked.Add(OnClick);
        Visible = false;
    }

    public event Action? confirmAction;

    public bool inConfirm { get; private set; }

    private void OnClick()
    {
        if (inConfirm)
        {
            confirmAction?.Invoke();
            return;
        }

        inConfirm = true;
        Text = LocalizedUtils.StringForKey("确认退出");
        UIAction.runDelayAction(this, AsksFor, () =>
        {
            inConfirm = false;
            Text = LocalizedUtils.StringForKey("退出试炼");
        });
    }
}
