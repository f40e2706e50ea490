/*
 * Shows one stack of chips and merges it on request. It works only through ChipStack, so the two
 * extra constructors just wrap a chip resource or an equipment in the matching stack. Bind keeps
 * the buttons in step with the count, and the stack itself does the spending.
 */
using EducationUI;
using EquipmentUI;

namespace Game.Meta;

/// <summary>What one kind of chips makes, with buttons to merge one set or all.</summary>
public sealed class EquipChipInfoWindow(ChipStack stack) : PopupWindow<EquipChipInfoMainNode, EquipChipInfoNode>
{
    public EquipChipInfoWindow(EquipmentChip chipData) : this(new ResourceChipStack(EducationNode.Instance!.mainData, chipData)) { }

    public EquipChipInfoWindow(EquipmentData equipmentData)
        : this(new EquipmentChipStack(EducationNode.Instance!.mainData, equipmentData)) { }

    protected override void OnInit()
    {
        base.OnInit();
        viewNode.iconNode.reload(educationNode, stack);
        (viewNode.nameLabel.Text, viewNode.descLabel.Text) = (stack.Name, stack.Desc);
        stack.Bind(Scope, () => viewNode.btn1.Greyed = viewNode.btn2.Greyed = !stack.IsFull);
        viewNode.btn1.Clicked.Add(() => Merge(all: false));
        viewNode.btn2.Clicked.Add(() => Merge(all: true));
    }

    private void Merge(bool all)
    {
        if (educationNode.checkRewardChannelFobbiden(RewardChannel.EquipChipMerge))
            return;

        // Greying is only a look here, so the count is tested again; this also keeps an empty
        // reward window from opening.
        if (stack.IsFull)
            PopupManager.Instance.ShowWindow(new RewardWindow(stack.Merge(all)));
        else
            stack.TellShortage(educationNode);
    }
}
