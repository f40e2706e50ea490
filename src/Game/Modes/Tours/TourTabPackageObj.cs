namespace Game.Modes;

/// <summary>While it is shown, the bar at the top counts what is needed there.</summary>
// TODO: tour - its page, and no badge for dice as long as the player looks at it
public sealed class TourTabPackageObj : EduTabPackageObj
{
    public override string packageName => "TourUI";

    public override void show()
    {
        base.show();
        var top = mainNode.topNode;
        top.status.SelectedPage = "tour";
        top.otherResourceNode.reload(mainNode, Resource.LGPoint);
        top.otherResourceNode1.reload(mainNode, Resource.Shield);
    }

    public override void hide()
    {
        mainNode.topNode.status.SelectedPage = "normal";
        base.hide();
    }
}
