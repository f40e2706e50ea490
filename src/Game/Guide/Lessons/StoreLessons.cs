using StoreUI;

namespace Game.Guide;

// The guides to the first chest (18) and to the merchant (22).

/// <summary>When the store is open and the player is past stage 40.</summary>
public sealed class Guide18Trigger() : OwnGuideTrigger(18)
{
    protected override bool Holds => WatchesRoad && Unlocks.storeUnlockData.isUnlock && BestStage > 39;
}

/// <summary>Leads to the chest that the guide pays for: the second item of the first shelf.</summary>
public abstract class ChestLessonStep : LessonStep
{
    protected static BaseStoreModuleNode? Shelf => Ui.storeNode.chestPageNode?.moduleNodeList.FirstOrDefault();

    protected static StoreItemPurchaseButton? KeyButton => (Shelf?.itemNodeList.ElementAtOrDefault(1) as StoreItemNode10)?.purchaseBtn2;
}

/// <summary>Gives a key, and points at the store tab.</summary>
public sealed class Guide18Step1 : ChestLessonStep
{
    protected override void Lead()
    {
        Hub.addResource(Resource.Key2, 1);
        guideData.HasGiven = true;
        KeyButton?.GetChild("titleLabel")?.Text = LocalizedUtils.Format("免费");
        PointAtTab(Ui.storeTabBtn);
    }
}

/// <summary>Shows the chests.</summary>
public sealed class Guide18Step2 : ChestLessonStep
{
    protected override void Lead()
    {
        Ui.storeNode.page.SelectedIndex = StoreMainNode.ChestPageIndex;
        if (Shelf is { } shelf)
            GObjectConvert.scrollToCenter(Ui.storeNode.chestPageNode!.list, shelf);
    }
}

/// <summary>Points at the button that uses the key.</summary>
public sealed class Guide18Step3 : ChestLessonStep
{
    protected override void Lead() => PointAt(KeyButton);
}

/// <summary>When a reward window shows honour, and the merchant is at most one stage away.</summary>
public sealed class Guide22Trigger() : OwnGuideTrigger(22)
{
    protected override bool Holds =>
        (Unlocks.daShuData.isUnlock || Unlocks.daShuData.config.stage - BestStage <= 1)
        && TopWindow is RewardWindow window
        && window.curSegReward.Any(static one => one is { rewardType: SimpleRewardType.Resource, rewardId: Resource.Honor });
}

/// <summary>Shows a text while the reward window stays open.</summary>
public sealed class Guide22Step1 : NPCDialogueStep
{
    public override void StepProcess()
    {
        base.StepProcess();
        if (GetTopWindow() is not RewardWindow window)
        {
            StepEnd();
            return;
        }

        window.autoCloseTime = -1; // it may still be opening, and would begin to count afterwards
        window.cancelAutoClose();
    }
}

/// <summary>Points at the button that closes the reward window.</summary>
public sealed class Guide22Step2 : LessonStep
{
    protected override void Lead() => PointAt(Top<RewardWindow>()?.CloseButton);
}

/// <summary>Points at the store tab, wherever the reward was shown.</summary>
public sealed class Guide22Step3 : LessonStep
{
    protected override void Lead()
    {
        PopupManager.Instance.HideAllWindow(null);
        Ui.eduTab = EduTab.None; // a tap on the open store would close it
        PointAtTab(Ui.storeTabBtn);
    }
}

/// <summary>Unlocks the merchant, and points at his page.</summary>
public sealed class Guide22Step4 : LessonStep
{
    protected override void Lead()
    {
        Hub.unlockSystem(Hub.unlockSystemDataRoot.daShuData);
        Ui.storeNode.page.SelectedIndex = StoreMainNode.PackPageIndex;
        PointAt(Ui.storeNode.tabList.GetItem(StoreMainNode.DashuPageIndex));
    }
}
