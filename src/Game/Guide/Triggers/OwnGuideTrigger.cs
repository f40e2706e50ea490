using EducationUI;

namespace Game.Guide;

/// <summary>The trigger of one guide: it listens to the check notification with that guide's number, and needs the main screen.</summary>
public abstract class OwnGuideTrigger : GuideTrigger
{
    protected OwnGuideTrigger(int guideId) => Hear($"Guide{guideId}CheckNotification");

    protected static EducationNode Main => educationNode!;

    protected static EducationData Hub => Main.mainData;

    protected static UnlockSystemDataRoot Unlocks => Hub.unlockSystemDataRoot;

    protected static int BestStage => Hub.chapterData!.maxStage;

    protected static bool WatchesRoad => Main.WatchesRoad;

    protected static IPopupWindow? TopWindow => PopupManager.Instance.GetTopWindow();

    protected abstract bool Holds { get; }

    protected sealed override bool CheckTrigger() => educationNode is { destroying: false, battleObject: not null } && Holds;

    /// <summary>A player who is already on the guide's tab skips the steps that lead there. Otherwise only the battle must be visible.</summary>
    protected bool IsOnTabOrRoad(EduTab tab, int firstStepOnTab)
    {
        if (Main.uiNode.eduTab != tab)
            return WatchesRoad;

        data.nextStepIndex = firstStepOnTab;
        return true;
    }
}
