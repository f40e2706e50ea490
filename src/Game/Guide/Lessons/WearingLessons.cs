namespace Game.Guide;

// The guides about what the hero wears: the better weapon (25), and the retired tour of the equipment tab (15).

/// <summary>After the first chest he still carries the branch, and owns something better.</summary>
public sealed class Guide25Trigger : OwnGuideTrigger
{
    public const int FirstWeapon = 2, BetterWeapon = 2100;

    public Guide25Trigger() : base(GuideId.BetterWeapon) => Hear(GuideNotification.CloseRewardWindowNotification);

    protected override bool Holds =>
        Main.inNormalBattle && Unlocks.storeUnlockData.isUnlock && checkGuideComplete(GuideId.Chest)
        && Hub.heroData.suitList.Any(static suit => suit.weapon?.config.id == FirstWeapon)
        && Hub.equipmentDataRoot.getData(BetterWeapon)?.instanceCount > 0;
}

/// <summary>The equipment tab, unless it is open.</summary>
public sealed class Guide25Step1 : LessonStep
{
    protected override void Lead()
    {
        if (Ui.eduTab == EduTab.Equipment)
            StepComplete();
        else
            PointAtTab(Ui.equipmentTabBtn);
    }
}

/// <summary>The page of the slots, unless it is open.</summary>
public sealed class Guide25Step2 : LessonStep
{
    protected override void Lead()
    {
        if (Ui.equipNode.tab.SelectedIndex == 0)
            StepComplete();
        else
            PointAt(Ui.equipNode.tabBtn1);
    }
}

/// <summary>The other loadout, if the branch is there.</summary>
public sealed class Guide25Step3 : LessonStep
{
    protected override void Lead()
    {
        var page = Ui.equipNode;
        var (other, button) = page.equipSet.SelectedIndex == 0 ? (1, page.suit2Btn) : (0, page.suit1Btn);
        if (Hub.heroData.suitList.ElementAtOrDefault(other)?.weapon?.config.id == Guide25Trigger.FirstWeapon)
            PointAt(button);
        else
            StepComplete();
    }
}

/// <summary>The button that puts on the best.</summary>
public sealed class Guide25Step4 : LessonStep
{
    protected override void Lead() => PointAt(Ui.equipNode.heroEquipNode.autoEquipBtn);
}

/// <summary>Retired.</summary>
public sealed class Guide15Trigger() : OwnGuideTrigger(15)
{
    protected override bool Holds => false;
}

/// <summary>The equipment tab.</summary>
public class Guide15Step1 : LessonStep
{
    protected override void Lead() => PointAtTab(Ui.equipmentTabBtn);
}

/// <summary>Ends the guide.</summary>
public class Guide15Step2 : LessonStep
{
    protected override void Lead() => StepEnd();
}

/// <summary>Ends the guide.</summary>
public sealed class Guide15Step3 : Guide15Step2;

/// <summary>Talks over a piece's window.</summary>
public sealed class Guide15Step4 : LessonStep
{
    protected override void Lead()
    {
        if (Top<EquipmentWindow>() == null)
            StepEnd();
    }
}

/// <summary>Frees the whole screen.</summary>
public sealed class Guide15Step5 : LessonStep
{
    protected override void Lead() => PointAt(Main);
}

/// <summary>Talks about the piece by its name.</summary>
public sealed class Guide15Step6 : LessonStep
{
    protected override void Lead() => textReplaceDict = new() { ["[equipName]"] = guideData.equipName };
}

/// <summary>The way out of the piece's window.</summary>
public sealed class Guide15Step7 : LessonStep
{
    protected override void Lead() => PointAt(Top<EquipmentWindow>()?.viewNode.closeButton);
}

/// <summary>The equipment tab, which closes the open page.</summary>
public sealed class Guide15Step8 : Guide15Step1;
