using EducationUI;

namespace EquipmentUI;

/// <summary>The button from the hero's page to the armoury. It appears when the equipment trial is unlocked.</summary>
public partial class EquipChipEntryBtn
{
    public void reload(EducationNode educationNode)
    {
        Scope.Renew(educationNode);
        face.Text = LocalizedUtils.StringForKey("查看装备");
        Scope.BindUnlock(educationNode.mainData.unlockSystemDataRoot.trial3UnlockData, isOpen => Visible = isOpen);
        Scope.BindBadge(RedPointKey.EquipManager, redPointStatus);
    }

    protected override void OnCreated() => Clicked.Add(static () => PopupManager.Instance.ShowWindow(new EquipmentManagerWindow()));
}
