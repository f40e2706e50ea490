using EquipmentUI;

namespace Game.Meta;

/// <summary>The recipes, without the rest of the armoury.</summary>
public sealed class EquipMergeWindow : PopupWindow<EquipMergeMainNode, EquipMergeNode>
{
    protected override void OnInit()
    {
        base.OnInit();
        viewNode.node.reload(educationNode);
    }
}
