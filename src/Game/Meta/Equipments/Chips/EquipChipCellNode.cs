using EducationUI;

namespace EquipmentUI;

/// <summary>A cell for one kind of chips: its count and how many make a full set.</summary>
public partial class EquipChipCellNode
{
    public void reload(EducationNode educationNode, ChipStack stack)
    {
        Scope.Renew(educationNode);
        stack.ShowOn(iconNode);
        stack.Bind(Scope, () => reloadProgressBar(stack));
        Scope.BindBadge(stack.BadgeKey, redPoint);
        Scope.On(TouchBegan, stack.View);
        Scope.On(Clicked, () => PopupManager.Instance.ShowWindow(new EquipChipInfoWindow(stack)));
    }

    private void reloadProgressBar(ChipStack stack)
    {
        (progressNode.Max, progressNode.Value) = (stack.Need, stack.Count);
        progressNode.countLabel.Text = $"{stack.Count}/{stack.Need}";
        progressNode.full.SelectedIndex = stack.IsFull ? 1 : 0;
    }
}
