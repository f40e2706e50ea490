using TrialUI.UserDefineObject;

namespace EducationUI;

/// <summary>The "go" button of tasks about trials: opens the menu and points at the trial.</summary>
public partial class EducationNode
{
    private bool GoToEquipmentTrial() =>
        IsEquipmentTrialOpenOrTell() && GoToTrial(cell => cell.chapterObj == mainData.trial3Obj);

    private bool GoToTrialWithTickets() => GoToTrial(static cell => !cell.IsLocked
        && cell.trialDataRoot is { trialKey: not TrialKey.Pvp, isOpen: true, energyBasicData.currentShowCount: > 0 } root
        && !TrialKey.IsChipTrial(root.trialKey)); // the task does not count those

    private bool GoToArena() => GoToTrial(static cell => !cell.IsLocked && cell.trialDataRoot is { trialKey: TrialKey.Pvp });

    private bool GoToChipTrial()
    {
        uiNode.trialNode.NormalModules.First(group => group.moduleObject == mainData.trialModuleObject4).reloadChipIndex();
        return GoToTrial(static cell => cell.trialDataRoot is { } root && TrialKey.IsChipTrial(root.trialKey));
    }

    private bool GoToTrial(Func<TrialMenuCellNode, bool> isWanted)
    {
        if (!Unlocks.trialUnlockData.IsOpenOrTell() || !GoToTab(EduTab.Trial))
            return false;

        var menu = uiNode.trialNode;
        menu.tab.SelectedPage = "normal";
        if (menu.NormalModules.SelectMany(static group => group.Cells).FirstOrDefault(isWanted) is not { } cell)
            return true;

        menu.ScrollTo(cell);
        if (!cell.IsLocked)
            setGesture(cell.EnterButton);
        return true;
    }

    private bool IsEquipmentTrialOpenOrTell()
    {
        var isOpen = Unlocks.trialUnlockData.isUnlock && Unlocks.trial3UnlockData.isUnlock;
        if (!isOpen)
            Toast.Show("可待装备副本解锁或通过商店宝箱抽取装备");
        return isOpen;
    }
}
