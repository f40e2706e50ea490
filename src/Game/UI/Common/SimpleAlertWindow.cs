using CommonUI;

namespace Game.UI;

/// <summary>A message or question to the player. Its texts must be translated.</summary>
public partial class SimpleAlertWindow : PopupWindow<AlertNode>
{
    private const int PackageFontSize = -1;

    private readonly AlertQuestion question;

    public SimpleAlertWindow(string? title, string? content, Action okEvent, Action? cancelEvent)
        : this(title, content, SimpleAlertWindowType.ConfirmBtn, okEvent, cancelEvent) { }

    public SimpleAlertWindow(string? title, string? content, Action okEvent)
        : this(title, content, SimpleAlertWindowType.OnlyOkBtn, okEvent) { }

    /// <param name="okBtnTitle">Null keeps the usual one.</param>
    public SimpleAlertWindow(
        string? title, string? content, SimpleAlertWindowType type = SimpleAlertWindowType.OnlyOkBtn, Action? okEvent = null, Action? cancelEvent = null,
        string? okBtnTitle = null, string? cancelBtnTitle = null)
    {
        question = new AlertQuestion(this, title, content, type, okEvent, cancelEvent, okBtnTitle, cancelBtnTitle);
        PopupWindowSFX = CommonDefine.PopupWindowSFX;
    }

    /// <summary>Whether it stays open after a confirmation, which can then be repeated.</summary>
    public bool stayAfterConfirmEvent { get; set; }

    public bool stayAfterCancelEvent { get; set; }

    /// <summary>Called whenever it is closed by a button.</summary>
    public Action? closeCallBack { get; set; }

    public Align alignType { get; set; } = Align.Center;

    /// <summary>-1 for the usual one.</summary>
    public int fontSize { get; set; } = PackageFontSize;

    public Button CancelButton => Body.cancelButton;

    private AlertContentNode Body => question.Body;

    public override void CloseWindowDoEvent(Action action) => question.GoBack(CancelEvent, action);

    public override void CloseBtnEvent()
    {
        base.CloseBtnEvent();
        closeCallBack?.Invoke();
    }

    protected override void OnInit()
    {
        base.OnInit();
        question.Show(question.Type, OkEvent, CancelEvent);
        displayContent();
        if (question.Type == SimpleAlertWindowType.NoBtn)
            Body.closeButton.Clicked.Add(OkEvent);
        else if (question.Type is SimpleAlertWindowType.ThreeBtn or SimpleAlertWindowType.CloseBtn)
            Body.closeButton.Clicked.Add(CloseBtnEvent);
    }

    protected virtual void displayContent()
    {
        var label = Body.contentLabel;
        label.Align = alignType;
        if (fontSize != PackageFontSize)
            label.FontSize = fontSize;
        Body.ShowContent(question.Content);
    }

    private void OkEvent() => question.Confirm(stayAfterConfirmEvent, again: stayAfterConfirmEvent);

    private void CancelEvent() => question.Cancel(stayAfterCancelEvent);
}
