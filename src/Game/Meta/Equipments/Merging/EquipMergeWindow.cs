using EquipmentUI;

namespace Game.Meta;

/// <summary>A window with the recipes only, without the other pages of the armoury.</summary>
public sealed class EquipMergeWindow : PopupWindow<EquipMergeMainNode, EquipMergeNode>
{
    protected override void OnInit()
    {
        base.OnInit();
        viewNode.node.reload(educationNode);
    }
}
