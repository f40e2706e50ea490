using System.Globalization;
using CommonUI;

namespace EquipmentUI;

/// <summary>A small skill icon with its level. Holding it shows the skill's description.</summary>
public partial class SkillShowNode
{
    public void reload(IEquipmentSkillInstance instance)
    {
        Scope.Renew();
        skillIcon.reload(instance);
        skillIcon.hideLevelLabel.SelectedIndex = 1;
        levelLabel.Text = instance.level.ToString(CultureInfo.InvariantCulture);
        Scope.On(TouchBegan, () => SkillDetailInfoNode.ShowSkillDetail(instance, ToRoot(Size / 2)));
    }
}
