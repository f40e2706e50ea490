/*
 * Lets the player pick one piece from those the wish configuration allows. OnInit fills the list
 * and starts from the stored wish; each tap goes through Pick, which changes only
 * selectedEquipment and redraws the marks. Nothing reaches the store data until CloseBtnEvent
 * writes the selection.
 */
using WishUI;

namespace Game.Store;

/// <summary>The player chooses the five-star piece that he wishes for from a chest. The choice is applied when the window closes.</summary>
public sealed class WishWindow(StoreItemData storeItemData) : BattleWindow<WishMainNode, WishNode>
{
    public List<EquipmentData> equipmentList { get; private set; } = [];

    /// <summary>
    /// Null means that no piece is selected, and closing then clears the stored wish.
    /// </summary>
    public EquipmentData? selectedEquipment { get; private set; }

    private StoreItemWishConfig Wish => storeItemData.wish!.config;

    public override void CloseBtnEvent()
    {
        // The confirm button has no path of its own, so any close through this method applies the
        // selection.
        educationData.setWishEquipment(storeItemData, selectedEquipment);
        base.CloseBtnEvent();
    }

    protected override void OnInit()
    {
        base.OnInit();
        viewNode.confirmBtn.Clicked.Add(CloseBtnEvent);
        viewNode.infoBtn.Clicked.Add(static () => StoreCounter.ShowRules(
            LocalizedUtils.StringForKey("系统规则"),
            LocalizedUtils.StringForKey(
                "1.可自选1件5星装备作为许愿装备。\n2.每次抽到5星时，有10%概率为许愿装备。\n3.每抽到1个5星，如果不是许愿的装备，则额外提升10%概率，直到抽到该装备后概率再回到10%。\n4.每周首次抽到5星时，100%概率为许愿的5星")));
        (viewNode.titleLabel.Text, viewNode.descLabel.Text, viewNode.descLabel2.Text) = Wish.isWeapon
            ? (LocalizedUtils.StringForKey("武器许愿"), LocalizedUtils.StringForKey("确认后该武器获得概率提升"),
                LocalizedUtils.StringForKey("点击选取想要提升抽取概率的武器，再次点击可取消"))
            : (LocalizedUtils.StringForKey("装备许愿"), LocalizedUtils.StringForKey("确认后该装备获得概率提升"),
                LocalizedUtils.StringForKey("点击选取想要提升抽取概率的装备，再次点击可取消"));
        equipmentList = educationData.equipmentDataRoot.dataList.FindAll(kind => Wish.Allows(kind.config));
        // Read before the first reloadView, so that the stored wish is already marked when the
        // window opens.
        selectedEquipment = educationData.getWishEquipment(storeItemData);
        viewNode.rewardList.Fill(equipmentList, (WishRewardCellNode cell, EquipmentData kind) => cell.reload(kind, Pick));
        reloadView();
        viewNode.Height -= viewNode.rewardList.SpareHeight();
    }

    private void Pick(EquipmentData kind)
    {
        // A tap on the selected piece clears the selection, and a tap on another moves it.
        selectedEquipment = kind == selectedEquipment ? null : kind;
        reloadView();
    }

    private void reloadView()
    {
        // Cells are matched to pieces by index, so the list's children must stay in the order of
        // equipmentList, from which they were filled.
        for (var i = 0; i < equipmentList.Count; i++)
            ((WishRewardCellNode)viewNode.rewardList.GetChildAt(i)).isSelected.SelectedIndex =
                equipmentList[i] == selectedEquipment ? 1 : 0;
        viewNode.isEmpty.SelectedIndex = selectedEquipment == null ? 1 : 0;
        viewNode.node.reload(selectedEquipment);
    }
}
