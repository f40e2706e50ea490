namespace EducationUI;

/// <summary>The "go" button of tasks for equipment: a hand points at a slot, then at the upgrade button of its piece.
/// If nothing that he wears can be raised, it shows a piece from the bag.</summary>
public partial class EducationNode
{
    private const float SlotGuideSeconds = 10;
    private const float WindowOpenSeconds = 0.3f;

    /// <param name="anyPiece">Also accepts pieces for whose next level the player lacks iron.</param>
    private bool GoToEquipment(bool anyPiece)
    {
        uiNode.eduTab = EduTab.Equipment;
        uiNode.equipNode.onClickEquipTab();
        var worn = mainData.heroData.suitList.SelectMany(static suit => suit.equipments.Values);
        if (worn.FirstOrDefault(piece => anyPiece || mainData.checkEquipCanUpgradeLevel(piece)) is not { } piece)
        {
            if (!anyPiece)
                GoToSparePiece();
            return true;
        }

        var slot = uiNode.equipNode.ShowSlotOf(piece);
        setGesture(slot);
        var guide = Scope.Fresh("equipmentGuide");
        guide.On(slot.Clicked, () => Scope.After(WindowOpenSeconds, taskGuideOnClickEquipNode));
        guide.After(SlotGuideSeconds, () => Scope.Drop("equipmentGuide"));
        return true;
    }

    private void GoToSparePiece()
    {
        var pieces = mainData.getEquipmentInstances();
        if (pieces.Find(mainData.checkEquipCanUpgradeLevel) is not { } spare)
        {
            Toast.Show(pieces.Exists(static piece => piece is { isMaterial: false, isMaxLevel: false })
                ? "现在暂时没有可升级的装备，获得更多的陨铁后再来吧"
                : "没有装备可升级了，升星或换件新的再来吧");
            return;
        }

        PopupManager.Instance.ShowWindow(new EquipmentWindow(spare));
        Scope.After(WindowOpenSeconds, taskGuideOnClickEquipNode);
    }

    private void taskGuideOnClickEquipNode()
    {
        if (UIRoot.Instance.TopWindow is EquipmentWindow { selectedEquipment: not null } window)
            setGesture(window.viewNode.viewNode.upgradeLevelBtn);
    }
}
