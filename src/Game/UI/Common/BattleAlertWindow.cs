using CommonUI;
using Engine;
using Engine.UI;

namespace Game.UI.Common;

/// <summary>Tells or asks the player something while the battle stands.</summary>
public class BattleAlertWindow : BattleWindow<AlertNode>
{
    private readonly SimpleAlertWindowType type;
    private readonly string? title;
    private readonly string? okBtnTitle;
    private readonly string? cancelBtnTitle;
    private Action? _okEvent;
    private Action? _cancelEvent;

    public BattleAlertWindow(string? title, string? content, Action okEvent, Action? cancelEvent)
        : this(title, content, SimpleAlertWindowType.ConfirmBtn, okEvent, cancelEvent) { }

    public BattleAlertWindow(string? title, string? content, Action okEvent)
        : this(title, content, SimpleAlertWindowType.OnlyOkBtn, okEvent) { }

    /// <param name="okBtnTitle">None keeps the usual one.</param>
    public BattleAlertWindow(
        string? title, string? content, SimpleAlertWindowType type = SimpleAlertWindowType.OnlyOkBtn, Action? okEvent = null, Action? cancelEvent = null,
        string? okBtnTitle = null, string? cancelBtnTitle = null)
    {
        (this.title, this.content, this.type) = (title, content, type);
        (_okEvent, _cancelEvent) = (okEvent, cancelEvent);
        (this.okBtnTitle, this.cancelBtnTitle) = (okBtnTitle, cancelBtnTitle);
        Log.Warning($"PopAlertWindow title:{title} content:{content}");
    }

    public bool stayAfterConfirmEvent { get; set; }

    public bool stayAfterCancelEvent { get; set; }

    public override BattleWindowPauseType pauseType => BattleWindowPauseType.Always;

    // Once the window has been shown:
    public Button ConfirmButton => Body.confirmButton;

    public Button CancelButton => Body.cancelButton;

    protected string? content { get; private set; }

    protected AlertContentNode Body => mainNode!.adapterNode.contentNode;

    public void SetViewContent(string text)
    {
        content = text;
        displayContent();
    }

    /// <summary>The back key cancels. What can only be confirmed stays.</summary>
    public override void CloseWindowDoEvent(Action action)
    {
        if (type == SimpleAlertWindowType.OnlyOkBtn)
        {
            action();
            return;
        }

        addRemovedFromStageEvent(action);
        if (type == SimpleAlertWindowType.ConfirmBtn)
            CancelEvent();
        else
            CloseBtnEvent();
    }

    protected override void OnInit()
    {
        base.OnInit();
        Body.confirmButton.Clicked.Add(OkEvent);
        Body.closeButton.Clicked.Add(OkEvent);
        Body.cancelButton.Clicked.Add(CancelEvent);
        var page = type switch
        {
            SimpleAlertWindowType.ConfirmBtn => "confirmBtn",
            SimpleAlertWindowType.OnlyOkBtn => "onlyOkBtn",
            _ => "noBtn",
        };
        Body.reload(page, title, okBtnTitle, cancelBtnTitle);
        displayContent();
    }

    protected virtual void displayContent() => Body.contentLabel.Text = content ?? "";

    protected virtual void OkEvent()
    {
        if (!stayAfterConfirmEvent)
            CloseBtnEvent();
        var confirmed = _okEvent;
        _okEvent = null;
        confirmed?.Invoke();
    }

    protected virtual void CancelEvent()
    {
        if (!stayAfterCancelEvent)
            CloseBtnEvent();
        var cancelled = _cancelEvent;
        _cancelEvent = null;
        cancelled?.Invoke();
    }
}
