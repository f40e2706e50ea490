using TrialUI;
using TrialUI.UserDefineObject;

namespace Game.Guide;

// The guides to the gold trial (14) and to the iron trial (24).

/// <summary>When the player loses, or opens the trial tab.</summary>
public sealed class Guide14Trigger() : OwnGuideTrigger(14)
{
    protected override bool Holds =>
        TopWindow == null && IsOnTabOrRoad(EduTab.Trial, 2) && Unlocks.trialUnlockData.isUnlock && Unlocks.trial1UnlockData.isUnlock;
}

/// <summary>Points at the trial tab.</summary>
public sealed class Guide14Step1 : LessonStep
{
    protected override void Lead() => PointAtTab(Ui.trialTabBtn);
}

/// <summary>Scrolls to the gold trial.</summary>
public sealed class Guide14Step2 : DelayLessonStep
{
    protected override void Lead() => TrialCards.ScrollTo(Ui.trialNode, Hub.trial1Obj);
}

/// <summary>Points at the gold trial's card.</summary>
public sealed class Guide14Step3 : LessonStep
{
    protected override void Lead() => PointAt(TrialCards.ScrollTo(Ui.trialNode, Hub.trial1Obj)?.EnterButton);
}

/// <summary>Points at the button that enters the trial, if the player has a ticket.</summary>
public class Guide14Step4 : LessonStep
{
    protected override void Lead() =>
        PointAt(Top<TrialWindow>() is { trialDataRoot.energyBasicData.currentShowCount: not 0 } window ? window.viewNode.enterBtn : null);
}

/// <summary>When the player loses, and the iron trial is unlocked.</summary>
public sealed class Guide24Trigger() : OwnGuideTrigger(24)
{
    protected override bool Holds => WatchesRoad && Unlocks.trialUnlockData.isUnlock && Unlocks.trial4UnlockData.isUnlock;
}

/// <summary>Points at the trial tab, unless it is open.</summary>
public sealed class Guide24Step1 : LessonStep
{
    protected override void Lead()
    {
        if (Ui.eduTab == EduTab.Trial)
            StepComplete();
        else
            PointAtTab(Ui.trialTabBtn);
    }
}

/// <summary>Scrolls to the iron trial.</summary>
public sealed class Guide24Step2 : DelayLessonStep
{
    protected override void Lead() => TrialCards.ScrollTo(Ui.trialNode, Hub.trial4Obj);
}

/// <summary>Points at the iron trial's card.</summary>
public sealed class Guide24Step3 : LessonStep
{
    protected override void Lead() => PointAt(TrialCards.Find(Ui.trialNode, Hub.trial4Obj)?.EnterButton);
}

/// <summary>Points at the button that enters the trial, if the player has a ticket.</summary>
public sealed class Guide24Step4 : Guide14Step4;

file static class TrialCards
{
    public static TrialMenuCellNode? Find(TrialMenuNode menu, SimpleChapterObject trial)
    {
        menu.tab.SelectedPage = "normal";
        return menu.NormalModules.SelectMany(static group => group.Cells).LastOrDefault(card => card.trialDataRoot == trial.dataRoot);
    }

    public static TrialMenuCellNode? ScrollTo(TrialMenuNode menu, SimpleChapterObject trial)
    {
        var card = Find(menu, trial);
        if (card != null)
            menu.ScrollTo(card);
        return card;
    }
}
