namespace Game.Store;

/// <summary>The main screen's page for the shop.</summary>
// TODO: shop - its page
public sealed class StoreTabPackageObj : EduTabPackageObj
{
    public override string packageName => "StoreUI";
}
