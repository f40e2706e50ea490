using CommonUI;
using EducationUI;

namespace Game.App;

/// <summary>The warning over every screen while the player's progress can't be written to the disk.</summary>
public sealed partial class Global
{
    private bool hasWarnedOfLoss;

    /// <summary>Null while everything is saved.</summary>
    public SaveWarningNode? SaveWarning { get; private set; }

    internal void ShowSaveWarning(bool shown)
    {
        if (!shown)
        {
            SaveWarning?.Dispose();
            SaveWarning = null;
            hasWarnedOfLoss = false;
        }
        else if (SaveWarning is not { IsDisposed: false } && CanShowNotices && SaveWarningNode.CreateInstance() is { } band)
        {
            band.SortingOrder = powerSavingNodeOrder + 1;
            band.Touchable = false;
            UIRoot.Instance.AddChild(SaveWarning = band);
        }
    }

    /// <summary>
    /// When the player closes the game while its last changes can't be written: keeps it open once, so that he can make room for them.
    /// </summary>
    private bool WarnsOfLoss()
    {
        if (hasWarnedOfLoss || !KeyValueStore.Player.CannotWrite || AppLife.IsAway)
            return false;

        hasWarnedOfLoss = true;
        AppLife.StayOpen();
        var warning = LocalizedUtils.StringForKey("最近的进度还没有保存。请检查磁盘空间后再退出，否则它会丢失。");
        PopupManager.Instance.ShowWindow(new BattleAlertWindow(
            LocalizedUtils.StringForKey("提示"), $"{warning}\n{Markup.Escape(Folders.PersistentPath)}", SimpleAlertWindowType.ConfirmBtn, quitApplication,
            okBtnTitle: LocalizedUtils.StringForKey("退出游戏")));
        EducationNode.Instance?.powerSavingObject?.wakeUp();
        HandlePause(false);
        HandleFocus(true);
        return true;
    }
}
