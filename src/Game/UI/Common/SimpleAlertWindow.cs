using CommonUI;
using Engine;
using Engine.UI;

namespace Game.UI.Common;

/// <summary>Tells or asks the player something. Texts come in his language.</summary>
public class SimpleAlertWindow : PopupWindow<AlertNode>
{
    private const int PackageFontSize = -1;

    private readonly SimpleAlertWindowType type;
    private readonly string? title;
    private readonly string? okBtnTitle;
    private readonly string? cancelBtnTitle;
    private string? content;
    private Action? _okEvent;
    private Action? _cancelEvent;

    public SimpleAlertWindow(string? title, string? content, Action okEvent, Action? cancelEvent)
        : this(title, content, SimpleAlertWindowType.ConfirmBtn, okEvent, cancelEvent) { }

    public SimpleAlertWindow(string? title, string? content, Action okEvent)
        : this(title, content, SimpleAlertWindowType.OnlyOkBtn, okEvent) { }

    /// <param name="okBtnTitle">None keeps the usual one.</param>
    public SimpleAlertWindow(
        string? title, string? content, SimpleAlertWindowType type = SimpleAlertWindowType.OnlyOkBtn, Action? okEvent = null, Action? cancelEvent = null,
        string? okBtnTitle = null, string? cancelBtnTitle = null)
    {
        (this.title, this.content, this.type) = (title, content, type);
        (_okEvent, _cancelEvent) = (okEvent, cancelEvent);
        (this.okBtnTitle, this.cancelBtnTitle) = (okBtnTitle, cancelBtnTitle);
        Log.Warning($"PopAlertWindow title:{title} content:{content}");
    }

    /// <summary>Confirming doesn't close it, and can be done again.</summary>
    public bool stayAfterConfirmEvent { get; set; }

    public bool stayAfterCancelEvent { get; set; }

    /// <summary>Whenever it closes by a button.</summary>
    public Action? closeCallBack { get; set; }

    public Align alignType { get; set; } = Align.Center;

    /// <summary>-1 for the usual one.</summary>
    public int fontSize { get; set; } = PackageFontSize;

    // Once the window has been shown:
    public Button ConfirmButton => Body.confirmButton;

    public Button CancelButton => Body.cancelButton;

    private AlertContentNode Body => mainNode!.adapterNode.contentNode;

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

    public override void CloseBtnEvent()
    {
        base.CloseBtnEvent();
        closeCallBack?.Invoke();
    }

    protected override void OnInit()
    {
        base.OnInit();
        Body.confirmButton.Clicked.Add(OkEvent);
        Body.cancelButton.Clicked.Add(CancelEvent);
        Body.reload(Body.status.Pages[(int)type], title, okBtnTitle, cancelBtnTitle);
        displayContent();
        if (type == SimpleAlertWindowType.NoBtn)
            Body.closeButton.Clicked.Add(OkEvent);
        else if (type is SimpleAlertWindowType.ThreeBtn or SimpleAlertWindowType.CloseBtn)
            Body.closeButton.Clicked.Add(CloseBtnEvent);
    }

    protected virtual void displayContent()
    {
        var label = Body.contentLabel;
        label.Align = alignType;
        if (fontSize != PackageFontSize)
            label.FontSize = fontSize;
        label.Text = content ?? "";
    }

    private void OkEvent()
    {
        if (!stayAfterConfirmEvent)
            CloseBtnEvent();
        var confirmed = _okEvent;
        if (!stayAfterConfirmEvent)
            _okEvent = null;
        confirmed?.Invoke();
    }

    private void CancelEvent()
    {
        if (!stayAfterCancelEvent)
            CloseBtnEvent();
        var cancelled = _cancelEvent;
        _cancelEvent = null;
        cancelled?.Invoke();
    }
}
