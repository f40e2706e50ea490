/*
 * Shows one merge recipe and starts the merge when the player confirms it. Loading the cell draws
 * the result and the slots, then listens for changes to the recipe and its slots. Those events
 * only set a flag, and a check on each frame redraws the counts and the button. A confirmed merge
 * goes one of two ways: recipes for a piece run through EducationNode with an animation, recipes
 * for rewards go directly to the player's data.
 */
using EducationUI;

namespace EquipmentUI;

/// <summary>A recipe that takes pieces: its slots, its result and the merge button. Many slots are shown as one.</summary>
public partial class EquipManagerMergeCellNode
{
    private const int MostSlotsShown = 5;
    private const int Normal = 0, ManySlots = 1, Repeatable = 2;

    private EducationNode educationNode = null!;
    private EquipMergeData mergeData = null!;
    /// <summary>
    /// Lets several changes within one frame, such as filling many slots at once, cost a single
    /// redraw.
    /// </summary>
    private bool needReloadMoreNode;

    /// <summary>
    /// A recipe without a result piece pays out config.result instead; this choice decides both the
    /// page shown and the merge that runs.
    /// </summary>
    private bool MakesReward => mergeData.config.resultId == IC.NotFound;

    public void reload(EducationNode educationNode, EquipMergeData mergeData)
    {
        // Comes first because the listeners below are attached to the renewed scope.
        Scope.Renew(educationNode);
        (this.educationNode, this.mergeData) = (educationNode, mergeData);
        (nameLabel.Text, descLabel.Text) = (mergeData.name, mergeData.desc);
        ShowResult();
        ShowSlots();
        Scope.Listen(mergeData, it => it.changeMaterialAction += () => needReloadMoreNode = true);
        Scope.EveryFrame(_ =>
        {
            if (needReloadMoreNode)
                reloadMoreNode();
        });
        // Draws at once, so the cell doesn't show old counts until the next frame, and attaches
        // the slot listeners for the first time.
        reloadMoreNode();
    }

    /// <summary>The node that shows the piece in this slot.</summary>
    public UIObject SlotNode(int slot) => more.SelectedIndex == Normal ? materialList.GetItem(slot)! : moreMaterialNode;

    protected override void OnCreated()
    {
        btn.Clicked.Add(onClickBtn);
        resultNode.Clicked.Add(onClickResultNode);
    }

    private void ShowResult()
    {
        page.SelectedPage = MakesReward ? "item" : "weapon";
        if (MakesReward)
            itemNode.reload(mergeData.config.result);
        else
            resultNode.reload(educationNode.mainData.equipmentDataRoot.getData(mergeData.config.resultId));
    }

    private void ShowSlots()
    {
        // Repeatable wins over the number of slots. Otherwise five slots are still shown one by
        // one, and six are shown as one node.
        more.SelectedIndex = mergeData.config.supportMultiple ? Repeatable : mergeData.material.Count > MostSlotsShown ? ManySlots : Normal;
        // Needs a recipe with at least one slot, since the first stands for all of them.
        moreMaterialNode.reload(educationNode, mergeData, mergeData.material[0]);
        // Filled with nothing outside Normal, which is why SlotNode answers with moreMaterialNode
        // there.
        materialList.Fill(
            more.SelectedIndex == Normal ? mergeData.material : [],
            (EquipManagerMergeMaterialNode node, EquipMergeMaterialData slot) => node.reload(educationNode, mergeData, slot));
    }

    private void reloadMoreNode()
    {
        // Cleared before the work, so that a change raised during the redraw causes another one.
        needReloadMoreNode = false;
        var slots = Scope.Fresh("slots"); // recreated each time, because the number of slots can change
        foreach (var slot in mergeData.AllSlots)
            slots.Listen(slot, it => it.selectedInstanceChangeEvent += _ => needReloadMoreNode = true);

        // The first number counts over all slots, the second only the slots of a single merge, so
        // a repeatable recipe can show 6/3.
        var (filled, perMerge) = (mergeData.AllSlots.Count(static slot => slot.IsFilled), mergeData.material.Count);
        var sum = mergeData.IsComplete ? $"{filled}" : IntConvert.colorString(filled, MergeQuestion.Short);
        btn.Greyed = !mergeData.IsComplete;
        (countLabel.Text, btn.Text) = mergeData.config.supportMultiple
            ? (LocalizedUtils.Format("(已选择{0}/{1})", sum, perMerge), LocalizedUtils.Format("合成{0}个", mergeData.Times))
            : ($"({sum}/{perMerge})", LocalizedUtils.StringForKey("立即合成"));
    }

    private void onClickBtn()
    {
        if (educationNode.checkRewardChannelFobbiden(RewardChannel.Merge))
            return;

        if (mergeData.IsComplete)
        {
            // The merge waits for the answer to this question; the click alone takes no pieces.
            MergeQuestion.Ask(mergeData, MakesReward ? mergeReward : mergeEquipment);
            return;
        }

        Toast.Show("这件装备需要{0}件符合条件的材料才能合成", mergeData.AllSlots.Count());
    }

    /// <summary>
    /// Passes this cell along for the animation window, which receives it together with the recipe.
    /// </summary>
    private void mergeEquipment() => educationNode.mergeEquipment(mergeData, this);

    private void mergeReward() => educationNode.mainData.mergeReward(mergeData);

    private void onClickResultNode() =>
        PopupManager.Instance.ShowWindow(
            new ItemInfoWindow(new SimpleRewardConfig(SimpleRewardType.Equipment, mergeData.config.resultId, 1)));
}
