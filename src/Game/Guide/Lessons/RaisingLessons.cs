namespace Game.Guide;

// The guides to levels (19) and stars (20, 21) of equipment.

/// <summary>When the player loses with enough iron for a level.</summary>
public sealed class Guide19Trigger() : OwnGuideTrigger(19)
{
    protected override bool Holds =>
        WatchesRoad && Unlocks.equipmentUnlockData.isUnlock && BestStage > 59 && WornPieces.DearestToRaise(Hub) != null;
}

/// <summary>Points at the equipment tab.</summary>
public sealed class Guide19Step1 : LessonStep
{
    protected override void Lead() => PointAtTab(Ui.equipmentTabBtn);
}

/// <summary>Shows the loadout with the piece to raise.</summary>
public sealed class Guide19Step2 : DelayLessonStep
{
    protected override void Lead()
    {
        if (WornPieces.DearestToRaise(Hub) is { equiped: true } piece)
            Ui.equipNode.ShowSlotOf(piece);
    }
}

/// <summary>Points at the slot of the piece to raise.</summary>
public sealed class Guide19Step3 : LessonStep
{
    protected override void Lead() => PointAtSlotOf(WornPieces.DearestToRaise(Hub));
}

/// <summary>Points at the button that opens the piece's levels.</summary>
public sealed class Guide19Step4 : LessonStep
{
    protected override void Lead() => PointAt(Top<EquipmentWindow>()?.viewNode.viewNode.upgradeLevelBtn);
}

/// <summary>Points at the button that buys a level.</summary>
public sealed class Guide19Step5 : LessonStep
{
    protected override void Lead() => PointAt(Top<EquipmentUpgradeWindow>()?.viewNode.btn);
}

/// <summary>When a piece has just reached its top level.</summary>
public sealed class Guide20Trigger() : OwnGuideTrigger(20)
{
    protected override bool Holds => TopWindow is EquipmentUpgradeWindow { viewNode.isMaxLevel.SelectedIndex: not 0 };
}

/// <summary>Points at the button that leads back from the levels.</summary>
public sealed class Guide20Step1 : LessonStep
{
    protected override void Lead() => PointAt(Top<EquipmentUpgradeWindow>()?.viewNode.closeButton);
}

/// <summary>Points at the button that opens the piece's stars.</summary>
public class Guide20Step2 : LessonStep
{
    protected override void Lead() => PointAt(Top<EquipmentWindow>()?.viewNode.viewNode.upgradeStarBtn);
}

/// <summary>When the player opens the equipment tab with enough spares for a star.</summary>
public sealed class Guide21Trigger() : OwnGuideTrigger(21)
{
    protected override bool Holds =>
        Main.windowCount <= 0 && Main.uiNode.eduTab == EduTab.Equipment
        && (data.equipmentInstance = WornPieces.ReadyForStar(Hub)) != null;
}

/// <summary>Points at the slot of the piece that can get a star.</summary>
public sealed class Guide21Step1 : LessonStep
{
    protected override void Lead()
    {
        Ui.eduTab = EduTab.Equipment;
        PointAtSlotOf(guideData.equipmentInstance);
    }
}

/// <summary>Points at the button that opens the piece's stars.</summary>
public sealed class Guide21Step2 : Guide20Step2;

/// <summary>Points at the slots for the spares: at the first one, since the middle of the list may be empty.</summary>
public sealed class Guide21Step3 : LessonStep
{
    protected override void Lead()
    {
        var places = Top<EquipmentStarWindow>()?.viewNode.materialList;
        SetGestures(places?.GetItem(0), places, places);
    }
}

/// <summary>Hands over to the window for choosing spares, which has a hand of its own.</summary>
public sealed class Guide21Step4 : LessonStep
{
    private EquipmentMaterialWindow? picker;

    protected override bool IsStuck => picker is not { IsDisposed: false };

    protected override void Lead()
    {
        picker = Top<EquipmentMaterialWindow>();
        Running.Defer(() => picker = null);
        picker?.startGestureGuide();
        PointAt(picker == null ? null : Main);
    }
}

/// <summary>Points at the button that confirms the spares.</summary>
public sealed class Guide21Step5 : LessonStep
{
    protected override void Lead() => PointAt(Top<EquipmentMaterialWindow>()?.viewNode.btn);
}

/// <summary>Points at the button that gives the star.</summary>
public sealed class Guide21Step6 : LessonStep
{
    protected override void Lead() => PointAt(Top<EquipmentStarWindow>()?.viewNode.btn);
}

file static class WornPieces
{
    /// <summary>The piece with the most expensive level that the iron pays for. Of equal ones the first by slot, then by loadout.</summary>
    public static EquipmentInstance? DearestToRaise(EducationData hub) => hub.heroData.suitList
        .SelectMany(static suit => suit.equipments.Values)
        .Where(static piece => piece.slotId <= EquipmentSlot.Max)
        .Where(piece => !piece.isMaxLevel && piece.cost <= hub.resourceShowCount(Resource.Iron))
        .OrderBy(static piece => piece.slotId).MaxBy(static piece => piece.cost);

    /// <summary>The first piece with enough spares, in the last loadout that has one.</summary>
    public static EquipmentInstance? ReadyForStar(EducationData hub) => hub.heroData.suitList
        .Select(suit => suit.equipments.Values.FirstOrDefault(piece => piece.isMaxLevel && SparesOf(hub, piece) > piece.quality))
        .LastOrDefault(static piece => piece != null);

    /// <summary>Counts only the spares that can be used.</summary>
    private static int SparesOf(EducationData hub, EquipmentInstance piece) => hub
        .getEquipmentInstances(piece.config.type, piece.config.weaponType)
        .Count(spare => spare.quality == piece.quality && !spare.isSmith && hub.IsToSpare(spare));
}
