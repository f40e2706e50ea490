using EquipmentUI;

namespace Game.Meta;

/// <summary>Gives a piece at its top level another star. The price is as many spares as the piece has stars.</summary>
public sealed class EquipmentStarWindow(EquipmentInstance instance, Action? callBack = null)
    : EquipmentFamilyWindow<EquipmentStarMainNode, EquipmentStarNode>(callBack)
{
    private readonly List<EquipmentInstance> materialList = [];
    private List<EquipmentInstance> allMaterialList = [];
    private List<EquipmentUpgradeLabelData> labelDataList = [];
    private Dictionary<IEquipmentSkillInstance, int> upgradeResult = [];
    private int materialCount;
    private bool canUpgradeSkill, hasRisen;

    private string equipDesc => instance.config.isWeapon
        ? EquipmentChoices.NameOfTab(instance.config.weaponType)
        : Equipment.GetNameById(instance.config.type);

    public override void CloseBtnEvent()
    {
        if (Touchable)
            base.CloseBtnEvent();
    }

    protected override void OnInit()
    {
        base.OnInit();
        (allMaterialList, materialCount) = (FindSpares(), educationData.getCompoundCount(instance));
        canUpgradeSkill = educationData.checkEquipCanUpgradeSkill(instance);
        labelDataList = EquipmentUpgradeLabelData.ForNextStar(instance);
        Scope.Listen(educationData, it =>
        {
            it.upgradeEquipmentSkillSuccEvent += (piece, gained) => upgradeResult = piece == instance ? gained : upgradeResult;
            it.compoundEquipmentSuccEvent += onCompoundSucc;
        });

        viewNode.weaponIconNode.reloadEquipment(instance);
        viewNode.bgLabel.Text = LocalizedUtils.StringForKey("装备升星");
        viewNode.materialTitle2.Text = LocalizedUtils.Format("需要同星级的{0}", equipDesc);
        viewNode.starNode1.starCount.SelectedIndex = instance.quality + 1;
        viewNode.starNode2.starCount.SelectedIndex = Math.Min(instance.quality + 1, EquipmentQuality.Max) + 1;
        viewNode.propertyList.Fill<EquipmentStarPropertyLabel, EquipmentUpgradeLabelData>(
            labelDataList, EquipmentUpgradeLabelData.Show);
        viewNode.propertyList.ResizeToFit();
        viewNode.btn.Clicked.Add(onClickUpgradeBtn);
        reloadMaterialList();
    }

    /// <summary>Unsmithed pieces of the same type and stars, and the materials that replace them; least valuable first.</summary>
    private List<EquipmentInstance> FindSpares() =>
    [
        .. from spare in educationData.getEquipmentInstances(instance.config.type, instance.config.weaponType)
               .Concat(educationData.equipmentDataRoot.BLGDataList.SelectMany(static kind => kind.instanceDatas))
           where spare != instance && spare.quality == instance.quality && !spare.isSmith
           orderby spare.config == instance.config, !spare.isMaterial, spare.config.smithConfig != null, spare.totalSkillLevel,
               spare.level, spare.config.id
           select spare,
    ];

    private void reloadMaterialList()
    {
        var realMaterialCount = allMaterialList.Count(static spare => PieceTexts.RefusalOfSpare(spare) == null);
        EquipmentStarMaterialNode.FillSlots(
            viewNode.materialList, materialCount, materialList, realMaterialCount >= materialCount,
            onClickMaterialList, canUpgradeSkill ? instance.equipmentData : null);
        viewNode.btn.Greyed = materialList.Count < materialCount;
        viewNode.materialTitle1.Text = LocalizedUtils.Format(
            viewNode.btn.Greyed ? "升星材料([color=#fc4d3a]{0}[/color]/{1})" : "升星材料({0}/{1})", materialList.Count, materialCount);
    }

    private void onClickMaterialList()
    {
        GuideDataHandler.PostNotification(GuideNotification.ClickUpgradeStarWindowMaterialListNotification);
        PopupManager.Instance.ShowWindow(new EquipmentMaterialWindow(instance, materialList, reloadMaterialList)
        {
            equipList = allMaterialList,
            showSkillUp = canUpgradeSkill,
        });
    }

    private void onClickUpgradeBtn()
    {
        if (hasRisen)
            return;

        if (materialList.Count < materialCount)
            Toast.Show("材料不足\n需要{0}个{1}星的{2}", materialCount, instance.quality + 1, equipDesc);
        else if (!PieceTexts.Refuses(PieceTexts.RefusalOfRaising(instance, materialList)))
            educationData.compoundEquipmentInstance(instance, materialList);
    }

    private void onCompoundSucc(EquipmentInstance piece)
    {
        if (piece != instance)
            return;

        (hasRisen, ProhibitAppQuit, Touchable) = (true, true, false);
        var resultNode = EquipmentStarResultNode.CreateInstance()!;
        resultNode.reload(instance, labelDataList, CloseBtnEvent);
        new StarCeremony(viewNode, resultNode, instance).Play(() =>
        {
            ProhibitAppQuit = false;
            EquipmentUpgradeSkillResultWindow.ShowEach(instance, upgradeResult, () => Touchable = true);
        });
    }
}
