using TalentUI;

namespace Game.Guide;

// The guides about the talent tab: sect books (12, 1201, 13) and inner arts (10).

/// <summary>He loses with Contribution in his pocket.</summary>
public sealed class Guide12Trigger() : OwnGuideTrigger(12)
{
    protected override bool Holds =>
        IsOnTabOrRoad(EduTab.Talent, 2) && Unlocks.sectBookUnlockData.isUnlock && Hub.resourceCount(Resource.Contribution) >= 10;
}

/// <summary>He has Contribution after a reset.</summary>
public sealed class Guide1201Trigger() : OwnGuideTrigger(1201)
{
    protected override bool Holds =>
        WatchesRoad && Unlocks.sectBookUnlockData.isUnlock && Hub.resourceCount(Resource.Contribution) > 10
        && Hub.resetData.count != 0;
}

/// <summary>He has much Contribution after a reset. Another trigger has to name the moment.</summary>
public sealed class Guide13Trigger() : OwnGuideTrigger(13)
{
    protected override bool Holds =>
        WatchesRoad && Unlocks.sectBookUnlockData.isUnlock && Hub.resourceShowCount(Resource.Contribution) > 30
        && Hub.resetData.count != 0;
}

/// <summary>The talent tab.</summary>
public class Guide13Step1 : LessonStep
{
    protected override void Lead()
    {
        RefreshLock(Ui.talentTabBtn);
        PointLaterAt(Ui.talentTabBtn, 1);
    }

    protected override void TouchGuideLayerMaskEvent() { }
}

/// <summary>The talent tab, which then shows the books.</summary>
public sealed class Guide12Step1 : Guide13Step1
{
    public override void StepComplete()
    {
        base.StepComplete();
        Ui.talentNode.page.SelectedPage = "book";
    }
}

/// <summary>Only talks.</summary>
public sealed class Guide12Step2 : NPCGuideStep;

/// <summary>The first book on sale. Who owns one already, or cannot pay, only hears the last words.</summary>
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

/// <summary>The button that buys the book.</summary>
public sealed class Guide12Step4 : LessonStep
{
    protected override void Lead() => PointAt(Top<SectBookUnlockWindow>()?.viewNode.btn);
}

/// <summary>The inner arts are open.</summary>
public sealed class Guide10Trigger() : OwnGuideTrigger(10)
{
    protected override bool Holds => WatchesRoad && Unlocks.mindUnlockData.isUnlock;
}

/// <summary>The talent tab.</summary>
public sealed class Guide10Step1 : LessonStep
{
    protected override void Lead() => PointAtTab(Ui.talentTabBtn);
}

/// <summary>A step on the way to the first inner art.</summary>
public abstract class MindLessonStep : LessonStep
{
    /// <summary>Scrolls to the first art that can rise, and gives the player what he lacks for it.</summary>
    protected static MindCellNode? PrepareMind()
    {
        var page = Ui.talentNode.mindNode;
        if (page.Find(static mind => mind.status is not (MindStatus.Lock or MindStatus.MaxLevel)) is not { } first)
            return null;

        var lack = Hub.getMindCost(first) - Hub.resourceShowCount(Resource.InternalForce);
        if (lack > 0)
            Hub.addResource(Resource.InternalForce, lack);
        return page.scrollToView(first);
    }
}

/// <summary>The page of the inner arts.</summary>
public sealed class Guide10Step2 : MindLessonStep
{
    protected override void Lead()
    {
        PrepareMind();
        Ui.talentNode.page.SelectedPage = "book";
        PointAt(Ui.talentNode.mindTabBtn);
    }
}

/// <summary>The first art that can rise.</summary>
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
