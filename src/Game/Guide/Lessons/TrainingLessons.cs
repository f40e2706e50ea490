namespace Game.Guide;

// The guides about the training tab: training (2, 7, 17), books (5, 11), the reset (4) and the breakthrough after it (6).

/// <summary>When training is unlocked.</summary>
public sealed class Guide2Trigger() : OwnGuideTrigger(2)
{
    protected override bool Holds => WatchesRoad && Unlocks.trainingUnlockData.isUnlock;
}

/// <summary>Points at the training tab.</summary>
public sealed class Guide2Step1 : LessonStep
{
    protected override void Lead() => PointAtTab(Ui.trainingTabBtn);
}

/// <summary>Lets the player train; he is given the gold that he lacks for one level.</summary>
public abstract class TrainStep : LessonStep
{
    protected static TrainingUI.TrainingNode Page => Ui.trainingNode.trainingNode.trainingNode;

    protected void LendFor(TrainingUI.TrainingCellNode cell)
    {
        if (Hub.totalGold >= cell.cost)
            return;

        Hub.addGold(cell.cost - Hub.totalGold);
        guideData.HasGiven = true;
    }
}

/// <summary>Points at the first training.</summary>
public sealed class Guide2Step2 : TrainStep
{
    protected override void Lead()
    {
        LendFor(Page.Cell(0));
        PointAt(Page.Cell(0).btn);
    }
}

/// <summary>When the player loses, and training is the only way to grow stronger.</summary>
public sealed class Guide7Trigger() : OwnGuideTrigger(7)
{
    protected override bool Holds => WatchesRoad && !Unlocks.resetUnlockData.isUnlock && Unlocks.trainingUnlockData.isUnlock;
}

/// <summary>Points at the first training that the player can pay for, or else at the cheapest.</summary>
public sealed class Guide7Step1 : TrainStep
{
    protected override void Lead()
    {
        Ui.eduTab = EduTab.Training;
        Ui.trainingNode.tab.SelectedIndex = 0;
        var cell = Enumerable.Range(0, Page.dataList.Count).Select(Page.Cell)
            .Aggregate((chosen, next) => chosen.cost > Hub.totalGold && chosen.cost > next.cost ? next : chosen);
        LendFor(cell);
        PointLaterAt(cell.btn, 0.5f);
    }
}

/// <summary>Points at the first training, level after level: without spending the reset's gold, no player reaches stage 41 and its chest.</summary>
public sealed class Guide1201Step4 : LessonStep
{
    private const int Levels = 20;

    private int goal;

    /// <summary>Never stuck by many presses: the player is meant to press again and again.</summary>
    protected override bool IsStuck => !Layer.CanReachTarget;

    private static TrainingUI.TrainingCellNode Cell => Ui.trainingNode.trainingNode.trainingNode.Cell(0);

    public override bool CanTouchEvent() => false;

    protected override void Lead()
    {
        goal = Cell.trainingData.level + Levels;
        PointAt(Cell.btn);
    }

    protected override void ProcessUpdateStatus()
    {
        base.ProcessUpdateStatus();
        if (Cell.trainingData.level < goal && !Cell.trainingData.isMaxLevel && Cell.cost <= Hub.totalShowGold)
            return;

        Cell.cancelLongPress(); // she has said that she would stop him
        StepComplete();
    }
}

/// <summary>Never starts any more.</summary>
public sealed class Guide17Trigger() : OwnGuideTrigger(17)
{
    protected override bool Holds => false;
}

/// <summary>Points at the training tab.</summary>
public sealed class Guide17Step1 : LessonStep
{
    protected override void Lead() => PointAt(Ui.trainingTabBtn);
}

/// <summary>When the book window has opened.</summary>
public sealed class Guide5Trigger() : OwnGuideTrigger(5)
{
    protected override bool Holds => true;
}

/// <summary>When training has earned a point of Focus that the player can spend.</summary>
public sealed class Guide11Trigger() : OwnGuideTrigger(11)
{
    protected override bool Holds => true;
}

/// <summary>Points at the page of the books.</summary>
public sealed class Guide11Step1 : LessonStep
{
    protected override void Lead() =>
        PointAt(Ui.eduTab == EduTab.Training && Ui.trainingNode.tab.SelectedIndex == 0 ? Ui.trainingNode.bookTabBtn : null);
}

/// <summary>Points at the last book that the player can pay for. His first point of Focus is not enough for those at the end.</summary>
public sealed class Guide11Step2 : LessonStep
{
    protected override void Lead()
    {
        var page = Ui.trainingNode.bookNode;
        var index = page.bookDataList.FindLastIndex(
            static book => !book.IsLocked && book.status != BookStatus.MaxLevel && book.NextCost <= Hub.resourceShowCount(Resource.Focus));
        if (index >= 0)
        {
            ForbiddenTouchEffect(page.bookList);
            page.vBookList.scrollToCenter(index, needAni: false);
            page.bookList.LayoutNow();
        }

        PointAt(index < 0 ? null : page.Cell(index)?.bookUpgradeBtn);
    }
}

/// <summary>Points at the training tab, which closes the open page.</summary>
public sealed class Guide11Step3 : LessonStep
{
    protected override void Lead() => PointAtTab(Ui.trainingTabBtn);
}

/// <summary>When the player loses, or presses the reset button, before his first reset.</summary>
public sealed class Guide4Trigger() : OwnGuideTrigger(4)
{
    protected override bool Holds =>
        IsOnTabOrRoad(EduTab.Training, 4) && Unlocks.resetUnlockData.isUnlock && Hub.resetData.count == 0;
}

/// <summary>Points at the training tab.</summary>
public sealed class Guide4Step1 : LessonStep
{
    protected override void Lead()
    {
        Ui.trainingNode.tab.SelectedPage = "training";
        PointAt(Ui.trainingTabBtn);
    }
}

/// <summary>Points at the reset button. The guide may begin here, while the books are shown.</summary>
public sealed class Guide4Step2 : LessonStep
{
    protected override void Lead()
    {
        Ui.trainingNode.tab.SelectedPage = "training";
        PointAt(Ui.trainingNode.trainingNode.resetNode.btn);
    }
}

/// <summary>Points at the button that confirms the reset.</summary>
public sealed class Guide4Step3 : LessonStep
{
    protected override void Lead() => PointAt(Top<ResetWindow>()?.viewNode.btn);
}

/// <summary>When the player is far behind his best stage and has never used the breakthrough.</summary>
public sealed class Guide6Trigger() : OwnGuideTrigger(6)
{
    protected override bool Holds =>
        WatchesRoad && Unlocks.breakthroughUnlockData.isUnlock && Hub.breakthroughData.count == 0
        && Main.battleObject.maxStageOfCurRun > 1 && BestStage - Main.battleObject.stageObj.currentStage > 14;
}

/// <summary>Points at the side button of the breakthrough.</summary>
public sealed class Guide6Step1 : LessonStep
{
    protected override void Lead() => PointAt(Ui.breakthroughBtn);
}

/// <summary>Points at the button that starts it.</summary>
public sealed class Guide6Step2 : LessonStep
{
    protected override void Lead() => PointAt(Top<BreakthroughPrepareWindow>()?.viewNode.btn);
}

/// <summary>Points at the button of the running breakthrough.</summary>
public sealed class Guide6Step3 : LessonStep
{
    protected override void Lead() => PointAt(Top<BreakthroughWindow>()?.viewNode.GetChild("btn"));
}

/// <summary>Points at the training tab.</summary>
public sealed class Guide6Step4 : LessonStep
{
    protected override void Lead() => PointAt(Ui.trainingTabBtn);
}
