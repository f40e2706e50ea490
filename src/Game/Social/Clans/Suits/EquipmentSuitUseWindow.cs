using EquipmentUI;

namespace Game.Social;

/// <summary>The player's own loadout, and below it those that he can borrow.</summary>
public sealed class EquipmentSuitUseWindow : BattleWindow<EquipmentSuitUseMainNode, EquipmentSuitUseNode>
{
    public override void CloseBtnEvent()
    {
        if (Touchable)
            base.CloseBtnEvent();
    }

    protected override void OnInit()
    {
        base.OnInit();
        viewNode.hasClan.SelectedIndex = educationData.clanData.hasClan ? 1 : 0;
        viewNode.goClanBtn.Clicked.Add(goClanBtnEvent);
        if (educationData.clanData.hasClan)
            reloadClanMem();
    }

    private void reloadClanMem()
    {
        Add(EquipmentSuitUseTitleCellNode.CreateInstance()).titleLabel.Text = LocalizedUtils.StringForKey("我的装备");
        Add(EquipmentSuitUseCellNode.CreateInstance()).reloadBySelf(educationNode, "equipmentSelf");
        Add(EquipmentSuitUseTitleCellNode.CreateInstance()).reload(educationNode);
        foreach (var lender in educationData.clanData.Lenders())
            Add(EquipmentSuitUseCellNode.CreateInstance()).reloadByMemModel(educationNode, lender, ShowBattle);

        T Add<T>(T? row) where T : UIObject
        {
            viewNode.list.AddChild(row!);
            return row!;
        }
    }

    private void ShowBattle()
    {
        CloseBtnEvent();
        educationNode.uiNode.eduTab = EduTab.None;
    }

    private void goClanBtnEvent()
    {
        educationNode.ShowClanPage();
        CloseBtnEvent();
    }
}
