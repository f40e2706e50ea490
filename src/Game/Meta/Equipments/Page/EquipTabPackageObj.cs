using EquipmentUI;

namespace Game.Meta;

/// <summary>The main screen's page for the hero's equipment.</summary>
public sealed class EquipTabPackageObj : EduTabPackageObj
{
    public override string packageName => "EquipmentUI";

    protected override UIObject? createNode()
    {
        var page = HeroEquipMainNode.CreateInstance();
        page?.reload(mainNode);
        return page;
    }
}
