/*
 * Prepares the store's page in steps: MakeNextPart first calls preLoadNode, and once the node
 * exists it fills one part per call until StoreMainNode reports that nothing is left.
 */
using EducationUI;
using StoreUI;

namespace Game.Store;

/// <summary>The main screen's page for the store.</summary>
public sealed class StoreTabPackageObj : EduTabPackageObj
{
    public override string packageName => "StoreUI";

    public override bool MakeNextPart()
    {
        if (node is StoreMainNode store)
            return store.FillMore();

        preLoadNode();
        return true;
    }

    public override void show()
    {
        base.show();
        EducationNode.playShopSFX();
    }

    protected override UIObject? createNode()
    {
        var store = StoreMainNode.CreateInstance();
        store?.reload(mainNode);
        return store;
    }
}
