namespace Game.Guide;

// The guides about the battle: strikes (9), automatic attack (16), weapons in hand (1, 3), help (8) and boosts (23).

/// <summary>When the introduction closes.</summary>
public sealed class Guide9Trigger() : OwnGuideTrigger(9)
{
    protected override bool Holds => true;
}

/// <summary>Lets the player strike to the right, without a hand, until a foe comes from the given side.</summary>
/// <param name="side">1 for the right, -1 for the left.</param>
public abstract class FoeArrivalStep(int side) : LessonStep
{
    protected override bool IsStuck => false;

    public override bool CanTouchEvent() => false;

    protected override void Lead() => PointAt(Main.battleUINode.rightPunchBtn);

    protected override void ProcessUpdateStatus()
    {
        base.ProcessUpdateStatus();
        if (Main.battleObject is { hero: { } hero, stageObj: { } stage }
            && stage.foes.Exists(foe => foe.nodeExist && Math.Sign(foe.xy.X - hero.xy.X) == side))
            HandlerStepComplete();
    }
}

public sealed class FoeFromRightStep() : FoeArrivalStep(1);

public sealed class FoeFromLeftStep() : FoeArrivalStep(-1);

/// <summary>Points at the right strike button.</summary>
public sealed class Guide9Step1 : LessonStep
{
    protected override void Lead() => PointLaterAt(Main.battleUINode.rightPunchBtn, 1);

    protected override void TouchGuideLayerMaskEvent() { }
}

/// <summary>Points at the left strike button.</summary>
public sealed class Guide9Step2 : LessonStep
{
    protected override void Lead() => PointAt(Main.battleUINode.leftPunchBtn);
}

/// <summary>When the player has won a stage and has never used the automatic attack.</summary>
public sealed class Guide16Trigger() : OwnGuideTrigger(16)
{
    protected override bool Holds =>
        WatchesRoad && Unlocks.autoAttackUnlockData is { isUnlock: true } unlock && BestStage > unlock.config.stage
        && !checkGuideComplete(GuideId.AutoAttack);
}

/// <summary>Points at the button of the automatic attack.</summary>
public sealed class Guide16Step1 : LessonStep
{
    protected override void Lead() => PointAt(Main.battleUINode.autoAttackNode);
}

/// <summary>When a new weapon has flown into the hero's hand.</summary>
public sealed class Guide1Trigger() : OwnGuideTrigger(1)
{
    protected override bool Holds => TopWindow == null;
}

/// <summary>Only shows a text.</summary>
public sealed class Guide1Step1 : NPCGuideStep;

/// <summary>When a new weapon has flown into the other loadout.</summary>
public sealed class Guide3Trigger() : OwnGuideTrigger(3)
{
    protected override bool Holds => WatchesRoad;
}

/// <summary>Points at the button that swaps the weapons.</summary>
public sealed class Guide3Step1 : LessonStep
{
    protected override void Lead()
    {
        Ui.eduTab = EduTab.None;
        PointAt(Main.battleUINode.equipmentSkillNode.clickArea);
    }
}

/// <summary>When the player loses although he already uses the reset, the sect books and the trials.</summary>
public sealed class Guide8Trigger() : OwnGuideTrigger(8)
{
    private static readonly int[] Guide8CheckIds = [GuideId.Reset, GuideId.SectBook, GuideId.GoldTrial];

    protected override bool Holds => WatchesRoad && BestStage > 29 && checkGuideListComplete(Guide8CheckIds);
}

/// <summary>Waits for the end of the defeat.</summary>
public sealed class Guide8Step1 : DelayGuideStep;

/// <summary>Opens the help window.</summary>
public sealed class Guide8Step2 : LessonStep
{
    protected override void Lead()
    {
        PopupManager.Instance.ShowWindow(new HelpWindow());
        StepEnd();
    }
}

/// <summary>When the player loses while a boost is not running.</summary>
public sealed class Guide23Trigger() : OwnGuideTrigger(23)
{
    private static bool HasIdleBoost => Hub.battleAdsDataRoot.dataList.Exists(static bonus => !bonus.isActive);

    protected override bool Holds => WatchesRoad && Unlocks.battleAdsUnlockData.isUnlock && HasIdleBoost;
}

/// <summary>Waits for the end of the defeat.</summary>
public sealed class Guide23Step1 : DelayGuideStep;

/// <summary>Points at the side button of the boosts.</summary>
public sealed class Guide23Step2 : LessonStep
{
    protected override void Lead() => PointAt(Ui.battleAdsSideBtn);
}
