/*
 * Puts the question to the player and hands his answer to one of two optional callbacks, then
 * closes.
 */
using CommonUI;

namespace Game.UI;

/// <summary>The connection failed: shall the game try again?</summary>
public sealed class NetworkWindow(Action? okCallback, Action? cancelCallback) : PopupWindow<NetworkInfoMainNode>
{
    protected override void OnInit()
    {
        base.OnInit();
        var node = mainNode!.adapterNode.mainNode;
        node.bgLabel.Text = LocalizedUtils.StringForKey("网络连接失败");
        node.contentLabel.Text = LocalizedUtils.StringForKey("是否要再次请求网络？");
        node.okBtn.Clicked.Add(Retry);
        node.closeButton.Clicked.Add(Cancel);
    }

    /// <summary>
    /// The callback runs before the window closes, here and in Cancel, so if it throws, the window
    /// stays open.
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
