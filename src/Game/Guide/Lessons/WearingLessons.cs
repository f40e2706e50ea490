namespace Game.Guide;

// The guides about the hero's equipment: the better weapon (25), and the former tour of the equipment tab (15).

/// <summary>When the player still uses his first weapon after the first chest, and owns a better one.</summary>
public sealed class Guide25Trigger : OwnGuideTrigger
{
    public const int FirstWeapon = 2, BetterWeapon = 2100;

    public Guide25Trigger() : base(GuideId.BetterWeapon) => Hear(GuideNotification.CloseRewardWindowNotification);

    protected override bool Holds =>
        Main.inNormalBattle && Unlocks.storeUnlockData.isUnlock && checkGuideComplete(GuideId.Chest)
        && Hub.heroData.suitList.Any(static suit => suit.weapon?.config.id == FirstWeapon)
        && Hub.equipmentDataRoot.getData(BetterWeapon)?.instanceCount > 0;
}

/// <summary>Points at the equipment tab, unless it is open.</summary>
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

/// <summary>Points at the page of the slots, unless it is open.</summary>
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

/// <summary>Points at the other loadout, if that holds the first weapon.</summary>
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

/// <summary>Points at the button that equips the best pieces.</summary>
public sealed class Guide25Step4 : LessonStep
{
    protected override void Lead() => PointAt(Ui.equipNode.heroEquipNode.autoEquipBtn);
}

/// <summary>Tells who would still fight with his worse weapon how to change. Not over the question whether he wants to be weaker.</summary>
public sealed class Guide25Step5 : LessonStep
{
    protected override void Lead()
    {
        if (GetTopWindow() == null && Main.BetterArmed is { } suit)
            textReplaceDict = new() { ["[suit]"] = $"{suit.id}" };
        else
            StepComplete();
    }
}

/// <summary>Never starts any more.</summary>
public sealed class Guide15Trigger() : OwnGuideTrigger(15)
{
    protected override bool Holds => false;
}

/// <summary>Points at the equipment tab.</summary>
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

/// <summary>Shows a text over a piece's window.</summary>
public sealed class Guide15Step4 : LessonStep
{
    protected override void Lead()
    {
        if (Top<EquipmentWindow>() == null)
            StepEnd();
    }
}

/// <summary>Uncovers the whole screen.</summary>
public sealed class Guide15Step5 : LessonStep
{
    protected override void Lead() => PointAt(Main);
}

/// <summary>Shows a text with the piece's name.</summary>
public sealed class Guide15Step6 : LessonStep
{
    protected override void Lead() => textReplaceDict = new() { ["[equipName]"] = guideData.equipName };
}

/// <summary>Points at the button that closes the piece's window.</summary>
public sealed class Guide15Step7 : LessonStep
{
    protected override void Lead() => PointAt(Top<EquipmentWindow>()?.viewNode.closeButton);
}

/// <summary>Points at the equipment tab, which closes the open page.</summary>
public sealed class Guide15Step8 : Guide15Step1;
