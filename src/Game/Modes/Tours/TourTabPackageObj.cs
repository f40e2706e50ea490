using TourUI;

namespace Game.Modes;

/// <summary>
/// The tour's page. While it is shown, the top bar counts silver and shields, and new dice light no badge.
/// </summary>
public sealed class TourTabPackageObj : EduTabPackageObj
{
    /// <summary>The dice, the traveller and the chest.</summary>
    private static readonly string[] Figures = ["eft_ui_13", "eft_ui_14", "eft_ui_31"];

    private readonly Scope whileShown = new();
    private readonly AssetsAhead figures = new();
    private bool hasReadAhead;

    public override string packageName => "TourUI";

    public override bool isThere => mainNode.mainData.HasTour;

    private TourMainNode? Page => node as TourMainNode;

    /// <summary>Reads the page's figures first, in the background.</summary>
    public override bool MakeNextPart()
    {
        if (isThere && !hasReadAhead)
        {
            figures.Expect(Figures, []);
            return hasReadAhead = true;
        }

        var isLeft = base.MakeNextPart();
        figures.Clear();
        return isLeft;
    }

    public override void show()
    {
        base.show();
        var top = mainNode.topNode;
        top.status.SelectedPage = "tour";
        top.otherResourceNode.reload(mainNode, Resource.LGPoint);
        top.otherResourceNode1.reload(mainNode, Resource.Shield);
        if (Page is not { } page)
            return;

        whileShown.Clear();
        whileShown.Listen(
            mainNode.mainData.tourDataRoot, it => it.diceRedPointStatusCanChangeEvent += question => question.result = false);
        mainNode.mainData.checkTourDiceRedPoint();
        page.Enter();
    }

    public override void hide()
    {
        whileShown.Clear();
        if (Page is { } page)
        {
            page.Leave();
            mainNode.mainData.tourDataRoot.RaiseDiceRedPointChange();
        }

        mainNode.topNode.status.SelectedPage = "normal";
        base.hide();
    }

    public override void stop()
    {
        whileShown.Clear();
        base.stop();
    }

    protected override UIObject? createNode()
    {
        var page = TourMainNode.CreateInstance();
        page?.reload(mainNode);
        return page;
    }
}
