namespace Game.Guide;

// The guides about the training tab: training (2, 7, 17), books (5, 11), the reset (4) and the breakthrough after it (6).

/// <summary>Training is open.</summary>
public sealed class Guide2Trigger() : OwnGuideTrigger(2)
{
    protected override bool Holds => WatchesRoad && Unlocks.trainingUnlockData.isUnlock;
}

/// <summary>The training tab.</summary>
public sealed class Guide2Step1 : LessonStep
{
    protected override void Lead() => PointAtTab(Ui.trainingTabBtn);
}

/// <summary>The first training.</summary>
public sealed class Guide2Step2 : LessonStep
{
    protected override void Lead() => PointAt(Ui.trainingNode.trainingNode.trainingNode.Cell(0).btn);
}

/// <summary>He loses, and training is all that he can do about it.</summary>
public sealed class Guide7Trigger() : OwnGuideTrigger(7)
{
    protected override bool Holds => WatchesRoad && !Unlocks.resetUnlockData.isUnlock && Unlocks.trainingUnlockData.isUnlock;
}

/// <summary>The first training that he can pay, or else the cheapest; he is given what he lacks.</summary>
public sealed class Guide7Step1 : LessonStep
{
    protected override void Lead()
    {
        Ui.eduTab = EduTab.Training;
        Ui.trainingNode.tab.SelectedIndex = 0;
        var page = Ui.trainingNode.trainingNode.trainingNode;
        var cell = Enumerable.Range(0, page.dataList.Count).Select(page.Cell)
            .Aggregate((chosen, next) => chosen.cost > Hub.totalGold && chosen.cost > next.cost ? next : chosen);
        if (Hub.totalGold < cell.cost)
            Hub.addGold(cell.cost - Hub.totalGold);
        PointLaterAt(cell.btn, 0.5f);
    }
}

/// <summary>The first training, level after level. Who leaves the reset's gold unspent never gets to stage 41 and its chest.</summary>
public sealed class Guide1201Step4 : LessonStep
{
    private const int Levels = 20;

    private int goal;

    /// <summary>Here he is meant to press again and again.</summary>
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
        if (Cell.trainingData.level >= goal || Cell.trainingData.isMaxLevel || Cell.cost > Hub.totalShowGold)
            StepComplete();
    }
}

/// <summary>Retired.</summary>
public sealed class Guide17Trigger() : OwnGuideTrigger(17)
{
    protected override bool Holds => false;
}

/// <summary>The training tab.</summary>
public sealed class Guide17Step1 : LessonStep
{
    protected override void Lead() => PointAt(Ui.trainingTabBtn);
}

/// <summary>The book window has opened.</summary>
public sealed class Guide5Trigger() : OwnGuideTrigger(5)
{
    protected override bool Holds => true;
}

/// <summary>Training has earned a point of Focus that he can spend.</summary>
public sealed class Guide11Trigger() : OwnGuideTrigger(11)
{
    protected override bool Holds => true;
}

/// <summary>The page of the books.</summary>
public sealed class Guide11Step1 : LessonStep
{
    protected override void Lead() =>
        PointAt(Ui.eduTab == EduTab.Training && Ui.trainingNode.tab.SelectedIndex == 0 ? Ui.trainingNode.bookTabBtn : null);
}

/// <summary>The last book that he can pay for. His first point of Focus is not enough for those at the end.</summary>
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

/// <summary>The training tab, which closes the open page.</summary>
public sealed class Guide11Step3 : LessonStep
{
    protected override void Lead() => PointAtTab(Ui.trainingTabBtn);
}

/// <summary>He loses, or presses the reset button, before his first reset.</summary>
public sealed class Guide4Trigger() : OwnGuideTrigger(4)
{
    protected override bool Holds =>
        IsOnTabOrRoad(EduTab.Training, 4) && Unlocks.resetUnlockData.isUnlock && Hub.resetData.count == 0;
}

/// <summary>The training tab.</summary>
public sealed class Guide4Step1 : LessonStep
{
    protected override void Lead()
    {
        Ui.trainingNode.tab.SelectedPage = "training";
        PointAt(Ui.trainingTabBtn);
    }
}

/// <summary>The reset button. The guide may begin here, with the books in front.</summary>
public sealed class Guide4Step2 : LessonStep
{
    protected override void Lead()
    {
        Ui.trainingNode.tab.SelectedPage = "training";
        PointAt(Ui.trainingNode.trainingNode.resetNode.btn);
    }
}

/// <summary>The button that confirms the reset.</summary>
public sealed class Guide4Step3 : LessonStep
{
    protected override void Lead() => PointAt(Top<ResetWindow>()?.viewNode.btn);
}

/// <summary>He is far behind his best stage and has never broken through.</summary>
public sealed class Guide6Trigger() : OwnGuideTrigger(6)
{
    protected override bool Holds =>
        WatchesRoad && Unlocks.breakthroughUnlockData.isUnlock && Hub.breakthroughData.count == 0
        && Main.battleObject.maxStageOfCurRun > 1 && BestStage - Main.battleObject.stageObj.currentStage > 14;
}

/// <summary>The side button of the breakthrough.</summary>
public sealed class Guide6Step1 : LessonStep
{
    protected override void Lead() => PointAt(Ui.breakthroughBtn);
}

/// <summary>The button that starts it.</summary>
public sealed class Guide6Step2 : LessonStep
{
    protected override void Lead() => PointAt(Top<BreakthroughPrepareWindow>()?.viewNode.btn);
}

/// <summary>The button of the running breakthrough.</summary>
public sealed class Guide6Step3 : LessonStep
{
    protected override void Lead() => PointAt(Top<BreakthroughWindow>()?.viewNode.GetChild("btn"));
}

/// <summary>The training tab.</summary>
public sealed class Guide6Step4 : LessonStep
{
    protected override void Lead() => PointAt(Ui.trainingTabBtn);
}
