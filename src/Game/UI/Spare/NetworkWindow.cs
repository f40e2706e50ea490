/*
 * Fills a popup with its texts and connects its two buttons. Each button invokes its optional
 * callback and then closes the window through CloseBtnEvent.
 */
using CommonUI;

namespace Game.UI;

/// <summary>Asks after a lost connection whether to try again.</summary>
public sealed class NetworkWindow(Action? okCallback, Action? cancelCallback) : PopupWindow<NetworkInfoMainNode, NetworkInfoNode>
{
    protected override void OnInit()
    {
        base.OnInit();
        viewNode.bgLabel.Text = LocalizedUtils.StringForKey("网络连接失败");
        viewNode.contentLabel.Text = LocalizedUtils.StringForKey("是否要再次请求网络？");
        viewNode.okBtn.Clicked.Add(Retry);
        viewNode.closeButton.Clicked.Add(Cancel);
    }

    /// <summary>
    /// The callback comes first, so the window is still open while it runs, and stays open if it
    /// throws.
    /// </summary>
    private void Retry()
    {
        okCallback?.Invoke();
        CloseBtnEvent();
    }

    private void Cancel()
    {
        cancelCallback?.Invoke();
        CloseBtnEvent();
    }
}
