using CommonUI;

namespace Game.UI;

/// <summary>The content of an alert and its callbacks, for both kinds of alert windows.</summary>
internal sealed class AlertQuestion
{
    private readonly PopupWindow<AlertNode> window;
    private readonly string? title;
    private readonly string? okBtnTitle;
    private readonly string? cancelBtnTitle;
    private Action? _okEvent;
    private Action? _cancelEvent;

    public AlertQuestion(
        PopupWindow<AlertNode> window, string? title, string? content, SimpleAlertWindowType type, Action? okEvent, Action? cancelEvent,
        string? okBtnTitle, string? cancelBtnTitle)
    {
        (this.window, this.title, Content, Type) = (window, title, content, type);
        (_okEvent, _cancelEvent) = (okEvent, cancelEvent);
        (this.okBtnTitle, this.cancelBtnTitle) = (okBtnTitle, cancelBtnTitle);
        Log.Info($"PopAlertWindow title:{title} content:{content}");
    }

    public SimpleAlertWindowType Type { get; }

    public string? Content { get; set; }

    /// <summary>Available once the window has been shown.</summary>
    public AlertContentNode Body => window.mainNode!.adapterNode.contentNode;

    public void Show(SimpleAlertWindowType buttons, Action confirm, Action cancel)
    {
        Body.confirmButton.Clicked.Add(confirm);
        Body.cancelButton.Clicked.Add(cancel);
        Body.reload(Body.status.Pages[(int)buttons], title, okBtnTitle, cancelBtnTitle);
    }

    /// <param name="stay">Keeps the window open.</param>
    /// <param name="again">Keeps the callback for the next tap.</param>
    public void Confirm(bool stay, bool again) => Answer(ref _okEvent, stay, again);

    public void Cancel(bool stay) => Answer(ref _cancelEvent, stay, again: false);

    /// <summary>Handles the back key, which cancels. An alert that can only be confirmed stays open.</summary>
    public void GoBack(Action cancel, Action afterwards)
    {
        if (Type == SimpleAlertWindowType.OnlyOkBtn)
        {
            afterwards();
            return;
        }

        window.addRemovedFromStageEvent(afterwards);
        if (Type == SimpleAlertWindowType.ConfirmBtn)
            cancel();
        else
            window.CloseBtnEvent();
    }

    private void Answer(ref Action? listener, bool stay, bool again)
    {
        if (!stay)
            window.CloseBtnEvent();
        var told = listener;
        if (!again)
            listener = null;
        told?.Invoke();
    }
}
