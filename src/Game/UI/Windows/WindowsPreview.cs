/*
 * Opens three windows one above another and closes them from the top down, each by the button a
 * player would tap. The windows are created with the preview and disposed when they close, so one
 * instance can walk through its steps only once. Each step is followed by an expectation that
 * checks its result.
 */
using CommonUI;
using Engine.UI.Previews;

namespace Game.UI;

/// <summary>Three windows on top of each other.</summary>
public sealed class WindowsPreview : Preview
{
    private readonly Notice notice = new();
    private readonly Help help = new() { windowAniType = WindowAniType.Middle };
    private readonly SimpleAlertWindow question = new("提示", "確定要離開遊戲嗎？", SimpleAlertWindowType.ConfirmBtn);

    public WindowsPreview()
    {
        Show<GalleryUI.Equipment>(GalleryUI.Equipment.URL);
        Step("open a window", () => PopupManager.Instance.ShowWindow(notice));
        // OnShowWindow turns true in OnShown, which also makes the window touchable.
        Expect("it is open", () => notice.OnShowWindow);
        Step("open another one", () => PopupManager.Instance.ShowWindow(help));
        Expect("it is open", () => help.OnShowWindow);
        Step("ask something", () => PopupManager.Instance.ShowWindow(question));
        Expect("the question is open", () => question.OnShowWindow);
        Step("tap cancel", () => Tap(question.CancelButton));
        Expect("the question has gone", () => question.IsDisposed);
        Step("close the second window", () => Tap(help.viewNode.closeButton));
        Expect("it has gone", () => help.IsDisposed);
        Step("close the first window", () => Tap(notice.viewNode.okBtn));
        Expect("nothing is open", () => PopupManager.Instance.GetTopWindow() == null);
    }

    private sealed class Notice : BattleWindow<NoticeMainNode, NoticeNode>
    {
        protected override void OnInit()
        {
            base.OnInit();
            viewNode.nameLabel.Text = "江湖大會";
            viewNode.descLabel.Text = "各路英雄齊聚華山，三日之後開場。\n沿途驛站備有酒菜，凡報上名號者皆可領取一份盤纏。";
            // PopupWindow wires only buttons named closeButton or fullScreenCloseButton, so this
            // one needs its own handler.
            viewNode.okBtn.Clicked.Add(CloseBtnEvent);
        }
    }

    private sealed class Help : PopupWindow<HelpMainNode, HelpNode>;
}
