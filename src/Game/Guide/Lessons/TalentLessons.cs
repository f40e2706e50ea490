using TalentUI;

namespace Game.Guide;

// The guides about the talent tab: sect books (12, 1201, 13) and inner arts (10).

/// <summary>When the player loses and owns Contribution.</summary>
public sealed class Guide12Trigger() : OwnGuideTrigger(12)
{
    protected override bool Holds =>
        IsOnTabOrRoad(EduTab.Talent, 2) && Unlocks.sectBookUnlockData.isUnlock && Hub.resourceCount(Resource.Contribution) >= 10;
}

/// <summary>When the player owns Contribution after a reset.</summary>
public sealed class Guide1201Trigger() : OwnGuideTrigger(1201)
{
    protected override bool Holds =>
        WatchesRoad && Unlocks.sectBookUnlockData.isUnlock && Hub.resourceCount(Resource.Contribution) > 10
        && Hub.resetData.count != 0;
}

/// <summary>When the player owns much Contribution after a reset. Another trigger has to start it.</summary>
public sealed class Guide13Trigger() : OwnGuideTrigger(13)
{
    protected override bool Holds =>
        WatchesRoad && Unlocks.sectBookUnlockData.isUnlock && Hub.resourceShowCount(Resource.Contribution) > 30
        && Hub.resetData.count != 0;
}

/// <summary>Points at the talent tab.</summary>
public class Guide13Step1 : LessonStep
{
    protected override void Lead()
    {
        RefreshLock(Ui.talentTabBtn);
        PointLaterAt(Ui.talentTabBtn, 1);
    }

    protected override void TouchGuideLayerMaskEvent() { }
}

/// <summary>Points at the talent tab, which then shows the books.</summary>
public sealed class Guide12Step1 : Guide13Step1
{
    public override void StepComplete()
    {
        base.StepComplete();
        Ui.talentNode.page.SelectedPage = "book";
    }
}

/// <summary>Only shows a text.</summary>
public sealed class Guide12Step2 : NPCGuideStep;

/// <summary>Points at the first book on sale. A player who already owns one, or can't pay, only sees the last text.</summary>
public sealed class Guide12Step3 : LessonStep
{
    private const int LastWords = 8;

    protected override void Lead()
    {
        Ui.talentNode.page.SelectedPage = "book";
        var shelves = Ui.talentNode.bookNode.list;
        var ownsOne = false;
        foreach (var shelf in shelves.Children.OfType<SectBookSectNode>())
        {
            foreach (var cell in shelf.bookList.Children.OfType<SectBookCellNode>().Where(static cell => cell.Visible))
            {
                if (cell.bookData.status >= BookStatus.Gain)
                    ownsOne = true;
                else if (cell.status.SelectedPage == "unlocked")
                {
                    shelves.ScrollToItem(shelves.IndexOf(shelf), atStart: true);
                    Offer(cell, ownsOne);
                    return;
                }
            }
        }

        StepEnd();
    }

    private void Offer(SectBookCellNode cell, bool ownsOne)
    {
        if (!ownsOne && Hub.resourceShowCount(Resource.Contribution) >= cell.bookData.config.unlockCost)
        {
            PointAt(cell);
            return;
        }

        guideData.nextStepIndex = LastWords;
        StepComplete();
    }
}

/// <summary>Points at the button that buys the book.</summary>
public sealed class Guide12Step4 : LessonStep
{
    protected override void Lead() => PointAt(Top<SectBookUnlockWindow>()?.viewNode.btn);
}

/// <summary>When the inner arts are unlocked.</summary>
public sealed class Guide10Trigger() : OwnGuideTrigger(10)
{
    protected override bool Holds => WatchesRoad && Unlocks.mindUnlockData.isUnlock;
}

/// <summary>Points at the talent tab.</summary>
public sealed class Guide10Step1 : LessonStep
{
    protected override void Lead() => PointAtTab(Ui.talentTabBtn);
}

/// <summary>Leads to the first inner art.</summary>
public abstract class MindLessonStep : LessonStep
{
    /// <summary>Scrolls to the first art that can be raised, and gives the player what he needs for it.</summary>
    protected MindCellNode? PrepareMind()
    {
        var page = Ui.talentNode.mindNode;
        if (page.Find(static mind => mind.status is not (MindStatus.Lock or MindStatus.MaxLevel)) is not { } first)
            return null;

        var lack = Hub.getMindCost(first) - Hub.resourceShowCount(Resource.InternalForce);
        if (lack > 0)
        {
            Hub.addResource(Resource.InternalForce, lack);
            guideData.HasGiven = true;
        }

        return page.scrollToView(first);
    }
}

/// <summary>Points at the page of the inner arts.</summary>
public sealed class Guide10Step2 : MindLessonStep
{
    protected override void Lead()
    {
        PrepareMind();
        Ui.talentNode.page.SelectedPage = "book";
        PointAt(Ui.talentNode.mindTabBtn);
    }
}

/// <summary>Points at the first art that can be raised.</summary>
public sealed class Guide10Step3 : MindLessonStep
{
    protected override void Lead()
    {
        if (PrepareMind() is { } cell)
            PointAt(cell.upgradeBtn);
        else
            StepComplete();
    }
}
