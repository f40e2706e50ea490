using TalentUI;

namespace Game.Meta;

/// <summary>The main screen's page for the sects and the inner arts.</summary>
public sealed class TalentTabPackageObj : EduTabPackageObj
{
    /// <summary>The UI package with the page for players without a clan.</summary>
    private readonly BaseUISource clanPackage = new("ClanUI");

    public override string packageName => "TalentUI";

    public override void start()
    {
        base.start();
        clanPackage.Load(static () => { });
    }

    public override void stop()
    {
        base.stop();
        clanPackage.RemovePackage();
    }

    protected override UIObject? createNode()
    {
        var page = TalentMainNode.CreateInstance();
        page?.reload(mainNode);
        return page;
    }

    protected override IEnumerable<UIObject> FillParts(UIObject page) => ((TalentMainNode)page).bookNode.FillSects();
}
