namespace Game.Screens;

// TODO: trials - their page
public sealed class TrialTabPackageObj : EduTabPackageObj
{
    public override string packageName => "TrialUI";
}

// TODO: schools - their page
public sealed class TalentTabPackageObj : EduTabPackageObj
{
    public override string packageName => "TalentUI";
}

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

// TODO: training - its page
public sealed class TrainingTabPackageObj : EduTabPackageObj
{
    public override string packageName => "TrainingUI";
}

// TODO: equipment screens - the hero's page
public sealed class EquipTabPackageObj : EduTabPackageObj
{
    public override string packageName => "EquipmentUI";
}

// TODO: shop - its page
public sealed class StoreTabPackageObj : EduTabPackageObj
{
    public override string packageName => "StoreUI";
}
