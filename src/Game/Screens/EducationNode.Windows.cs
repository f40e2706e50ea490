using Game.App;
using Game.Core;
using Game.Data;
using Game.Screens;
using Game.UI;
using Game.UI.Common;

namespace EducationUI;

/// <summary>What lies over the battle: windows and pages. The back key takes it away, one thing at a time.</summary>
public partial class EducationNode
{
    private int _windowCount;
    private bool _quitflag;

    /// <summary>The last window has closed.</summary>
    public event Action? windowCountChangeEvent;

    /// <summary>So many windows are open.</summary>
    public int windowCount
    {
        get => _windowCount;
        set
        {
            _windowCount = value;
            if (value != 0)
                return;

            GuideAnimeManager.Instance.startNextAnime();
            windowCountChangeEvent?.Invoke();
        }
    }

    /// <summary>Something that was bought flies to its place; windows wait.</summary>
    // TODO: shop - say so
    public bool inStoreAni { get; private set; }

    private void startUI() => windowCount = 0;

    private void stopUI() => windowCountChangeEvent = null;

    /// <summary>The player sees nothing but the battle.</summary>
    public bool inBattleScene => PopupManager.Instance.GetTopWindow() == null && uiNode.eduTab == EduTab.None && windowCount == 0;

    /// <summary>The back key.</summary>
    // TODO: main screen - hear it from the application object; in a trial, its menu comes before the question
    public void onClickQuitButton()
    {
        if (GuideDataHandler.Instance.IsGuiding || inStoreAni || _quitflag)
            return;

        if (PopupManager.Instance.GetTopWindow() is { } window)
        {
            if (!window.CanQuit())
                return;

            _quitflag = true;
            window.CloseWindowDoEvent(() => _quitflag = false);
        }
        else if (uiNode.eduTab != EduTab.None)
        {
            uiNode.eduTab = EduTab.None;
        }
        else
        {
            PopupManager.Instance.ShowWindow(new BattleAlertWindow(
                "", LocalizedUtils.StringForKey("确实要退出游戏吗?"), SimpleAlertWindowType.ConfirmBtn, Global.Instance.quitApplication));
        }
    }

    /// <summary>Offers to go on with a battle that was interrupted.</summary>
    /// <returns>Whether there is one.</returns>
    // TODO: main screen - interrupted battles
    public bool checkContinueBattle() => false;

    // TODO: clan
    public void showClanMemberTaskRewardWindowNow() { }

    // TODO: accounts
    public void gotoBindAccount() { }
}
