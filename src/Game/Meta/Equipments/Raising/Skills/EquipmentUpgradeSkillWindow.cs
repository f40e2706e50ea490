using EquipmentUI;

namespace Game.Meta;

/// <summary>Raises a piece's skills with copies of it or skill material. Each level goes to a random one of its skills.</summary>
public sealed class EquipmentUpgradeSkillWindow(EquipmentInstance instance, Action? callBack = null)
    : EquipmentFamilyWindow<EquipmentUpgradeSkillMainNode, EquipmentUpgradeSkillNode>(callBack)
{
    private SkillFeed feed = null!;
    private List<EquipmentInstance> allMaterialList = [];
    private bool isShowingResults;

    protected override void OnInit()
    {
        base.OnInit();
        viewNode.weaponIconNode.reloadEquipment(instance);
        viewNode.weaponIconNode.weaponNode!.hideLevelLabel.SelectedIndex = 1;
        viewNode.equipType.SelectedPage = instance.config.isWeapon ? "weapon" : "armor";
        viewNode.btn.Clicked.Add(onClickUpgradeBtn);
        reloadView();
    }

    private void reloadView()
    {
        var skillList = educationData.getEquipmentISkill(instance);
        if (instance.config.isWeapon)
            viewNode.equipSkillNode1.reload(skillList.ConvertAll(SkillSheet.Of));
        else
            viewNode.equipSkillNode2.reload(skillList.ConvertAll(SkillSheet.Of));

        (feed, isShowingResults) = (new SkillFeed(instance, skillList), false);
        allMaterialList = educationData.getEquipmentMaterialsByUpgradeSkill(instance, ignoreProtectedAndEquiped: false)
            .FindAll(static spare => !spare.isSmith && spare.quality <= spare.config.quality.id);
        viewNode.isSpecial.SelectedIndex = feed.isSpecial ? 1 : 0;
        viewNode.isMaxLevel.SelectedIndex = feed.maxMaterialCount == 0 ? 1 : 0;
        reloadMaterialList();
    }

    private void reloadMaterialList()
    {
        var picked = feed.Picks.Count;
        var realMaterialCount = allMaterialList.Count(static spare => PieceTexts.RefusalOfSpare(spare) == null);
        var slots = feed.ReachesTop ? picked : Math.Min(feed.maxMaterialCount, picked + 1);
        EquipmentStarMaterialNode.FillSlots(
            viewNode.materialList, slots, feed.Picks, picked < realMaterialCount, onClickMaterialList);
        viewNode.btn.Greyed = picked == 0;
    }

    private void onClickMaterialList() =>
        PopupManager.Instance.ShowWindow(
            new EquipmentUpgradeSkillMaterialWindow(feed, reloadMaterialList) { equipList = allMaterialList });

    private void onClickUpgradeBtn()
    {
        if (isShowingResults)
            return;

        if (feed.Picks.Count > 0)
            Feed();
        else if (allMaterialList.Count > 0)
            onClickMaterialList();
        else
            Toast.Show(instance.config.isWeapon
                ? "需要相同的武器来升级技能，通过装备试炼或开启宝箱去获得武器吧"
                : "需要相同的装备来强化词条，通过装备试炼或开启宝箱去获得装备吧");
    }

    private void Feed()
    {
        if (PieceTexts.Refuses(PieceTexts.RefusalOfRaising(instance, feed.Picks))
            || educationData.upgradeEquipmentInstanceSkill(instance, feed.Picks, feed.upgradeCount) is not { } upgradeResult)
            return;

        isShowingResults = true;
        EquipmentUpgradeSkillResultWindow.ShowEach(instance, upgradeResult, reloadView);
    }
}
