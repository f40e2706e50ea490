using EquipmentUI;

namespace Game.Meta;

/// <summary>Picks the spares that raise a piece's skills.</summary>
public sealed class EquipmentUpgradeSkillMaterialWindow(SkillFeed feed, Action? callBack)
    : SparePickerWindow<EquipmentUpgradeSkillMaterialMainNode, EquipmentUpgradeSkillMaterialNode>(feed.Picks, callBack)
{
    protected override bool Accepts(EquipmentInstance spare)
    {
        if (PieceTexts.Refuses(PieceTexts.RefusalOfSpare(spare)))
            return false;
        if (materialList.Count < feed.maxMaterialCount)
            return !PieceTexts.Refuses(feed.ReachesTop ? "该装备可升至最高技能等级，无需再选择材料" : null);

        Toast.Show("一次只能选择{0}个材料", feed.maxMaterialCount);
        return false;
    }

    protected override void reloadMaterialCount()
    {
        var (now, top) = (feed.Piece.totalSkillLevel, feed.Piece.maxTotalSkillLevel);
        viewNode.isSpecial.SelectedIndex = feed.isSpecial ? 1 : 0;
        viewNode.specialDescLabel1.Text = LocalizedUtils.Format("已选择{0}/{1}个材料", materialList.Count, feed.maxMaterialCount);
        viewNode.specialDescLabel2.Text =
            LocalizedUtils.Format("技能总等级可从{0}级提升至{1}级(最高{2}级)", now, Math.Min(now + feed.upgradeCount, top), top);
        viewNode.descLabel.Text = LocalizedUtils.Format("可多选({0}/{1})", materialList.Count, feed.maxMaterialCount);
        viewNode.btn.Greyed = materialList.Count == 0;
    }

    protected override void onClickConfirmBtn()
    {
        if (materialList.Count > 0)
        {
            CloseBtnEvent();
            return;
        }

        Toast.Show((feed.Piece.config.isWeapon, equipList.Count) switch
        {
            (true, 0) => "需要选择相同的武器来升级技能",
            (true, _) => "点击选择武器，以进行技能升级",
            (false, 0) => "需要选择相同的装备来强化词条",
            (false, _) => "点击选择装备，进行词条强化",
        });
    }
}
