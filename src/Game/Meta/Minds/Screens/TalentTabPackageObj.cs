using TalentUI;

namespace Game.Meta;

/// <summary>The main screen's page for the sects and the inner arts.</summary>
public sealed class TalentTabPackageObj : EduTabPackageObj
{
    public override string packageName => "TalentUI";

    public override bool isThere => true;

    protected override UIObject? createNode()
    {
        var page = TalentMainNode.CreateInstance();
        page?.reload(mainNode);
        return page;
    }
}
