using CommonUI;

namespace EducationUI;

/// <summary>Tells of rewards that nobody has told of: the player has left the page too early, or ended the game, or the page has forgotten it.</summary>
public partial class EducationNode
{
    /// <summary>Seconds of free screen that animations and flying icons have before this steps in.</summary>
    private const int Patience = 3;

    private const double UntoldCloseTime = 5;

    private readonly List<Window> keptWindows = [];

    /// <summary>
    /// Keeps a page's window with a title or an offer of its own while the page's animation plays. If the page ends first, it opens from here.
    /// </summary>
    public T Keep<T>(T window) where T : Window
    {
        keptWindows.Add(window);
        return window;
    }

    private void startReceipts()
    {
        Scope.Defer(() => keptWindows.ForEach(static window => window.Dispose()));
        Scope.EverySecond(TellOfUntold);
    }

    private void TellOfUntold()
    {
        keptWindows.RemoveAll(static window => window.IsShowing || window.IsDisposed);
        if (uiNode.tourNode is { IsTelling: true } || !PopupManager.Instance.PlayerHasTime)
            return;

        if (!inNormalBattle)
        {
            mainData.CountAllNow(); // he reads of it on the road, but may want to spend it now
            return;
        }

        foreach (var receipt in mainData.OpenReceipts)
            receipt.Waited++;
        if (keptWindows is [var kept, ..])
        {
            PopupManager.Instance.ShowWindow(kept);
            return;
        }

        var isOverdue = mainData.OpenReceipts.Any(static receipt => receipt.Waited >= Patience);
        if (!isOverdue || PopupManager.Instance.ShowNext()) // one of the waiting windows may tell of it
            return;

        if (mainData.CloseReceipts(Patience) is { count: > 0 } untold)
            PopupManager.Instance.ShowWindow(new RewardWindow(untold)
            {
                title2 = LocalizedUtils.StringForKey("这些东西归你了："),
                autoCloseTime = UntoldCloseTime,
            });
    }
}
