/*
 * Fills a popup with a single confirm button, which closes the window and then runs the caller's
 * action.
 */
using CommonUI;

namespace Game.UI;

/// <summary>A message that the player can only confirm.</summary>
public sealed class AlertSurePopupWindow(string? title, string? content, string btnText = "sure", Action? okEvent = null)
    : PopupWindow<AlertSurePopupNode>
{
    private Action? _okEvent = okEvent;

    public AlertConfirmButton? ConfirmButton { get; private set; }

    protected override void OnInit()
    {
        base.OnInit();
        var body = mainNode.adapterNode;
        ConfirmButton = body.confirmButton;
        ConfirmButton.Text = LocalizedUtils.StringForKey(btnText);
        ConfirmButton.status.SelectedPage = "sure";
        ConfirmButton.Clicked.Add(SureEvent);
        // A null or empty title leaves the background's own text, whereas empty content, unlike
        // null, does replace the label's.
        if (!string.IsNullOrEmpty(title))
            body.background.Text = title;
        if (content != null)
            body.contentLabel.Text = content;
    }

    private void SureEvent()
    {
        CloseBtnEvent();
        // Emptied before the call, so a second click can't run the action again.
        var confirmed = _okEvent;
        _okEvent = null;
        confirmed?.Invoke();
    }
}
