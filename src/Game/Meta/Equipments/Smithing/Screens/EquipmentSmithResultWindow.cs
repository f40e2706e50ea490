/*
 * Sums up what smithing has given a piece: the text of its skill, then one line for each place
 * that holds an affix, in the order of levelList. The piece must have smith data. The smithy
 * passes a callback that makes it accept touches again.
 */
using EquipmentUI;

namespace Game.Meta;

/// <summary>The smith's animation, then everything that smithing has given the piece so far.</summary>
public sealed class EquipmentSmithResultWindow(EquipmentInstance instance, Action? callBack = null)
    : EquipmentFamilyWindow<EquipmentSmithResultMainNode, EquipmentSmithResultNode>(callBack)
{
    protected override void OnInit()
    {
        base.OnInit();
        viewNode.weaponIconNode.reload(instance);
        viewNode.nameLabel.Text = instance.name;
        viewNode.smithLevelLabel.Text = LocalizedUtils.Format("{0}阶", instance.smithLevel);
        viewNode.btn.Clicked.Add(CloseBtnEvent);

        // The skill comes first and has no condition, so the list has a line even for a piece
        // without affixes.
        List<string> descList =
        [
            instance.smith!.skill.desc,
            .. from place in instance.smith.levelList
               where place.currentAbilityInstance != null
               select LocalizedUtils.Format("{0}阶附加能力:{1}", place.config.level, place.currentAbilityInstance!.localizedDesc),
        ];
        viewNode.list.Fill(descList, static (SmithLineLabel line, string text) => line.Text = text);
        viewNode.smithFigure.Strike();
    }
}
