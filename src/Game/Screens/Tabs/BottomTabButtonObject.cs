using EducationUI;

namespace Game.Screens;

/// <summary>A tab at the bottom: opens its page, or tells the player how to unlock it.</summary>
public sealed class BottomTabButtonObject
{
    private readonly EducationNode mainNode;
    private readonly EducationUINode uiNode;
    private readonly UnlockSystemData? unlockData;

    /// <param name="unlockData">Null for a page that is always unlocked.</param>
    public BottomTabButtonObject(
        EducationNode mainNode, EducationUINode uiNode, EduTabButton tabBtn, string redPointKey, UnlockSystemData? unlockData)
    {
        (this.mainNode, this.uiNode, this.tabBtn, this.unlockData) = (mainNode, uiNode, tabBtn, unlockData);
        tabBtn.locked.SelectedIndex = isUnlock ? 0 : 1;
        tabBtn.TogglesOnClick = false;
        tabBtn.Clicked.Add(click =>
        {
            // The second half of a double click would close the page that the first has opened.
            if (click.ClickCount <= 1)
                tabBtnEvent();
        });
        tabBtn.reloadRedPoint(mainNode.redPointManager.getRedPointObj(redPointKey));
    }

    public event Action? enterTabEvent;

    public EduTabButton tabBtn { get; }

    public bool isUnlock => unlockData?.isUnlock ?? true;

    private EduTab Tab => (EduTab)(uiNode.tabObjs.IndexOf(this) + 1);

    public void tabBtnEvent()
    {
        // A page that the game has opened by itself can always be closed.
        if (!tabBtn.Selected && tabBtn.locked.SelectedIndex == 1)
        {
            Toast.ShowText(unlockData!.getLockDesc(mainNode.mainData));
            return;
        }

        if (!tabBtn.Selected && uiNode.GetPage(Tab) is not { isThere: true })
        {
            mainNode.onClickLockBtn();
            return;
        }

        tabBtn.Selected = !tabBtn.Selected;
        if (tabBtn.Selected)
            enterTabEvent?.Invoke();
    }

    public void reloadLockStatus()
    {
        var wasLocked = tabBtn.locked.SelectedIndex == 1;
        tabBtn.locked.SelectedIndex = isUnlock ? 0 : 1;
        if (wasLocked && isUnlock && unlockData?.config is { news: not null } unlock)
            GuideAnimeManager.Instance.addAnime(new TabUnlockAnime(tabBtn, unlock));
    }
}
