using TrialUI;

namespace Game.Modes;

/// <summary>The main screen's page for the trials.</summary>
public sealed class TrialTabPackageObj : EduTabPackageObj
{
    public override string packageName => "TrialUI";

    protected override UIObject? createNode()
    {
        var menu = TrialMenuNode.CreateInstance();
        menu?.reload(mainNode);
        return menu;
    }

    protected override IEnumerable<UIObject> FillParts(UIObject page) => ((TrialMenuNode)page).FillGroups();
}
