using CommonUI;

namespace Game.UI;

/// <summary>A message or question to the player that pauses the battle.</summary>
public partial class BattleAlertWindow : BattleWindow<AlertNode>
{
    private readonly AlertQuestion question;

    public BattleAlertWindow(string? title, string? content, Action okEvent, Action? cancelEvent)
        : this(title, content, SimpleAlertWindowType.ConfirmBtn, okEvent, cancelEvent) { }

    public BattleAlertWindow(string? title, string? content, Action okEvent)
        : this(title, content, SimpleAlertWindowType.OnlyOkBtn, okEvent) { }

    /// <param name="okBtnTitle">Null keeps the usual one.</param>
    public BattleAlertWindow(
        string? title, string? content, SimpleAlertWindowType type = SimpleAlertWindowType.OnlyOkBtn, Action? okEvent = null, Action? cancelEvent = null,
        string? okBtnTitle = null, string? cancelBtnTitle = null)
    {
        question = new AlertQuestion(this, title, content, type, okEvent, cancelEvent, okBtnTitle, cancelBtnTitle);
        PopupWindowSFX = CommonDefine.PopupWindowSFX;
    }

    public bool stayAfterConfirmEvent { get; set; }

    public bool stayAfterCancelEvent { get; set; }

    /// <summary>Whether the player can also say no, and so may leave it unanswered.</summary>
    public bool IsQuestion => question.Type == SimpleAlertWindowType.ConfirmBtn;

    public override BattleWindowPauseType pauseType => BattleWindowPauseType.Always;

    // Available once the window has been shown:
    public Button ConfirmButton => Body.confirmButton;

    public Button CancelButton => Body.cancelButton;

    protected string? content => question.Content;

    protected AlertContentNode Body => question.Body;

    public override void CloseWindowDoEvent(Action action) => question.GoBack(CancelEvent, action);

    protected override void OnInit()
    {
        base.OnInit();
        var known = question.Type is SimpleAlertWindowType.ConfirmBtn or SimpleAlertWindowType.OnlyOkBtn;
        question.Show(known ? question.Type : SimpleAlertWindowType.NoBtn, OkEvent, CancelEvent);
        Body.closeButton.Clicked.Add(OkEvent);
        displayContent();
    }

    protected virtual void displayContent() => Body.ShowContent(content);

    protected virtual void OkEvent() => question.Confirm(stayAfterConfirmEvent, again: false);

    protected virtual void CancelEvent() => question.Cancel(stayAfterCancelEvent);
}
