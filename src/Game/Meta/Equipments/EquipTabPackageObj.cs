namespace Game.Meta;

/// <summary>The main screen's page for the hero's equipment.</summary>
// TODO: equipment screens - the hero's page
public sealed class EquipTabPackageObj : EduTabPackageObj
{
    public override string packageName => "EquipmentUI";
}
